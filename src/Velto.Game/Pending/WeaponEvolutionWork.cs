namespace Velto;

public partial class WeaponEvolutionWork : BaseWork;
