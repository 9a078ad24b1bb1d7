using System.Diagnostics;
using Google.Protobuf;
using Pallo.Entity;

namespace Pallo;

/// <summary>The connection to the room service with its session, its rooms and the requests on their way. A lost connection is taken up again while the service still holds the session.</summary>
/// <remarks>Further file: Frames (what travels).</remarks>
sealed partial class ProtobufClient : Component
{
    const int InitialDefaultTimeout = 10_000;
    const float RetrySeconds = 0.25f;

    CoreLibraryInterface? _core;
    string? _appId;
    bool _isInitialized,
        _canReconnect;
    States? _states;
    UserSession? _userSession;

    /// <summary>The state of one Open, through all its reconnections.</summary>
    sealed class States
    {
        public string Address = "",
            Path = "";
        public int Port,
            ReconnectDuration,
            OpenCount;
        public bool Ssl,
            OnPause,
            OnBye;
        public ByteString? Token;
        public uint LastSeq,
            LastReqId = uint.MaxValue;
        public long? LostAt;
        public double NextRetry;
        public RequestManager RequestManager = new();
        public RoomManager RoomManager = new();
        public Dictionary<Room, RoomOptions>? LastJoinedRooms;
    }

    public PalloEventListener Listener { get; set; } = new();
    public string? AuthToken { get; set; }
    public int DefaultTimeout { get; set; } = InitialDefaultTimeout;

    /// <summary>The service has accepted the present connection.</summary>
    public bool IsAuthorized { get; private set; }
    public CoreLibraryInterface.State State => _core?.getConnectionState() ?? CoreLibraryInterface.State.Closed;
    public IReadOnlyUserSession? UserSession => _userSession;

    public IEnumerable<Room> GetAllJoinedRooms() => _states?.RoomManager.GetAllRooms() ?? [];

    public Room? GetRoomByName(string? name) => _states?.RoomManager.GetLatestRoomByName(name);

    public RoomOptions? GetRoomOptions(IReadOnlyRoom room) => _states?.RoomManager.GetRoomOptions(room);

    public IReadOnlyCollection<UserSession>? GetUserSessions(IReadOnlyRoom room) => _states?.RoomManager.GetUserSessions(room);

    bool IsAnswerOnItsWay =>
        _core is { HasNews: false }
        && (
            State == CoreLibraryInterface.State.Connecting || State == CoreLibraryInterface.State.Open && _states!.RequestManager.HasPending
        );

    protected override void OnWake() => Engine.Current.ExpectAnswerWhile(() => IsAnswerOnItsWay).EndWith(this);

    public void Init(string? appId, string? authToken)
    {
        (_appId, AuthToken) = (appId, authToken);
        _core ??= new(OnOpen, OnCloseEvent, OnMessage, OnError);
        _isInitialized = true;
    }

    public void Open(string address, int port, string endPoint, int reconnectDuration, bool useSsl)
    {
        if (State == CoreLibraryInterface.State.Open)
            Log.Error("[Pallo] Cannot open double connection!");
        else if (!_isInitialized)
            Log.Error("[Pallo] Init before Open!");
        else
        {
            _states = new()
            {
                Address = address,
                Port = port,
                Path = endPoint,
                ReconnectDuration = reconnectDuration,
                Ssl = useSsl,
            };
            Connect(_states);
        }
    }

    void Connect(States states)
    {
        _canReconnect = false;
        _core!.open(states.Address, states.Port, states.Path, states.Ssl);
    }

    void OnOpen()
    {
        var states = _states!;
        states.OpenCount++;
        var handshake = new Handshake { Options = new() { ReconnectDuration = states.ReconnectDuration } };
        if (_appId is not null)
            handshake.AppId = _appId;
        if (AuthToken is not null)
            handshake.AuthToken = AuthToken;
        if (_userSession is not null && states.Token is not null)
            handshake.Reconnect = new()
            {
                Session = _userSession,
                Token = states.Token,
                LastSeq = states.LastSeq,
            };
        SendWithEncode(handshake, 0, null);
    }

    void OnHandshake(Handshake request, HandshakeAck ack)
    {
        var states = _states!;
        if (ack.Error is not null || ack.Session is null)
        {
            Fail(
                ack.Error?.Code == ErrorCode.HistoryNotFound ? ConnectionError.HandshakeHistoryFailure
                : request.Reconnect is not null ? ConnectionError.HandshakeReconnectFailure
                : ConnectionError.HandshakeFailure
            );
            return;
        }
        IsAuthorized = true;
        states.LostAt = null;
        var isSameSession = ack.Session.Equals(_userSession);
        _userSession = ack.Session;
        if (!string.IsNullOrEmpty(ack.Hostname))
            states.Address = ack.Hostname;
        states.Token = ack.Reconnect?.Token;
        states.ReconnectDuration = ack.Options?.ReconnectDuration ?? 0;
        if (isSameSession)
        {
            // The service sends what we missed, answers included, and skips what it has seen; so nothing is lost or done twice.
            foreach (var pending in states.RequestManager.TakeUp())
                Write(pending);
        }
        else
        {
            states.LastJoinedRooms = states.RoomManager.GetAllRoomsWithOptions();
            (states.RoomManager, states.RequestManager) = (new(), new());
        }
        Listener.OnOpen(states.OpenCount == 1, isSameSession);
    }

    void Fail(ConnectionError error)
    {
        Listener.OnConnectionError(error);
        Close();
    }

    void OnError(ConnectionError error)
    {
        if (!IsTakingUp)
            Listener.OnConnectionError(error); // taking up the connection may need several attempts
    }

    bool IsTakingUp =>
        _states is { LostAt: { } lost, OnBye: false } states && Stopwatch.GetElapsedTime(lost).TotalMilliseconds < states.ReconnectDuration;

    void OnCloseEvent()
    {
        var states = _states!;
        var wasAuthorized = IsAuthorized;
        IsAuthorized = false;
        _canReconnect = !states.OnBye;
        if (!states.OnBye && !states.OnPause)
        {
            if (wasAuthorized)
                states.LostAt = Stopwatch.GetTimestamp();
            if (IsTakingUp)
            {
                if (wasAuthorized)
                    Listener.OnReconnectStart();
                states.NextRetry = wasAuthorized ? 0 : Clock.RealNow + RetrySeconds;
                return;
            }
        }
        states.LostAt = null;
        // A paused game goes on with them when it comes back.
        if (!states.OnPause || states.OnBye)
            foreach (var drained in states.RequestManager.DrainRequests())
                Listener.OnRequestDrained(drained.Request);
        Listener.OnClose(states.OnPause, states.OnBye);
    }

    protected override void OnFrame()
    {
        if (_states is not { } states)
            return;
        _core!.poll();
        if (IsTakingUp)
        {
            if (_canReconnect && Clock.RealNow >= states.NextRetry)
                Connect(states);
            return; // what waits for an answer will be sent again
        }
        if (states.LostAt is not null && State == CoreLibraryInterface.State.Closed)
            OnCloseEvent();
        while (states == _states && states.RequestManager.NextExpired() is { Request: var expired })
        {
            if (expired is Handshake)
                Fail(ConnectionError.HandshakeFailure);
            else
                Listener.OnRequestTimeout(expired);
        }
    }

    /// <summary>Says goodbye. <see cref="Init"/> must come before the next <see cref="Open"/>.</summary>
    public void Close()
    {
        if (_core is null)
            return;
        var wasTakingUp = IsTakingUp;
        _states?.OnBye = true;
        if (IsAuthorized)
            Write(new Bye());
        _isInitialized = false;
        if (!_core.close() && wasTakingUp)
            OnCloseEvent(); // the listener has not heard of the loss yet
    }

    /// <summary>Called by the program when its window goes to sleep or wakes.</summary>
    public void OnApplicationPause(bool paused)
    {
        if (_core is null || _states is not { } states)
            return;
        states.OnPause = paused;
        if (paused)
        {
            Listener.OnPreCloseForPause();
            _core.close();
        }
        else if (states is { ReconnectDuration: > 0, Token: not null } && _canReconnect && State == CoreLibraryInterface.State.Closed)
        {
            Listener.OnReconnectStart();
            Connect(states);
        }
    }

    /// <summary>Joins the rooms again that a lost session was in.</summary>
    public void RejoinLastRooms(bool restoreRoomOptions, Action<DTO.JoinRoom, IAckEntity>? ackCallback)
    {
        foreach (var (room, options) in _states?.LastJoinedRooms ?? [])
            JoinOrCreateRoom(room.Name, restoreRoomOptions ? options : null, 0, ackCallback);
    }

    protected override void OnDestroyed()
    {
        Close();
        _core?.DestoryClient();
    }
}
