namespace Velto;

/// <summary>Asks all players of the popup at once; it stays open when that fails.</summary>
public class BattleResultFriendRequestPopupController : BattleResultFriendRequestPopupControllerBase
{
    protected override void SendFriendRequest(BattleResultFriendRequestPopupViewModel viewModel)
    {
        List<string> userIds = [.. viewModel.FriendsData.Select(static friend => friend.UserId)];
        WorkManager.FriendListWork.ExecuteRequest(userIds, OnSent, OnApiError, OnMissionComplete);

        void OnSent(bool _)
        {
            viewModel.IsSendFriendRequest = true;
            ClosePopup(viewModel);
        }
    }
}
