namespace Velto;

public partial class WeaponSellWork : BaseWork;
