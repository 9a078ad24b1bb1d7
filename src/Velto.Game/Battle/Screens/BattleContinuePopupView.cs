namespace Velto;

/// <summary>The question whether to fight on; either answer is asked for twice.</summary>
public class BattleContinuePopupView : BattleContinuePopupViewBase
{
    [Scene]
    InGameContinuePopup _continuePopup;
    bool _notEnoughStone;

    ContinueRemindType Step => BattleContinuePopup!.RemindType;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        var offer = BattleContinuePopup!;
        _notEnoughStone = offer.Stone < offer.NeededStone;
        SetupTitle(data?.Title);
        SetupPopupFooterButton();
        var remaining = offer.ContinueLimitCount <= 0 ? 0 : offer.ContinueLimitCount - offer.CurrentContinueCount;
        _continuePopup.Setup(offer.Stone, offer.NeededStone, remaining);
        _continuePopup.StartCountDown();
        _continuePopup.onTimeup += ExecuteCancelContinue;
        await Wait.Frame;
    }

    void SetupPopupFooterButton()
    {
        var ok = I18nHelper.Get("OK");
        var buttons = _buttonTemplate!.AddFooterButton(
            [new(MainButton.ButtonType.GRAY, I18nHelper.Get("CANCEL"), OnClickCancel), new(MainButton.ButtonType.ORANGE, ok, OnClickOk)],
            true
        );
        if (_notEnoughStone)
            buttons[ok]?.DisableTap();
    }

    protected override void RemindTypeChanged(ContinueRemindType value)
    {
        if (_notEnoughStone)
            return;
        SetupTitle(I18nHelper.Get(value == ContinueRemindType.RETIRE ? "RETIRE" : "CONTINUE"));
        _continuePopup.IsRemindedChanged(value);
    }

    void OnClickCancel()
    {
        if (_notEnoughStone)
            ExecuteCancelContinue();
        else if (Step == ContinueRemindType.NONE)
            ExecuteFireRemind(ContinueRemindType.RETIRE);
        else
            ExecuteCancelRemind();
    }

    void OnClickOk()
    {
        if (_notEnoughStone)
            return;
        if (Step == ContinueRemindType.NONE)
            ExecuteFireRemind(ContinueRemindType.CONTINUE);
        else if (Step == ContinueRemindType.RETIRE)
            ExecuteCancelContinue();
        else
            ExecuteFireContinueRequest();
    }
}
