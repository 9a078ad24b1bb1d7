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
                // The map shows next time what this story has opened.
                if (result is { IsFirstClear: true })
                    VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.FIRST_CLEAR_QUEST, advId);
                Result = result;
            },
            onSuccess
        );
}
