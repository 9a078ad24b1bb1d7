namespace Velto;

public partial class WeaponSkillTreeWork : BaseWork;
