namespace Velto;

/// <summary>How the score of a battle came about.</summary>
[Family(Loader = "BattlePopup", Order = 9)]
public partial class BattleResultScoreDetailPopupViewModel : GenericPopupViewModel
{
    public partial BattleResult? BattleResultData { get; set; }

    public partial bool IsFinishScoreDetailPopup { get; set; }
}
