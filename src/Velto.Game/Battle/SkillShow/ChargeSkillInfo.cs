namespace Velto;

/// <summary>A charge skill that is to be shown.</summary>
public class ChargeSkillInfo
{
    public string UserId { get; set; } = "";
    public string ExecuteBattheCharaId { get; set; } = "";
    public ISkillData? SkillData { get; set; }

    /// <summary>Names this use among others of the same skill: its kind, its gear or place, and the skill.</summary>
    public string SkillUniqueId { get; set; } = "";
    public IChargeSkillCommandResult? CommandResult { get; set; }
}
