namespace Velto;

/// <summary>Sends friend requests to up to three players of the battle at once.</summary>
[Family(Loader = "BattlePopup", Order = 5)]
public partial class BattleResultFriendRequestPopupViewModel : GenericPopupViewModel
{
    public partial BattleResult? BattleResultData { get; set; }

    public partial bool IsSendFriendRequest { get; set; }

    public partial ObservableList<IFriendData> FriendsData { get; }

    [Command]
    public partial void ExecuteSendFriendRequest();
}
