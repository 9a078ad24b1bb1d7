namespace Velto;

/// <summary>A blow that felled somebody.</summary>
public class LastAttackSkillInfo
{
    public string ExecuteBattleCharaId { get; set; } = "";
    public string[] TargetBattleCharaId { get; set; } = [];
    public bool IsQuestClearAttack { get; set; }
}
