namespace Velto;

/// <summary>Takes the name and the password of an account from another device.</summary>
public class PassCodeInputPopupContent : Component
{
    [Scene]
    Label _description,
        _attention;

    [Scene]
    TextInput _inputUserId,
        _inputPassword;

    [Scene]
    SceneObject _okButtonContaier,
        _cancelButtonContainer;
    VeltoButtonBase _okButton = null!;
    IPassCodeInputPopupContentAction? _action;

    protected override void OnWake()
    {
        var factory = CommonUIFactory.Instance;
        _okButton = factory.CreateMainButton(MainButton.ButtonType.ORANGE, _okButtonContaier, I18nHelper.Get("OK"));
        _okButton.OnClickHandler = () => _action?.OnEnterPassCode(_inputUserId.Text, _inputPassword.Text);
        _okButton.DisableTap();
        factory.CreateMainButton(MainButton.ButtonType.GRAY, _cancelButtonContainer, I18nHelper.Get("CANCEL")).OnClickHandler = () =>
            _action?.OnCancelInputPassCode();
        _inputUserId.Changed += OnPassCodeEdit;
        _inputPassword.Changed += OnPassCodeEdit;
        _inputUserId.Hint = I18nHelper.Get("PASSCODE_NAME");
        _inputPassword.Hint = I18nHelper.Get("PASSCODE_PASSWORD");
    }

    public void Init(IPassCodeInputPopupContentAction action)
    {
        _description.Text = I18nHelper.Get("PASSCODE_INPUT_DESCRIPTION");
        _attention.Text = I18nHelper.Get("PASSCODE_INPUT_ATTENTION");
        _action = action;
    }

    // With each letter, not only at the end of the typing: nobody should have to tap twice.
    void OnPassCodeEdit(string code)
    {
        if (_inputUserId.Text != "" && _inputPassword.Text != "")
            _okButton.EnableTap();
        else
            _okButton.DisableTap();
    }
}
