namespace Velto;

/// <summary>The last question before a battle is given up.</summary>
public class BattleRetirePopupView : BattleRetirePopupViewBase
{
    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("RETIRE"));
        SetupCloseButton();
        SetupFooterButton();
        await Wait.Frame;
    }

    void SetupFooterButton() =>
        _buttonTemplate!.AddFooterButton(
            [
                new(MainButton.ButtonType.GRAY, I18nHelper.Get("CANCEL"), ExecuteClosePopup),
                new(MainButton.ButtonType.ORANGE, I18nHelper.Get("RETIRE"), Retire),
            ],
            true
        );

    void Retire()
    {
        ExecuteClosePopup();
        ExecuteFireRetireFromRetirePopup();
    }
}
