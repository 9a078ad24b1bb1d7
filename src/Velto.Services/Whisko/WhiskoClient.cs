using System.Diagnostics;
using Whisko.Network;
using Whisko.Transport;

namespace Whisko;

/// <summary>The player's connection to the chat: topics that many hear, whispers to one. Everything is told on the scene's thread.</summary>
/// <remarks>Further file: Requests (what can be asked of the service).</remarks>
public sealed partial class WhiskoClient : Component
{
    public const string Version = "0.5.0";
    public const string LastWhisperIdKey = "Whisko/LastWhisperId";
    const int DefaultConnectTimeout = 3000;

    readonly Dictionary<int, Waiting> _waiting = [];
    readonly List<string> _topics = [];
    readonly List<int> _expired = [];
    TcpConnection? _connection;
    long _pingedAt;
    int _lastId;

    /// <summary>A request without an answer so far.</summary>
    sealed record Waiting(IBase Request, Action<IBase?> Callback, TimeSpan Patience)
    {
        public readonly long Since = Stopwatch.GetTimestamp();
    }

    public Config Config { get; } = new();
    public ConnectionStatus Status => _connection?.Status ?? ConnectionStatus.Disconnected;

    public event Action? OnOpen;
    public event Action? OnClose;
    public event Action<Exception>? OnError;
    public event Action? OnAuthorized;
    public event Action<Publish>? OnPublish;
    public event Action<Whisper>? OnWhisper;
    public event Action<Notify>? OnNotify;
    public event Action<Unnotify>? OnUnnotify;

    public bool IsAuthorized { get; private set; }
    public bool IsListening { get; private set; }
    public bool IsDisconnecting { get; private set; }
    public string ChannelId { get; private set; } = "";

    /// <summary>The user as the service knows him; empty without a connection.</summary>
    public string UserId { get; private set; } = "";

    /// <summary>The newest whisper that has arrived, also in earlier runs; the service sends what came after it.</summary>
    public long LastWhisperId { get; private set; }

    /// <summary>What the user hears on this connection.</summary>
    public IReadOnlyList<string> SubscribedTopics => _topics;

    /// <summary>Seconds between tests of the connection; 0 is never.</summary>
    public float PingInterval { get; set; }

    public static WhiskoClient Instantiate(Func<Routine<string?>> onAuthToken, float timeout = Config.DefaultTimeout)
    {
        var client = new SceneObject("WhiskoClient").Add<WhiskoClient>();
        (client.Config.OnAuthToken, client.Config.Timeout) = (onAuthToken, timeout);
        return client;
    }

    bool IsAnswerOnItsWay => _connection is { Events.IsEmpty: true } && (Status == ConnectionStatus.Connecting || _waiting.Count > 0);

    protected override void OnWake()
    {
        LastWhisperId = Preferences.Get(LastWhisperIdKey, 0L);
        Engine.Current.ExpectAnswerWhile(() => IsAnswerOnItsWay).EndWith(this);
    }

    /// <summary>Does nothing while there is a connection. The outcome comes as <see cref="OnAuthorized"/> or <see cref="OnError"/>.</summary>
    /// <param name="connectTimeout">Milliseconds; 0 or less waits for ever.</param>
    public void Open(string host, int port, int connectTimeout = DefaultConnectTimeout, bool useSsl = false)
    {
        if (Status != ConnectionStatus.Disconnected)
            return;
        Deliver(); // what the last one has left to say
        _connection = new(host, port, connectTimeout, useSsl, X509Manager.Certificate);
    }

    /// <summary>Takes leave of the service, which then ends the connection.</summary>
    public void Close()
    {
        if (Status == ConnectionStatus.Disconnected)
            return;
        if (IsAuthorized)
        {
            _connection!.Send(new Disconnect { Id = NextId() });
            (IsDisconnecting, IsAuthorized) = (true, false);
        }
        _connection!.Close();
    }

    /// <summary>Called by the program when its window goes to sleep or the game ends.</summary>
    public void OnApplicationPause(bool paused)
    {
        if (paused)
            Close();
    }

    protected override void OnDestroyed() => Close();

    void Deliver()
    {
        var connection = _connection;
        while (connection == _connection && connection is not null && connection.Events.TryDequeue(out var next))
        {
            if (next.Message is { } message)
                Dispatch(message);
            else if (next.Error is { } error)
                OnError?.Invoke(error);
            else if (next.IsOpen)
            {
                OnOpen?.Invoke();
                Run(Authorize());
            }
            else
                Closed(next.IsSilent);
        }
    }

    protected override void OnFrame()
    {
        Deliver();
        foreach (var (id, waiting) in _waiting)
            if (Stopwatch.GetElapsedTime(waiting.Since) > waiting.Patience)
                _expired.Add(id);
        foreach (var id in _expired)
            if (_waiting.Remove(id, out var waiting))
                waiting.Callback(null);
        _expired.Clear();
        if (IsAuthorized && PingInterval > 0 && Stopwatch.GetElapsedTime(_pingedAt).TotalSeconds >= PingInterval)
            Ping();
    }

    async Routine Authorize()
    {
        var connection = _connection;
        var token = Config.OnAuthToken is { } get ? await get() : null;
        if (connection != _connection || Status != ConnectionStatus.Connected)
            return;
        Ask<ConnectAck>(
            new Connect { IdentityToken = token ?? "" },
            0,
            ack =>
            {
                if (ack is { ReturnCode: ConnectAck.Types.ReturnCode.Success })
                {
                    (IsAuthorized, ChannelId, UserId, _pingedAt) = (true, ack.ChannelId, ack.UserId, 0);
                    OnAuthorized?.Invoke();
                    return;
                }
                Close();
                OnError?.Invoke(ack is null ? ClientException.HandshakeTimeout() : ClientException.AuthorizationFail(ack.ReturnCode));
            }
        );
    }

    void Dispatch(IBase message)
    {
        switch (message)
        {
            case Publish publish:
                publish.SetIsSelf(UserId);
                OnPublish?.Invoke(publish);
                break;
            case Whisper whisper:
                whisper.SetIsSelf(UserId);
                // An old one that comes late must not make the service send newer ones again.
                if (whisper.MessageId > LastWhisperId)
                    SaveLastWhisperId(whisper.MessageId);
                OnWhisper?.Invoke(whisper);
                break;
            case Notify notify:
                OnNotify?.Invoke(notify);
                break;
            case Unnotify unnotify:
                OnUnnotify?.Invoke(unnotify);
                break;
            default:
                if (_waiting.Remove(message.Id, out var waiting))
                    waiting.Callback(message);
                break;
        }
    }

    void Closed(bool isSilent)
    {
        _connection = null;
        if (!isSilent)
            OnClose?.Invoke();
        if (IsAuthorized && !IsDisconnecting)
            OnError?.Invoke(ClientException.UnexpectedClose());
        (IsAuthorized, IsListening, IsDisconnecting, ChannelId, UserId) = (false, false, false, "", "");
        _topics.Clear();
        Waiting[] left = [.. _waiting.Values];
        _waiting.Clear();
        foreach (var waiting in left)
            waiting.Callback(null);
    }

    public void SaveLastWhisperId(long id)
    {
        LastWhisperId = id;
        Preferences.Set(LastWhisperIdKey, id);
    }

    public void ResetLastWhisperId() => SaveLastWhisperId(0);
}
