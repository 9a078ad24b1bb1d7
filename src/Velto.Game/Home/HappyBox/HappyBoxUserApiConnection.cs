using static Velto.GameState;

namespace Velto;

/// <summary>Opens the day's happy box.</summary>
public sealed class HappyBoxUserApiConnection : UserApiConnectionBase
{
    public void ExecuteHappyBoxOpen(
        string happyBoxId,
        Action<IUserHappyBoxData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new HappyBoxOpenRequestDto(happyBoxId, 0),
                new UserGetHappyBoxRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetItemRequestDto(1),
            ],
            () => onSuccess?.Invoke(Works.UserHappyBoxDataManager.GetData(happyBoxId)),
            onFail,
            onMissionComplete
        );
}
