using static Velto.GameState;

namespace Velto;

/// <summary>Fetches the map of a labyrinth.</summary>
public sealed class LabyrinthMapUserApiConnection : UserApiConnectionBase
{
    public void ExecuteGetLabyrinthMapQuestData(
        string eventScheduleId,
        Action<LabyrinthTopResponseDto>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new LabyrinthTopRequestDto(eventScheduleId, 0)],
            () => onSuccess?.Invoke(User.labyrinthTop),
            onFail,
            onMissionComplete
        );
}
