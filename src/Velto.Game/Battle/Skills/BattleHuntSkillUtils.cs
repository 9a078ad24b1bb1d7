namespace Velto;

/// <summary>Hunts.</summary>
public class BattleHuntSkillUtils : BaseBattleSkillUtils;
