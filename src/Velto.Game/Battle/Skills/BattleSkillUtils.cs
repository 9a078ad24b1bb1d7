namespace Velto;

/// <summary>Normal battles.</summary>
public class BattleSkillUtils : BaseBattleSkillUtils;
