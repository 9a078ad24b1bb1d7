using static Velto.GameState;

namespace Velto;

/// <summary>Tells the server that a story was read, and keeps what the player got for it.</summary>
public class AdvWork : BaseWork
{
    /// <summary>Of the last story; null before.</summary>
    public ADVResult? Result { get; private set; }

    public void Init()
    {
        Result = null;
        _isInit = true;
    }

    public void ExecuteReadADV(string advId, bool isSkipped, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.ADVUserApiConnection.ExecuteRead(
            advId,
            isSkipped,
            (id, result) => ExecuteReadADVAfterTask(id, result, onSuccess),
            Begin(onFail),
            onMissionComplete
        );

    void ExecuteReadADVAfterTask(string advId, ADVResult? result, Action? onSuccess) =>
        Finish(
            () =>
            {
                if (result is { IsFirstClear: true })
                    MapWork.AddFirstClear(advId);
                Result = result;
            },
            onSuccess
        );
}
