namespace Velto;

public partial class WeaponEnhanceWork : BaseWork;
