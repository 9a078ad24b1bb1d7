namespace Velto;

/// <summary>Gives out what is needed to load the account elsewhere.</summary>
public class OptionPassCodeGeneratePopupView : OptionPassCodeGeneratePopupViewBase, IPassCodeGeneratePopupAction
{
    [Scene]
    PassCodeGeneratePopupContent _view;

    protected override void Bind()
    {
        base.Bind();
        SetupTitle(I18nHelper.Get("MODELCHANGE_CONFIRM_TITLE"));
        _view.Init(this, OptionPassCodeGeneratePopup!.UserId ?? "");
    }

    public void OnApplyAccount(string userId, string password)
    {
        ExecuteUpdatePassword(password);
        ExecuteApplied(static _ => { });
    }

    public void OnClose() => ExecuteClosePopup();
}
