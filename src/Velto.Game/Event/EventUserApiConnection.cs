namespace Velto;

/// <summary>Fetches how the player stands in events, and his rewards there.</summary>
public sealed class EventUserApiConnection : UserApiConnectionBase
{
    public void ExecuteGet(List<string>? eventScheduleIds, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new UserGetMissionRequestDto(0),
                new UserGetExchangeRequestDto(0),
                new UserGetEventSchedulePointRequestDto(0),
                new UserGetHuntMatchingRateRequestDto(0),
                new UserGetEventAchievementRequestDto(0),
                .. eventScheduleIds is { Count: > 0 } ids
                    ? [new EventAchievementGetEventAchievementsRequestDto(ids, 0)]
                    : Enumerable.Empty<UserDataRequestDto>(),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteReceiveHuntReward(string eventId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new EventScheduleProvideRewardRequestDto(eventId, 0),
                new UserGetPointRequestDto(1),
                new UserGetWeaponRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetHuntMatchingRateRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteReceiveCollectiveReward(string eventId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new EventAchievementProvideRewardRequestDto(eventId, 0),
                new UserGetPointRequestDto(1),
                new UserGetWeaponRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetEventAchievementRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );
}
