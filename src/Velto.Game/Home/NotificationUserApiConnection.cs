using static Velto.GameState;

namespace Velto;

/// <summary>Fetches the numbers on the badges of the home screen.</summary>
public sealed class NotificationUserApiConnection : UserApiConnectionBase
{
    public void ExecuteNotificationGet(Action<INotificationData>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new NotificationGetRequestDto(0), new UserGetMissionRequestDto(0)],
            () =>
                onSuccess?.Invoke(
                    User.notificationGet is { } badges
                        ? new NotificationData
                        {
                            Friend = badges.friend,
                            Notice = badges.notice,
                            Present = badges.present,
                        }
                        : new NotificationData()
                ),
            onFail,
            onMissionComplete
        );
}
