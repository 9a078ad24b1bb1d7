namespace Velto;

/// <summary>For battles that a player fights alone: what he sends comes straight back.</summary>
public sealed class BattleLocalCommandManager : BattleCommandManagerBase
{
    // Each game has its own thread, so that several can fight in one process.
    [ThreadStatic]
    static BattleLocalCommandManager? _instance;

    public static BattleLocalCommandManager? Instance => _instance;

    protected override void OnWake()
    {
        if (_instance == null)
            _instance = this;
        else
            Object.Destroy();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this))
            _instance = null;
    }

    public override bool IsJoinRoomUser(string userId) => userId == ServiceContainer.WorkManager.UserProfileDataManager.GetMyUserId();

    public override void OpenAndJoinOrCreateRoom(
        string authToken,
        string battleId,
        bool isHost,
        Action<OpenAndJoinOrCreateRoomResult>? onComplete
    )
    {
        ClearCommandQueue();
        onComplete?.Invoke(null!);
    }

    public override void SendCommandData(
        ICommandData record,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    )
    {
        onComplete?.Invoke(false);
        Deliver(record, onExecutedCommand);
    }

    public override void SendCommandData<T>(T record, OnSent<T>? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout)
    {
        onComplete?.Invoke(false, record);
        Deliver(record, onExecutedCommand);
    }

    public override void SendCommandDataSync(
        ICommandData record,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    ) => SendCommandData(record, onComplete, onExecutedCommand, onReqTimeout);

    void Deliver(ICommandData record, Action? onExecutedCommand)
    {
        EnqueueCommand(record);
        if (onExecutedCommand is not null)
            WaitForExecutedCommand(record.Id, onExecutedCommand);
    }
}
