namespace Velto;

/// <summary>A chain skill that is to be shown.</summary>
public class ChainSkillInfo
{
    public string UserId { get; set; } = "";
    public string ExecuteBattheCharaId { get; set; } = "";
    public ISkillData? SkillData { get; set; }

    /// <summary>Names this use among others of the same skill: its kind, its gear or place, and the skill.</summary>
    public string SkillUniqueId { get; set; } = "";
    public IChainSkillCommandResult? CommandResult { get; set; }
}
