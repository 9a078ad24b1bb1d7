namespace Velto;

/// <summary>The row of charge skills from which a connect arises.</summary>
[Family(Loader = "Battle", Order = 26)]
public partial class BattleLabyrinthChargeConnectViewModel : ViewModel
{
    [Bound]
    public partial List<ChargeConnectSlotData>? ExecutedSkills { get; set; }

    [Bound]
    public partial bool IsSpecialChargeConnectReserved { get; set; }

    [Command]
    public partial void ExecuteNoticeConnectSlotFilled();
}
