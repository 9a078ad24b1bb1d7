namespace Velto;

public partial class WeaponDetailWork : BaseWork;
