namespace Velto;

/// <summary>Tells that the battle has strengthened a character's passive or special skill.</summary>
[Family(Loader = "BattlePopup", Order = 7)]
public partial class BattleResultFragmentsClearPopupViewModel : GenericPopupViewModel
{
    public partial BattleResult? BattleResultData { get; set; }

    public partial bool IsFinishFragmentsClearPopup { get; set; }

    public partial string? TargetCharaId { get; set; }

    public partial bool IsPassive { get; set; }

    public partial bool IsSpecial { get; set; }

    [Command]
    public partial void ExecuteOnConfirmFragmentsClear();
}
