namespace Velto;

public partial class SpecialSkillSetting : DataAsset;
