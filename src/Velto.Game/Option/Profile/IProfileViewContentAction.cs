namespace Velto;

/// <summary>What can be done on a profile.</summary>
public interface IProfileViewContentAction : IProfileEditAction
{
    void RequestFriend(string userId);
    void RemoveFriend(string userId);
    void AcceptFriend(string userId);
    void CancelFriendRequest(string userId);
    void UpdateBlockUser(string userId, bool isNG);
    void OpenChat(string userId);
    void PopupClose();
}
