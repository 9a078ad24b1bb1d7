namespace Velto;

/// <summary>Asks when the player was born. Whoever opened it judges the answer.</summary>
public class AgeVerifyPopupView : AgeVerifyPopupViewBase
{
    [Scene]
    TextInput _yearField,
        _monthField;

    MainButton? _okButton;

    protected override void SetupButton(PopupFooterButtonType type)
    {
        AgeVerifyPopup!.IsCanceled = true;
        _yearField.Hint = I18nHelper.Get("AGE_VERIFY_YEAR_HINT");
        _monthField.Hint = I18nHelper.Get("AGE_VERIFY_MONTH_HINT");
        _okButton = AddFooterChoice("CANCEL", "OK", Accept);
        _yearField.Changed += _ => ShowOk();
        _monthField.Changed += _ => ShowOk();
        ShowOk();
    }

    void ShowOk()
    {
        if (_yearField.Text != "" && _monthField.Text != "")
            _okButton?.EnableTap();
        else
            _okButton?.DisableTap();
    }

    void Accept()
    {
        AgeVerifyPopup!.Year = _yearField.Text;
        AgeVerifyPopup.Month = _monthField.Text;
        Close(canceled: false);
    }
}
