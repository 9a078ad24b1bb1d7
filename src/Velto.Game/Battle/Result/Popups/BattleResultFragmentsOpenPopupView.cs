/*
 * Creates the frame, then gives the body the battle result and the action that closes the popup.
 */
namespace Velto;

/// <summary>The frame around the news of an opened quest.</summary>
public class BattleResultFragmentsOpenPopupView : BattleResultFragmentsOpenPopupViewBase
{
    [Scene]
    BattleResultFragmentsOpenPopup _battleResultFragmentsOpenPopup;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        await base.CreatePopup(data);
        Setup();
    }

    void Setup() => _battleResultFragmentsOpenPopup.Setup(BattleResultFragmentsOpenPopup!.BattleResultData, ClosePopup);

    void ClosePopup() => ExecuteClosePopup();
}
