namespace Velto;

/// <summary>What a new player agrees to, with a way in for those who bring an account.</summary>
public class TermsPopupView : TermsPopupViewBase
{
    [Scene]
    VeltoButtonBase _termsWebViewButton;

    protected override void Bind()
    {
        base.Bind();
        SetupTitle(I18nHelper.Get("TERMS_POPUP_TITLE"));
        _buttonTemplate?.AddFooterButton(
            [
                new(MainButton.ButtonType.GRAY, I18nHelper.Get("DATA_TAKE_OVER"), () => TermsPopup?.OnClickTakeOver?.Invoke()),
                new(MainButton.ButtonType.ORANGE, I18nHelper.Get("ARROW_AND_START"), ExecuteClosePopup),
            ],
            true
        );
        _termsWebViewButton.OnClickHandler = () => TermsPopup?.OnClickTermsWeb?.Invoke();
    }
}
