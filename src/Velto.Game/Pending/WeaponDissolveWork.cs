namespace Velto;

public partial class WeaponDissolveWork : BaseWork;
