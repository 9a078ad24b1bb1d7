using R3;

namespace Velto;

/// <summary>Keeps the commands that have arrived until the battle takes them, and makes those that are to be sent. How they travel is up to the two derived classes.</summary>
public abstract partial class BattleCommandManagerBase : Component, IBattleCommandManager
{
    const int COMMAND_QUEUE_SIZE = 256;

    readonly Queue<ICommandData> _commandQueue = new(COMMAND_QUEUE_SIZE);
    readonly Subject<ICommandData> _onEnqueueCommandStream = new();
    readonly Subject<ICommand> _onDequeueCommandStream = new();
    readonly List<Awaited> _awaited = [];

    /// <summary>Somebody who wants to hear when a command has been carried out.</summary>
    sealed class Awaited(string commandId, Action onComplete)
    {
        public readonly string CommandId = commandId;
        public readonly Action OnComplete = onComplete;
        public ICommand Command = null!;
    }

    public CommandFactoryManager CommandFactoryManager { get; private set; } = null!;

    public void SetCommandFactoryManager(CommandFactoryManager commandFactoryManager) => CommandFactoryManager = commandFactoryManager;

    public Action<string>? OnRoomJoinUser { get; set; }
    public Action<string>? OnRoomLeaveUser { get; set; }
    public Action<bool, bool>? OnClose { get; set; }
    public Action? OnPreCloseForPause { get; set; }

    protected void OnCloseEvent(bool onPause, bool onBye) => OnClose?.Invoke(onPause, onBye);

    protected void OnRoomJoinUserEvent(string userId) => OnRoomJoinUser?.Invoke(userId);

    protected void OnRoomLeaveUserEvent(string userId) => OnRoomLeaveUser?.Invoke(userId);

    protected void OnPreCloseForPauseEvent() => OnPreCloseForPause?.Invoke();

    // ---- what has arrived

    public int CommandQueueCount => _commandQueue.Count;
    public IEnumerable<ICommandData> CommandQueueEnumerable => _commandQueue;
    public Observable<ICommandData> OnEnqueueCommandObservable => _onEnqueueCommandStream;
    public Observable<ICommand> OnDequeueCommandObservable => _onDequeueCommandStream;

    /// <summary>No command is ever dropped: a member who misses one would fight another battle than the rest.</summary>
    public virtual void EnqueueCommand(ICommandData record)
    {
        if (_commandQueue.Count == COMMAND_QUEUE_SIZE)
            Log.Warn("[BattleCommandManagerBase] COMMAND_QUEUE_SIZE over.");
        _commandQueue.Enqueue(record);
        _onEnqueueCommandStream.OnNext(record);
    }

    public ICommandData? DequeueCommandData() => _commandQueue.TryDequeue(out var record) ? record : null;

    public virtual void ClearCommandQueue() => _commandQueue.Clear();

    public ICommand? DequeueCommand()
    {
        if (DequeueCommandData() is not { } record)
            return null;
        if (CommandFactoryManager.CreateCommand(record) is not { } command)
        {
            Log.Error($"CreateCommand is null. {record}");
            return null;
        }
        foreach (var awaited in _awaited)
            if (awaited.CommandId == record.Id)
                awaited.Command = command;
        _onDequeueCommandStream.OnNext(command);
        return command;
    }

    /// <summary>Calls back in the frame after the command with that id has been carried out here.</summary>
    public void WaitForExecutedCommand(string commandId, Action onComplete) => _awaited.Add(new(commandId, onComplete));

    public Routine WaitForCommandComplete(ICommandData record) => Answer.To(done => WaitForExecutedCommand(record.Id, done));

    protected override void OnFrame()
    {
        for (var i = 0; i < _awaited.Count; i++)
        {
            if (_awaited[i] is not { Command.IsDone: true } awaited)
                continue;
            _awaited.RemoveAt(i--);
            awaited.OnComplete?.Invoke();
        }
    }

    // ---- how they travel

    public abstract bool IsJoinRoomUser(string userId);
    public abstract void OpenAndJoinOrCreateRoom(
        string authToken,
        string battleId,
        bool isHost,
        Action<OpenAndJoinOrCreateRoomResult>? onComplete
    );
    public abstract void SendCommandData(
        ICommandData record,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );

    /// <summary>Before the call returns.</summary>
    public abstract void SendCommandDataSync(
        ICommandData record,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    public abstract void SendCommandData<T>(T record, OnSent<T>? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout)
        where T : ICommandData;

    public virtual void LeaveRoom(OnSent? onComplete) => onComplete?.Invoke(false);

    public virtual void SetReconnectDuration(bool isHost, OnSent? onComplete) => onComplete?.Invoke(false);

    public virtual void ApplicationPause(bool pauseStatus) { }
}
