using static Velto.GameState;

namespace Velto;

/// <summary>Fetches what the player gets for coming back today.</summary>
public sealed class LogincampaignApiConnection : UserApiConnectionBase
{
    public void ExecuteLogincampaignGet(
        Action<List<IUserLogincampaignData>?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new LogincampaignOpenRequestDto(0), new UserGetCharacterRequestDto(1), new UserGetMissionRequestDto(1)],
            () =>
                onSuccess?.Invoke(
                    User.logincampaignOpen is { list.Length: > 0 } open
                        ? Works.LogincampaignDataManager.ConvertUserLogincampaignData(open)
                        : null
                ),
            onFail,
            onMissionComplete
        );
}
