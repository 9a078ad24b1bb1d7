using System.Diagnostics;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Pallo.Entity;

namespace Pallo;

/// <summary>The connection to the room service with its session, its rooms and the requests on their way. A lost connection is taken up again while the service still holds the session.</summary>
/// <remarks>How records look on the wire is left to a heir. Further files: Requests (what can be asked), Frames (what the service says).</remarks>
public abstract partial class ClientBase : Component
{
    public const string Version = "0.10.9";
    const string CaFileName = "ca-bundle.crt";
    const int InitialDefaultTimeout = 10_000;
    const float RetrySeconds = 0.25f;

    CoreLibraryInterface? _core;
    States? _states;
    UserSession? _userSession;
    X509Certificate2Collection? _authorities;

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
        public byte[]? Token;
        public uint LastSeq,
            LastReqId = uint.MaxValue;
        public long? LostAt;
        public double NextRetry;
        public RequestManager RequestManager = new();
        public RoomManager RoomManager = new();
        public Dictionary<Room, RoomOptions>? LastJoinedRooms;
    }

    IPalloBasicListener? _basicListener;
    IPalloTextListener? _textListener;
    IPalloBinaryListener? _binaryListener;

    public string? appId { get; set; }
    public string? authToken { get; set; }

    /// <summary>Asked before each connection, if there is one.</summary>
    public AuthTokenGetter? authTokenGetter { get; set; }

    /// <summary>Of requests that name none, in milliseconds.</summary>
    public int DefaultTimeout { get; set; } = InitialDefaultTimeout;
    public bool IsInitilized { get; private set; }

    /// <summary>The connection was lost, not given up.</summary>
    public bool CanReconnect { get; set; }

    /// <summary>The service has accepted the present connection.</summary>
    public bool IsAuthorized { get; private set; }
    public CoreLibraryInterface.State State => _core?.getConnectionState() ?? CoreLibraryInterface.State.Closed;

    /// <summary>Why the last connection ended, as the websocket says it; -1 before.</summary>
    public int LastReason => _core?.getLastReason() ?? -1;
    public bool isInterfaceOk => _core is not null;
    public IReadOnlyUserSession? UserSession => _userSession;

    /// <summary>Milliseconds for which the service holds a lost session.</summary>
    public int ReconnectDuration => _states?.ReconnectDuration ?? 0;

    public IEnumerable<IReadOnlyRoom> GetAllJoinedRooms() => _states?.RoomManager.GetAllRooms() ?? [];

    /// <summary>The one that was joined last.</summary>
    public IReadOnlyRoom? GetRoomByName(string? name) => Find(name);

    Room? Find(string? name) => _states?.RoomManager.GetLatestRoomByName(name);

    public IReadOnlyRoomOptions? GetRoomOptions(IReadOnlyRoom room) => _states?.RoomManager.GetRoomOptions(room);

    public IReadOnlyRoomOptions? GetRoomOptions(string name) => _states?.RoomManager.GetRoomOptions(name);

    public IEnumerable<IReadOnlyUserSession>? GetUserSessions(IReadOnlyRoom room) => _states?.RoomManager.GetUserSessions(room);

    public IEnumerable<IReadOnlyUserSession>? GetUserSessions(string name) => _states?.RoomManager.GetUserSessions(name);

    bool IsAnswerOnItsWay =>
        _core is { HasNews: false }
        && (
            State == CoreLibraryInterface.State.Connecting || State == CoreLibraryInterface.State.Open && _states!.RequestManager.HasPending
        );

    protected override void OnWake() => Engine.Current.ExpectAnswerWhile(() => IsAnswerOnItsWay).EndWith(this);

    public void Init(string? appId, string? authToken, IPalloAllListener listener) =>
        Init(appId, authToken, null, listener, listener, listener);

    public void Init(string? appId, string? authToken, IPalloTextListener listener) =>
        Init(appId, authToken, null, listener, listener, null);

    public void Init(string? appId, string? authToken, IPalloBinaryListener listener) =>
        Init(appId, authToken, null, listener, null, listener);

    public void Init(string? appId, AuthTokenGetter authTokenGetter, IPalloAllListener listener) =>
        Init(appId, null, authTokenGetter, listener, listener, listener);

    public void Init(string? appId, AuthTokenGetter authTokenGetter, IPalloTextListener listener) =>
        Init(appId, null, authTokenGetter, listener, listener, null);

    public void Init(string? appId, AuthTokenGetter authTokenGetter, IPalloBinaryListener listener) =>
        Init(appId, null, authTokenGetter, listener, null, listener);

    void Init(
        string? appId,
        string? authToken,
        AuthTokenGetter? authTokenGetter,
        IPalloBasicListener basic,
        IPalloTextListener? text,
        IPalloBinaryListener? binary
    )
    {
        _basicListener = basic;
        _textListener = text;
        _binaryListener = binary;
        this.appId = appId;
        this.authToken = authToken;
        this.authTokenGetter = authTokenGetter;
        _core ??= new(OnOpen, OnCloseEvent, OnMessage, OnError);
        IsInitilized = true;
    }

    public void setListener(IPalloAllListener listener)
    {
        _basicListener = listener;
        _textListener = listener;
        _binaryListener = listener;
    }

    public void setListener(IPalloTextListener listener)
    {
        _basicListener = listener;
        _textListener = listener;
        _binaryListener = null;
    }

    public void setListener(IPalloBinaryListener listener)
    {
        _basicListener = listener;
        _textListener = null;
        _binaryListener = listener;
    }

    public void Open(string address, int port, string endPoint, int reconnectDuration, bool useSsl)
    {
        if (State == CoreLibraryInterface.State.Open)
            Log.Error("[Pallo] Cannot open double connection!");
        else if (!IsInitilized)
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
        CanReconnect = false;
        IsAuthorized = false;
        if (authTokenGetter is { } get)
            Run(Connect(states, get));
        else
            OpenCore(states);
    }

    async Routine Connect(States states, AuthTokenGetter get)
    {
        await get(token => authToken = token);
        if (states == _states && !states.OnBye && !CanReconnect) // else it was given up meanwhile
            OpenCore(states);
    }

    void OpenCore(States states) =>
        _core!.open(states.Address, states.Port, states.Path, states.Ssl, states.Ssl ? _authorities ??= ReadAuthorities() : []);

    // A service whose certificate is no public one: its authorities are packaged with the program.
    static X509Certificate2Collection ReadAuthorities()
    {
        var authorities = new X509Certificate2Collection();
        var path = Path.ChangeExtension(CaFileName, null);
        try
        {
            if (Packaged.Has(path) && Packaged.Load<TextAsset>(path) is { } bundle)
                authorities.ImportFromPem(bundle.Text);
        }
        catch (CryptographicException fault)
        {
            Log.Warn($"'{CaFileName}' holds no certificates: {fault.Message}"); // the service may have a public one
        }
        return authorities;
    }

    void OnOpen()
    {
        var states = _states!;
        states.OpenCount++;
        SendWithEncode(
            new Handshake(appId, authToken, _userSession, states.Token, states.LastSeq, states.ReconnectDuration),
            0,
            callback: null
        );
    }

    void OnHandshake(Handshake request, HandshakeAck ack)
    {
        var states = _states!;
        if (ack.error is not null || ack.session is null)
        {
            Fail(
                ack.error?.code == ErrorCode.HistoryNotFound ? ConnectionError.HandshakeHistoryFailure
                : request.reconnect is not null ? ConnectionError.HandshakeReconnectFailure
                : ConnectionError.HandshakeFailure
            );
            return;
        }
        IsAuthorized = true;
        states.LostAt = null;
        var isSameSession = ack.session.Equals(_userSession);
        _userSession = ack.session;
        if (!string.IsNullOrEmpty(ack.hostname))
            states.Address = ack.hostname;
        states.Token = ack.reconnect?.token;
        states.ReconnectDuration = ack.options?.reconnectDuration ?? 0;
        if (isSameSession)
        {
            // The service sends what we missed, answers included, and skips what it has seen; so nothing is lost or done twice.
            foreach (var pending in states.RequestManager.TakeUp())
                SendWithEncodeImpl(pending);
        }
        else
        {
            states.LastJoinedRooms = states.RoomManager.GetAllRoomsWithOptions();
            states.RoomManager = new();
            DrainRequests(states); // the new session knows nothing of them
        }
        _basicListener!.OnOpen(states.OpenCount == 1, isSameSession);
    }

    void Fail(ConnectionError error)
    {
        _basicListener!.OnConnectionError(error);
        Close();
    }

    void OnError(ConnectionError error)
    {
        if (!IsTakingUp)
            _basicListener!.OnConnectionError(error); // taking up the connection may need several attempts
    }

    bool IsTakingUp =>
        _states is { LostAt: { } lost, OnBye: false } states && Stopwatch.GetElapsedTime(lost).TotalMilliseconds < states.ReconnectDuration;

    void OnCloseEvent()
    {
        var states = _states!;
        var wasAuthorized = IsAuthorized;
        IsAuthorized = false;
        CanReconnect = !states.OnBye;
        if (!states.OnBye && !states.OnPause)
        {
            if (wasAuthorized)
                states.LostAt = Stopwatch.GetTimestamp();
            if (IsTakingUp)
            {
                if (wasAuthorized)
                    _basicListener!.OnReconnectStart();
                states.NextRetry = wasAuthorized ? 0 : Clock.RealNow + RetrySeconds;
                return;
            }
        }
        states.LostAt = null;
        // A paused game goes on with them when it comes back.
        if (!states.OnPause || states.OnBye)
            DrainRequests(states);
        _basicListener!.OnClose(states.OnPause, states.OnBye);
    }

    void DrainRequests(States states)
    {
        foreach (var drained in states.RequestManager.DrainRequests())
            _basicListener!.OnRequestDrained(drained.Request);
    }

    protected override void OnFrame()
    {
        if (_states is not { } states)
            return;
        _core!.poll();
        if (IsTakingUp)
        {
            if (CanReconnect && Clock.RealNow >= states.NextRetry)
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
                _basicListener!.OnRequestTimeout(expired);
        }
    }

    /// <summary>Says goodbye. Init must come before the next <see cref="Open"/>. False when there was never anything to close.</summary>
    public bool Close()
    {
        if (_core is null)
            return false;
        var wasTakingUp = IsTakingUp;
        _states?.OnBye = true;
        if (IsAuthorized)
            SendWithEncode(new Bye(), 0, callback: null, managed: false);
        IsInitilized = false;
        if (!_core.close() && wasTakingUp)
            OnCloseEvent(); // the listener has not heard of the loss yet
        return true;
    }

    /// <summary>Takes a lost connection up again. False when there is none, or nothing to take up.</summary>
    public bool Reconnect()
    {
        if (
            !CanReconnect
            || State != CoreLibraryInterface.State.Closed
            || _userSession is null
            || _states is not { Token: not null } states
        )
            return false;
        Connect(states);
        _basicListener!.OnReconnectStart();
        return true;
    }

    /// <summary>Called by the program when its window goes to sleep or wakes.</summary>
    public void OnApplicationPause(bool paused)
    {
        if (_core is null || _states is not { } states)
            return;
        states.OnPause = paused;
        if (paused)
        {
            _basicListener!.OnPreCloseForPause();
            _core.close();
        }
        else if (states.ReconnectDuration > 0 && Reconnect())
            states.LostAt = Stopwatch.GetTimestamp(); // no frame has turned meanwhile, so nothing has waited too long
    }

    /// <summary>Joins the rooms again that a lost session was in.</summary>
    public void RejoinLastRooms(bool restoreRoomOptions, Action<DTO.JoinRoom, IAckEntity>? ackCallback)
    {
        foreach (var (room, options) in _states?.LastJoinedRooms ?? [])
            JoinOrCreateRoom(room.name, restoreRoomOptions ? options : null, 0, ackCallback);
    }

    protected override void OnDestroyed()
    {
        Close();
        _core?.DestoryClient();
    }
}
