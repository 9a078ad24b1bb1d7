namespace Velto;

/// <summary>The special skill of one of those who strike together, that is to be shown.</summary>
public class SpecialSkillInfo
{
    public string UserId { get; set; } = "";
    public string ExecuteBattheCharaId { get; set; } = "";
    public ISkillData? SkillData { get; set; }
    public SpecialSkillState State { get; set; }
    public object? Command { get; set; }
    public ISpecialSkillCommandResult? CommandResult { get; set; }

    /// <summary>Who began to wait for the others; none for enemies.</summary>
    public string? ParentBattleCharaId { get; set; }
}
