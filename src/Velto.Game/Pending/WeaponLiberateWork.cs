namespace Velto;

public partial class WeaponLiberateWork : BaseWork;
