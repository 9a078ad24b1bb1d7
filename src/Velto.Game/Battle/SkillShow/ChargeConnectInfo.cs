namespace Velto;

/// <summary>Joined charge skills that are to be shown.</summary>
public class ChargeConnectInfo
{
    public string UserId { get; set; } = "";
    public string ExecuteBattheCharaId { get; set; } = "";
    public ISkillData? SkillData { get; set; }
    public string SkillUniqueId { get; set; } = "";
    public string[] BreakCharaIds { get; set; } = [];
    public IChargeConnectCommandResult? CommandResult { get; set; }
}
