/*
 * Creates the frame and then fills the body; without a result it passes an empty one, because the
 * body reads it unchecked.
 */
namespace Velto;

/// <summary>The frame around the details of a score.</summary>
public class BattleResultScoreDetailPopupView : BattleResultScoreDetailPopupViewBase
{
    [Scene]
    BattleResultScoreDetailPopup _scoreDetailPopup;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        await base.CreatePopup(data);
        Setup();
    }

    void Setup() => _scoreDetailPopup.Setup(BattleResultScoreDetailPopup!.BattleResultData ?? new(), ClosePopup);

    void ClosePopup() => ExecuteClosePopup();
}
