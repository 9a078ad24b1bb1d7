namespace Velto;

/// <summary>The menu of a hunt, where nobody can be called for help.</summary>
public class BattleHuntOptionPopupView : BattleHuntOptionPopupViewBase
{
    [Scene]
    InGameHuntOptionPopup _huntPopup;

    protected override void Setup()
    {
        AddCloseButton();
        _huntPopup.Setup(BattleOptionPopup!.IsAuto, ExecuteOptionAutoChanged, ExecuteOptionRetirePopup);
    }

    protected override void AddCloseButton() => AddFooterButton(MainButton.ButtonType.GRAY, "CLOSE", ExecuteClosePopup);
}
