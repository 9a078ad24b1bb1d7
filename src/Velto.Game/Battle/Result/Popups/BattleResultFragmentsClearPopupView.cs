/*
 * Waits for the base frame to be created, then hands the view model's values to the body inside
 * it. The body's button and the frame's cross both end in ClosePopup.
 */
namespace Velto;

/// <summary>The frame around the news of a stronger skill.</summary>
public class BattleResultFragmentsClearPopupView : BattleResultFragmentsClearPopupViewBase
{
    [Scene]
    BattleResultFragmentsClearPopup _battleResultFragmentsClearPopup;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        await base.CreatePopup(data);
        Setup();
    }

    void Setup()
    {
        var popup = BattleResultFragmentsClearPopup!;
        _battleResultFragmentsClearPopup.Setup(popup.BattleResultData, popup.TargetCharaId, popup.IsPassive, popup.IsSpecial, ClosePopup);
    }

    void ClosePopup() => ExecuteClosePopup();
}
