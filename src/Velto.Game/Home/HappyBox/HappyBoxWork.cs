using static Velto.GameState;

namespace Velto;

/// <summary>Opens the day's happy box.</summary>
public sealed class HappyBoxWork : Singleton<HappyBoxWork>
{
    public void ExecuteRecieveHappyBox(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.HappyBoxUserApiConnection.ExecuteHappyBoxOpen(
            Works.UserHappyBoxDataManager.GetUserHappyBoxData()?.HappyBoxId ?? "",
            _ => onSuccess?.Invoke(),
            onFail,
            onMissionComplete
        );

    /// <param name="paidAmmount">Stones bought with the box just now; 0 when none.</param>
    public HappyBoxDisplayData GetUserHappyBoxData(bool isRecieveReward, int paidAmmount)
    {
        var box = Works.UserHappyBoxDataManager.GetUserHappyBoxData();
        return new()
        {
            UserHappyBoxData = box!,
            RecieveReward = paidAmmount > 0 || isRecieveReward ? box?.DailyRewardDataList.ElementAtOrDefault(box.CurrentDay - 1) : null,
            PaidReward = paidAmmount > 0 ? new Reward { RewardType = RewardType.STONE, Quantity = paidAmmount } : null,
            NextReward = box?.DailyRewardDataList.ElementAtOrDefault(box.CurrentDay),
            IsReceiveRewards = isRecieveReward,
            HappyBoxCharacterGroupData = Works.UserHappyBoxDataManager.GetHappyBoxCharacterData(),
            ProfileData = Works.UserProfileDataManager.GetMyProfile(),
        };
    }
}
