using static Velto.GameState;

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
                        // No screen shows this one, so it stays as the server has it.
                        quest_key = User.userGetOption?.push_notification?.quest_key ?? false,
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
