namespace Velto;

/// <summary>Joined charge skills that are to be shown.</summary>
public class ChargeConnectInfo
{
    public string UserId { get; set; } = "";
    public ISkillData? SkillData { get; set; }
    public IChargeConnectCommandResult? CommandResult { get; set; }
}
