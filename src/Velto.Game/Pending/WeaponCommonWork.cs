namespace Velto;

public partial class WeaponCommonWork;
