using Pallo.Entity;

namespace Pallo;

/// <summary>The room service as the game uses it: each request ends in one result. A room is joined by name, and what is sent there reaches all in it, the sender too, in one order.</summary>
public sealed class PalloClientWrapper : Component
{
    readonly Queue<Action> _waiting = [];
    readonly Dictionary<long, Action> _requestTimeoutActionMap = [];

    // By the ids of the requests: what ends them when no answer comes.
    readonly Dictionary<long, Action> _unansweredMap = [];
    ClientBase _client = null!;
    Action<OpenResult>? _openCallBack;
    bool _isOpenExecuting;

    public PalloEventListener EventListener { get; } = new();
    public IPalloClientConfig? Config { get; set; }
    public CoreLibraryInterface.State State => _client.State;

    /// <summary>The player's own session, once there was a connection.</summary>
    public IReadOnlyUserSession? UserSession => _client.UserSession;

    protected override void OnWake()
    {
        _client = Object.GetOrAdd<ProtobufClient>();
        EventListener.onOpen += (isFirst, _) => EndOpen(new() { success = true, isFirst = isFirst });
        EventListener.onConnectionError += error => EndOpen(new() { errorCode = error });
        EventListener.onClose += (_, _) =>
        {
            if (_isOpenExecuting)
                EndOpen(new() { errorCode = ConnectionError.ConnectionFailure });
        };
        EventListener.onRequestTimeout += request =>
        {
            if (_requestTimeoutActionMap.Remove(request.id, out var act))
                act();
            EndUnanswered(request.id);
        };
        EventListener.onRequestDrained += request =>
        {
            _requestTimeoutActionMap.Remove(request.id);
            EndUnanswered(request.id);
        };
    }

    void EndUnanswered(long id)
    {
        if (_unansweredMap.Remove(id, out var end))
            end();
    }

    void EndOpen(OpenResult result)
    {
        _isOpenExecuting = false;
        var callBack = _openCallBack;
        _openCallBack = null;
        callBack?.Invoke(result);
    }

    /// <summary>Needed before each <see cref="Open"/> that follows a <see cref="Close"/>.</summary>
    public void Init(IPalloClientConfig config)
    {
        Config = config;
        _client.Init(config.AppId, config.AuthToken, EventListener.Listener);
        _client.DefaultTimeout = config.DefaultTimeout;
    }

    /// <param name="authToken">None: the one before.</param>
    /// <param name="reconnectDuration">Milliseconds for which a lost connection may be taken up again; 0 for the default.</param>
    public void Open(string? authToken, int reconnectDuration, Action<OpenResult>? completion)
    {
        if (Config is not { } config)
            throw new InvalidOperationException("The room client has no settings yet: call Init first.");
        _isOpenExecuting = true;
        _openCallBack = completion;
        // Request ids begin anew.
        _requestTimeoutActionMap.Clear();
        foreach (var id in _unansweredMap.Keys.ToArray())
            EndUnanswered(id);
        _client.authToken = authToken ?? _client.authToken;
        _client.Open(
            config.Address ?? "",
            config.Port,
            config.EndPoint ?? "",
            reconnectDuration == 0 ? config.DefaultReconnectDuration : reconnectDuration,
            config.UseSsl
        );
    }

    public void Close() => _client.Close();

    public void JoinOrCreateRoom(string roomName, RoomOptions? opt, int timeout, Action<JoinRoomResult>? completion) =>
        Ask<JoinRoomResult>(
            completion,
            (result, done) =>
                _client.JoinOrCreateRoom(
                    roomName,
                    opt,
                    timeout,
                    (joined, ack) =>
                    {
                        result.joinRoom = joined;
                        done(ack);
                    }
                )
        );

    public void EditRoom(Room room, RoomOptions? opt, int timeout, Action<EditRoomResult>? completion) =>
        Ask<EditRoomResult>(
            completion,
            (result, done) =>
                _client.EditRoom(
                    room,
                    opt,
                    timeout,
                    (edited, ack) =>
                    {
                        result.editRoom = edited;
                        done(ack);
                    }
                )
        );

    public void LeaveRoom(string roomName, int timeout, Action<LeaveRoomResult>? completion) =>
        Ask<LeaveRoomResult>(
            completion,
            (result, done) =>
                _client.LeaveRoom(
                    roomName,
                    timeout,
                    (left, ack) =>
                    {
                        result.leaveRoom = left;
                        done(ack);
                    }
                )
        );

    /// <param name="reconnectDuration">Milliseconds; 0 for the default.</param>
    public void EditSession(int reconnectDuration, int timeout, Action<EditSessionResult>? completion) =>
        Ask<EditSessionResult>(
            completion,
            (result, done) =>
                _client.EditSession(
                    reconnectDuration == 0 ? Config?.DefaultReconnectDuration ?? 0 : reconnectDuration,
                    timeout,
                    (edited, ack) =>
                    {
                        result.editSession = edited;
                        done(ack);
                    }
                )
        );

    public void SendUser(UserSession user, byte[] body, string type, int timeout, Action<SendUserResult>? completion) =>
        Request<SendUserResult>(
            completion,
            (result, done) =>
                _client.SendUser(
                    user,
                    body,
                    type,
                    timeout,
                    (sent, ack) =>
                    {
                        result.binMsgUser = sent;
                        done(ack);
                    }
                )
        );

    /// <summary>Waits until there is a connection, then sends.</summary>
    public void SendRoom(
        string roomName,
        byte[] body,
        string type,
        int timeout,
        Action<SendRoomResult>? completion,
        Action? timeoutAction = null
    )
    {
        _waiting.Enqueue(() => SendRoomSync(roomName, body, type, timeout, completion, timeoutAction));
        if (_waiting.Count == 1)
            Run(SendWhenAuthorized());
    }

    public void SendRoom(
        IReadOnlyRoom room,
        byte[] body,
        string type,
        int timeout,
        Action<SendRoomResult>? completion,
        Action? timeoutAction = null
    ) => SendRoom(room.name ?? "", body, type, timeout, completion, timeoutAction);

    // One routine for all that wait, since several would wake in any order.
    async Routine SendWhenAuthorized()
    {
        try
        {
            await Wait.Frame;
            await Wait.Until(() => _client.IsAuthorized);
            while (_waiting.TryDequeue(out var send))
                send();
        }
        finally
        {
            _waiting.Clear();
        }
    }

    /// <summary>Sends within the call.</summary>
    /// <param name="timeoutAction">Called when no answer has come in time. A late answer still reaches the completion.</param>
    public void SendRoomSync(
        string roomName,
        byte[] body,
        string type,
        int timeout,
        Action<SendRoomResult>? completion,
        Action? timeoutAction = null
    )
    {
        var id = Request<SendRoomResult>(
            completion,
            (result, done) =>
                _client.SendRoom(
                    roomName,
                    body,
                    type,
                    timeout,
                    (sent, ack) =>
                    {
                        _requestTimeoutActionMap.Remove(sent.id);
                        result.binMsgRoom = sent;
                        done(ack);
                    }
                )
        );
        if (id >= 0 && timeoutAction is not null)
            _requestTimeoutActionMap[id] = timeoutAction;
    }

    /// <summary>For what somebody waits for: without an answer it ends as a request that could not be made.</summary>
    void Ask<T>(Action<T>? completion, Func<T, Action<IAckEntity>, long> send)
        where T : RequestResult, new()
    {
        var id = Request<T>(
            result =>
            {
                if (result.ReturnValue < 0 || _unansweredMap.Remove(result.ReturnValue))
                    completion?.Invoke(result);
            },
            send
        );
        if (id >= 0)
            _unansweredMap[id] = () => completion?.Invoke(new() { ReturnValue = -1 });
    }

    static long Request<T>(Action<T>? completion, Func<T, Action<IAckEntity>, long> send)
        where T : RequestResult, new()
    {
        var result = new T();
        result.ReturnValue = send(
            result,
            ack =>
            {
                result.Ack = ack;
                completion?.Invoke(result);
            }
        );
        if (result.ReturnValue < 0)
            completion?.Invoke(result);
        return result.ReturnValue;
    }

    public IReadOnlyRoom? GetRoomByName(string name) => _client.GetRoomByName(name);

    public IReadOnlyRoomOptions? GetRoomOptions(IReadOnlyRoom room) => _client.GetRoomOptions(room);

    public IEnumerable<IReadOnlyUserSession>? GetUserSessions(IReadOnlyRoom room) => _client.GetUserSessions(room);

    public IEnumerable<IReadOnlyRoom> GetAllJoinedRooms() => _client.GetAllJoinedRooms();

    /// <summary>Called by the program when its window goes to sleep or wakes.</summary>
    public void OnApplicationPause(bool paused) => _client.OnApplicationPause(paused);
}
