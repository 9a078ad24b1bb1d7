namespace Velto;

public partial class WeaponLimitbreakWork : BaseWork;
