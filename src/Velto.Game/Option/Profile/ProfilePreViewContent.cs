namespace Velto;

/// <summary>The body of the profile popup, with what can be done about another player.</summary>
public class ProfilePreViewContent : BaseProfileViewContent
{
    public enum ProfileType
    {
        MY,
        OTHER,
    }

    [Scene]
    ProfileInformation _information;

    [Scene]
    SceneObject _friendButtonContainer,
        _chatButtonContainer,
        _othresButtonContainer,
        _closeButtonContainer;

    [Scene]
    LabeledCheckBox _ngCheckBox;
    IProfileViewContentAction _action = null!;
    bool _isNGUser;

    public void Init(IProfileData data, bool isSelf, bool isNGUser, IProfileViewContentAction action)
    {
        _isNGUser = isNGUser;
        _action = action;
        SelfMode(isSelf);
        _ngCheckBox.Setup(isNGUser, NgCheckBoxHandler);
        _information.Init(data, action, isSelf);
        Init(data);
    }

    public void SelfMode(bool isSelf)
    {
        _othresButtonContainer.Active = _ngCheckBox.Object.Active = !isSelf;
        _closeButtonContainer.Active = isSelf;
    }

    public override void UpdateUserData(IProfileData data)
    {
        _information.UpdateUserData(data);
        base.UpdateUserData(data);
        SetButtons();
    }

    public void UpdateNGUser(bool isNGUser)
    {
        _isNGUser = isNGUser;
        _ngCheckBox.SetSelected(isNGUser);
        SetFriendButton();
    }

    public void SetButtons()
    {
        SetFriendButton();
        SetButton(_chatButtonContainer, MainButton.ButtonType.ORANGE, "CHAT", () => _action.OpenChat(_data.UserId));
        SetButton(_closeButtonContainer, MainButton.ButtonType.GRAY, "CLOSE", () => _action.PopupClose());
    }

    void SetFriendButton()
    {
        var (type, key, tapped) = _data.FriendStatus switch
        {
            FriendStatus.FRIEND => (MainButton.ButtonType.GRAY, "FRIEND_REJECT", (Action<string>)_action.RemoveFriend),
            FriendStatus.PENDING => (MainButton.ButtonType.GRAY, "FRIEND_CANCEL", _action.CancelFriendRequest),
            FriendStatus.UNAPPROVED => (MainButton.ButtonType.ORANGE, "FRIEND_ACCEPT", _action.AcceptFriend),
            _ => (MainButton.ButtonType.ORANGE, "FRIEND_REQUEST", _action.RequestFriend),
        };
        MainButton button = null!;
        button = SetButton(
            _friendButtonContainer,
            type,
            key,
            () =>
            {
                button.DisableTap(); // until the answer has brought a new one
                tapped(_data.UserId);
            }
        );
        if (_data.FriendStatus is FriendStatus.NONE or FriendStatus.UNAPPROVED && (_isNGUser || !_data.IsRequstable))
            button.DisableTap();
    }

    static MainButton SetButton(SceneObject container, MainButton.ButtonType type, string key, Action tapped)
    {
        container.DestroyChildren();
        var button = CommonUIFactory.Instance.CreateMainButton(type, container, I18nHelper.Get(key));
        button.OnClickHandler = tapped;
        return button;
    }

    void NgCheckBoxHandler(bool isNG)
    {
        if (isNG == _isNGUser || string.IsNullOrEmpty(_data.UserId))
            return;
        _isNGUser = isNG;
        SetFriendButton();
        _action.UpdateBlockUser(_data.UserId, isNG);
    }
}
