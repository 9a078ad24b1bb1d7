namespace Velto;

/// <summary>Saves which notices the player wants.</summary>
public sealed class OptionUserApiConnection : UserApiConnectionBase
{
    public void ExecuteUpdatePushNoti(
        IUserPushNotificationData data,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new OptionUpdateRequestDto(
                    new()
                    {
                        stamina = data.Stamina,
                        quest_key = false, // no screen offers it
                        quest_guerrilla = data.QuestGuerrilla,
                    },
                    0
                ),
                new UserGetOptionRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );
}
