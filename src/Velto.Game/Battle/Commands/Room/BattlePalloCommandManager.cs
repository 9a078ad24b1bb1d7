using Pallo;
using Pallo.Entity;

namespace Velto;

/// <summary>For battles with others: what one sends reaches all in the room, himself too, and all in one order.</summary>
/// <remarks>Here: the room and its answers. Messages: how commands travel.</remarks>
public sealed partial class BattlePalloCommandManager : BattleCommandManagerBase
{
    const int DEFAULT_TIMEOUT = 3000,
        DEFAULT_RECONNECT_DURATION = 3000; // ms

    // Each game has its own thread, so that several can fight in one process.
    [ThreadStatic]
    static BattlePalloCommandManager? _instance;
    public static BattlePalloCommandManager? Instance => _instance;

    PalloClientWrapper _pallo = null!;
    Pallo.DTO.JoinRoom? _joinRoom;
    bool _isLeaving;
    readonly HashSet<string> _joinRoomUsers = [];

    // Commands that the room hasn't answered to in time.
    readonly HashSet<string> _retryCommandIdSet = [],
        _sendCommandCompleteIdSet = [];
    readonly Dictionary<string, int> _retryCountDic = [];

    public string UserId => _pallo.UserSession?.userId ?? "";
    public string? JoinRoomName => _joinRoom?.Room.name;

    protected override void OnWake()
    {
        if (_instance != null)
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        _pallo = Object.GetOrAdd<PalloClientWrapper>();
        _pallo.EventListener.onPubJoinRoom += joined =>
        {
            _joinRoomUsers.Add(joined.session!.userId!);
            OnRoomJoinUserEvent(joined.session!.userId!);
        };
        _pallo.EventListener.onPubLeaveRoom += left =>
        {
            foreach (var session in left.sessions ?? [])
                if (session.userId != UserId)
                {
                    _joinRoomUsers.Remove(session.userId!);
                    OnRoomLeaveUserEvent(session.userId!);
                }
        };
        _pallo.EventListener.onClose += OnCloseEvent;
        _pallo.EventListener.onPreCloseForPause += OnPreCloseForPauseEvent;
        _pallo.EventListener.onPubBinaryMessageRoom += OnPubBinMsgRoom;
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this))
            _instance = null;
    }

    // ---- the room

    static int ReconnectDuration(bool isHost) =>
        isHost ? VeltoConfig.INGAME_PALLO_HOST_RECONNECT_DURATION : VeltoConfig.INGAME_PALLO_GUEST_RECONNECT_DURATION;

    public override bool IsJoinRoomUser(string userId) => _joinRoomUsers.Contains(userId);

    public override void OpenAndJoinOrCreateRoom(
        string authToken,
        string battleId,
        bool isHost,
        Action<OpenAndJoinOrCreateRoomResult>? onComplete
    ) => Run(OpenAndJoin(authToken, battleId, isHost, onComplete));

    async Routine OpenAndJoin(string authToken, string battleId, bool isHost, Action<OpenAndJoinOrCreateRoomResult>? onComplete)
    {
        ClearCommandQueue();
        var result = new OpenAndJoinOrCreateRoomResult();
        if (_pallo.State == CoreLibraryInterface.State.Open)
            result.openResult = new() { success = true };
        else
        {
            Open(authToken, isHost, opened => result.openResult = opened);
            await Wait.Until(() => result.openResult is not null);
        }
        if (!result.openResult.success)
            Log.Error($"OpenAndJoinOrCreateRoom:Open Error errorCode:{result.openResult.errorCode}");
        else if (string.IsNullOrEmpty(battleId))
            Log.Error("JoinOrCreateRoom roomName is null or empty");
        else
        {
            JoinOrCreateRoom(battleId, joined => result.joinRoomResult = joined);
            await Wait.Until(() => result.joinRoomResult is not null);
            if (result.joinRoomResult is { IsError: true } refused)
                Log.Error(
                    $"OpenAndJoinOrCreateRoom:JoinOrCreateRoom Error returnCode:{refused.ReturnValue} Ack.error.code:{refused.Ack?.error?.code}"
                );
        }
        onComplete?.Invoke(result);
    }

    public void Open(string authToken, bool isHost, Action<OpenResult> onComplete)
    {
        var server = VeltoCommonSetting.pallo;
        _pallo.Init(
            new PalloClientConfig
            {
                AppId = server.APPID,
                Address = server.URL,
                Port = server.PORT,
                UseSsl = server.USESSL,
                EndPoint = "/ws",
                DefaultTimeout = DEFAULT_TIMEOUT,
                DefaultReconnectDuration = DEFAULT_RECONNECT_DURATION,
            }
        );
        _pallo.Open(authToken, ReconnectDuration(isHost), onComplete);
    }

    public void JoinOrCreateRoom(string roomName, Action<JoinRoomResult>? onComplete) =>
        _pallo.JoinOrCreateRoom(
            roomName,
            null,
            0,
            result =>
            {
                if (!result.IsError)
                {
                    _joinRoom = result.joinRoom;
                    foreach (var session in result.joinRoom.Sessions)
                        _joinRoomUsers.Add(session.userId!);
                }
                onComplete?.Invoke(result);
            }
        );

    public override void LeaveRoom(OnSent? onComplete)
    {
        if (JoinRoomName is not { } name)
            return;
        _isLeaving = true;
        _pallo.LeaveRoom(
            name,
            0,
            result =>
            {
                _isLeaving = false;
                if (!result.IsError)
                    _joinRoom = null;
                onComplete?.Invoke(result.IsError);
            }
        );
    }

    public override void SetReconnectDuration(bool isHost, OnSent? onComplete) =>
        _pallo.EditSession(ReconnectDuration(isHost), 0, result => onComplete?.Invoke(result.IsError));

    public override void ApplicationPause(bool pauseStatus) => _pallo.OnApplicationPause(pauseStatus);

    public override void ClearCommandQueue()
    {
        _sendCommandCompleteIdSet.Clear();
        _retryCountDic.Clear();
        _retryCommandIdSet.Clear();
        _executeEequeueDic.Clear();
        _remembered.Clear();
        base.ClearCommandQueue();
    }

    public void SendCompleteCommandIdsClear() => _sendCommandCompleteIdSet.Clear();

    // ---- sending: a command that gets no answer may be sent again, and the sender hears of it once

    public override void SendCommandData(
        ICommandData record,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    ) => Send(record, false, onComplete, onExecutedCommand, onReqTimeout);

    public override void SendCommandDataSync(
        ICommandData record,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    ) => Send(record, true, onComplete, onExecutedCommand, onReqTimeout);

    public override void SendCommandData<T>(T record, OnSent<T>? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout) =>
        Send(record, false, onComplete is null ? null : isError => onComplete(isError, record), onExecutedCommand, onReqTimeout);

    void Send(ICommandData record, bool atOnce, OnSent? onComplete, Action? onExecutedCommand, Action<PalloError>? onReqTimeout)
    {
        SendRoom(record, atOnce, isError => OnAnswer(record.Id, isError, onComplete), () => OnTimeout(record, onComplete, onReqTimeout));
        if (onExecutedCommand is not null)
            WaitForExecutedCommand(record.Id, onExecutedCommand);
    }

    void OnAnswer(string commandId, bool isError, OnSent? onComplete)
    {
        if (_sendCommandCompleteIdSet.Contains(commandId))
            return;
        if (_retryCommandIdSet.Contains(commandId))
        {
            _sendCommandCompleteIdSet.Add(commandId);
            _retryCountDic.Remove(commandId);
        }
        onComplete?.Invoke(isError);
    }

    void OnTimeout(ICommandData record, OnSent? onComplete, Action<PalloError>? onReqTimeout)
    {
        // On a slow line the answer to an earlier attempt has come meanwhile. Else each attempt would call for another, without end.
        if (_sendCommandCompleteIdSet.Contains(record.Id))
            return;
        _retryCommandIdSet.Add(record.Id);
        onReqTimeout?.Invoke(
            new()
            {
                RetryCount = _retryCountDic[record.Id] = _retryCountDic.GetValueOrDefault(record.Id) + 1,
                ErrorCommandId = record.Id,
                ErrorCommandType = record.GetCommandType(),
                // Whoever waits for the command to be carried out still does so since the first time.
                Retry = () => Send(record, false, onComplete, null, onReqTimeout),
            }
        );
    }
}
