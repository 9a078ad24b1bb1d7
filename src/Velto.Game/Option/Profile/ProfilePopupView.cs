namespace Velto;

/// <summary>A player's card.</summary>
public class ProfilePopupView : ProfilePopupViewBase, IProfileViewContentAction
{
    [Scene]
    ProfilePreViewContent _view;
    bool _isFilled;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _view.Init(ProfilePopup!.ProfileData!, !ProfilePopup.IsOtherUser, ProfilePopup.IsNGUser, this);
        _isFilled = true;
        return base.CreatePopup(data);
    }

    protected override void ProfileDataChanged(IProfileData? value)
    {
        if (_isFilled && value is not null)
            _view.UpdateUserData(value);
    }

    protected override void IsNGUserChanged(bool value)
    {
        if (_isFilled)
            _view.UpdateNGUser(value);
    }

    public void RequestFriend(string userId) => ExecuteProfileRequestFriend(userId);

    public void RemoveFriend(string userId) => ExecuteProfileRemoveFriend(userId);

    public void AcceptFriend(string userId) => ExecuteProfileAcceptFriendRequest(userId);

    public void CancelFriendRequest(string userId) => ExecuteProfileCancelRequestFriend(userId);

    public void UpdateBlockUser(string userId, bool isNG) => ExecuteUpdateNGStatus(isNG);

    public void OpenChat(string userId) => ExecuteStartWhisper();

    public void PopupClose() => ExecuteClosePopup();

    public void OnChangeUserName() => ExecuteShowChangeUserNamePopup();

    public void OnUpdateComment(string comment) => ExecuteUpdateComment(comment);
}
