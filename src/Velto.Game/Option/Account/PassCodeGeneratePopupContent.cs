namespace Velto;

/// <summary>Shows the name of the account and lets the player choose a password for it.</summary>
public class PassCodeGeneratePopupContent : Component
{
    const int SHORTEST = 8;

    [Scene]
    Label _description,
        _attention,
        _displayUserId;

    [Scene]
    TextInput _inputPassWord,
        _confirmPassWord;

    [Scene]
    SceneObject _okButtonContainer,
        _cancelButtonContainer;
    VeltoButtonBase _okButton = null!;
    IPassCodeGeneratePopupAction? _action;

    public string UserId
    {
        get;
        set
        {
            field = value;
            _displayUserId.Text = $"<color=#eb3f11>{value}</color>";
        }
    } = "";

    /// <summary>The last one that passed the check.</summary>
    public string Password { get; private set; } = "";

    protected override void OnWake()
    {
        var factory = CommonUIFactory.Instance;
        _okButton = factory.CreateMainButton(MainButton.ButtonType.ORANGE, _okButtonContainer, I18nHelper.Get("OK"));
        _okButton.OnClickHandler = () => _action?.OnApplyAccount(UserId, Password);
        _okButton.DisableTap();
        factory.CreateMainButton(MainButton.ButtonType.GRAY, _cancelButtonContainer, I18nHelper.Get("CANCEL")).OnClickHandler = () =>
            _action?.OnClose();
        _inputPassWord.Changed += _ => EnableOkButton();
        _confirmPassWord.Changed += _ => EnableOkButton();
        _inputPassWord.Hint = I18nHelper.Get("PASSCODE_PASSWORD");
        _confirmPassWord.Hint = I18nHelper.Get("PASSCODE_PASSWORD_AGAIN");
    }

    public void Init(IPassCodeGeneratePopupAction action, string userId)
    {
        _description.Text = I18nHelper.Get("PASSCODE_GENE_DESCRIPTION");
        _attention.Text = I18nHelper.Get("PASSCODE_GENE_ATTENTION");
        _action = action;
        UserId = userId;
    }

    void EnableOkButton()
    {
        if (CheckEnablePassword())
            _okButton.EnableTap();
        else
            _okButton.DisableTap();
    }

    public bool CheckEnablePassword()
    {
        var password = _inputPassWord.Text;
        if (password.Length < SHORTEST || !password.All(char.IsAsciiLetterOrDigit) || password != _confirmPassWord.Text)
            return false;
        Password = password;
        return true;
    }
}
