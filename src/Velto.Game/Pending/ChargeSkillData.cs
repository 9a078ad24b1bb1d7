namespace Velto;

public partial class ChargeSkillData;
