namespace Velto;

/// <summary>Asks when the player was born. Whoever opened it judges the answer.</summary>
public class AgeVerifyPopupView : AgeVerifyPopupViewBase
{
    [Scene]
    TextInput _yearField,
        _monthField;

    protected override void SetupButton(PopupFooterButtonType type)
    {
        AgeVerifyPopup!.IsCanceled = true;
        _yearField.Hint = I18nHelper.Get("AGE_VERIFY_YEAR_HINT");
        _monthField.Hint = I18nHelper.Get("AGE_VERIFY_MONTH_HINT");
        AddFooterChoice("CANCEL", "OK", Accept);
    }

    void Accept()
    {
        AgeVerifyPopup!.Year = _yearField.Text;
        AgeVerifyPopup.Month = _monthField.Text;
        Close(canceled: false);
    }
}
