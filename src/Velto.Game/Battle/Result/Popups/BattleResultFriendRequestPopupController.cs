/*
 * Sends one request with the ids of all listed players and closes the popup once it has succeeded.
 */
namespace Velto;

/// <summary>Asks all players of the popup at once; it stays open when that fails.</summary>
public class BattleResultFriendRequestPopupController : BattleResultFriendRequestPopupControllerBase
{
    protected override void SendFriendRequest(BattleResultFriendRequestPopupViewModel viewModel) => StartRoutine(Send(viewModel));

    async Routine Send(BattleResultFriendRequestPopupViewModel popup)
    {
        List<string> userIds = [.. popup.FriendsData.Select(static friend => friend.UserId)];
        var (isSent, _) = await Ask<bool>(
            (done, fail) => WorkManager.FriendListWork.ExecuteRequest(userIds, done, fail, OnMissionComplete)
        );
        if (!isSent)
            return;
        // Set before closing, so that the flag already tells of the sent request when the popup
        // closes.
        popup.IsSendFriendRequest = true;
        ClosePopup(popup);
    }
}
