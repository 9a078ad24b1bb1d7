namespace Velto;

/// <summary>Loads an account from another device.</summary>
public class OptionPassCodeInputPopupView : OptionPassCodeInputPopupViewBase, IPassCodeInputPopupContentAction
{
    [Scene]
    PassCodeInputPopupContent _view;

    protected override void Bind()
    {
        base.Bind();
        SetupTitle(I18nHelper.Get("DATA_TAKE_OVER"));
        _view.Init(this);
    }

    public void OnEnterPassCode(string userID, string password)
    {
        ExecuteSetPassword(password);
        ExecuteApplyUserMigration(userID);
    }

    public void OnCancelInputPassCode() => ExecuteClosePopup();
}
