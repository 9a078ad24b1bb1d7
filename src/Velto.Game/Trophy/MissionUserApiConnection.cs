using static Velto.GameState;

namespace Velto;

/// <summary>Fetches missions and the rewards of those that are done.</summary>
public sealed class MissionUserApiConnection : UserApiConnectionBase
{
    public void ExecuteUserGet(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new UserGetMissionRequestDto(0)], onSuccess, onFail, onMissionComplete);

    public void ExecuteOpenMission(
        IUserTrophyData missionData,
        Action<TrophyOpenResultData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete,
        TutorialProgress progress = TutorialProgress.NONE
    ) =>
        ExecuteUserApi(
            [
                new MissionOpenRequestDto(missionData.TrophyId, missionData.CurrentPhaseIndex, 0),
                new UserGetCharacterRequestDto(1),
                new UserGetWeaponRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetMissionRequestDto(1),
                new UserGetPointRequestDto(1),
                .. TutorialStep(progress),
            ],
            () =>
                onSuccess?.Invoke(
                    User.missionOpen?.rewards is { Count: > 0 } rewards
                        ? new() { Rewards = Works.RewardDataManager.GetRewardList(rewards) }
                        : null
                ),
            onFail,
            onMissionComplete
        );
}
