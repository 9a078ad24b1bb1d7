namespace Velto;

/// <summary>A player's profile; one's own can be edited.</summary>
[Family(Loader = "Profile", Order = 1)]
public partial class ProfilePopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial IProfileData? ProfileData { get; set; }
    public partial bool IsOtherUser { get; set; }

    [Bound]
    public partial bool IsNGUser { get; set; }

    [Command]
    public partial void ExecuteProfileRequestFriend(string arg);

    [Command]
    public partial void ExecuteProfileRemoveFriend(string arg);

    [Command]
    public partial void ExecuteStartWhisper();

    [Command]
    public partial void ExecuteProfileAcceptFriendRequest(string arg);

    [Command]
    public partial void ExecuteProfileCancelRequestFriend(string arg);

    [Command]
    public partial void ExecuteUpdateNGStatus(bool arg);

    [Command]
    public partial void ExecuteShowChangeUserNamePopup();

    [Command]
    public partial void ExecuteUpdateComment(string arg);
}
