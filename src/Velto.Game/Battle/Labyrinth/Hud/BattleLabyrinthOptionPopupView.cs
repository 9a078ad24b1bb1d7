namespace Velto;

/// <summary>The menu of a labyrinth battle, where nobody can be called for help.</summary>
public class BattleLabyrinthOptionPopupView : BattleLabyrinthOptionPopupViewBase
{
    [Scene]
    InGameLabyrinthOptionPopup _labyrinthPopup;

    protected override void Setup()
    {
        AddCloseButton();
        _labyrinthPopup.Setup(
            BattleOptionPopup!.IsAuto,
            ExecuteOptionAutoChanged,
            ExecuteOptionRetirePopup,
            ExecuteOpenChargeConnectHelpPopup,
            ExecuteOpenHowToPlayPopup
        );
    }

    protected override void AddCloseButton() => AddFooterButton(MainButton.ButtonType.GRAY, "CLOSE", ExecuteClosePopup);
}
