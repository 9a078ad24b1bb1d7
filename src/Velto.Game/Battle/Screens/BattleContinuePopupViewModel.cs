namespace Velto;

/// <summary>Offers a fallen party to fight on for stones.</summary>
[Family(Loader = "BattlePopup", Order = 4)]
public partial class BattleContinuePopupViewModel : BattleRetirePopupViewModel
{
    public partial int Stone { get; set; }

    public partial int NeededStone { get; set; }

    [Bound]
    public partial ContinueRemindType RemindType { get; set; }

    public partial int CurrentContinueCount { get; set; }

    /// <summary>0 or less is no limit.</summary>
    public partial int ContinueLimitCount { get; set; }

    [Command]
    public partial void ExecuteFireContinueRequest();

    [Command]
    public partial void ExecuteFireRemind(ContinueRemindType type);

    [Command]
    public partial void ExecuteCancelRemind();

    [Command]
    public partial void ExecuteCancelContinue();
}
