namespace Velto;

/// <summary>Tells that a character's own quest has opened.</summary>
[Family(Loader = "BattlePopup", Order = 8)]
public partial class BattleResultFragmentsOpenPopupViewModel : GenericPopupViewModel
{
    public partial BattleResult? BattleResultData { get; set; }

    public partial bool IsFinishFragmentsOpenPopup { get; set; }

    [Command]
    public partial void ExecuteOnConfirmFragmentsOpen();
}
