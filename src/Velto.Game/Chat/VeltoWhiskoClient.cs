using Whisko;
using Whisko.Network;
using Whisko.Transport;

namespace Velto;

/// <summary>The game's side of the chat connection: what is asked of the service becomes a request that a routine can wait for.</summary>
public sealed class VeltoWhiskoClient : Component
{
    public const int OPEN_CONNECT_TIMEOUT = 3000;
    public const float PING_INTERVAL = 10;
    const int ALREADY_SO = 32;

    WhiskoClient _client = null!;
    Action<Exception?>? _openComplete;
    string _url = "";
    int _port;
    Func<Routine<string?>>? _getAuthToken;

    /// <summary>The connection has ended, but not while it was being opened.</summary>
    public event Action? OnClose;
    public event Action<Publish>? OnPublish;

    /// <summary>Also for the player's own, as soon as the service has taken it.</summary>
    public event Action<Whisper>? OnWhisper;

    public bool IsAuthorized => _client.IsAuthorized;
    public bool CanPublishMessage => IsAuthorized;
    public bool CanPublisWhisperMessage => IsAuthorized;
    internal bool IsClosed => _client.Status == ConnectionStatus.Disconnected;

    protected override void OnWake()
    {
        _client = Object.GetOrAdd<WhiskoClient>();
        _client.OnPublish += message => OnPublish?.Invoke(message);
        _client.OnWhisper += whisper => OnWhisper?.Invoke(whisper);
        _client.OnAuthorized += () => CompleteOpen(null);
        _client.OnError += OnErrorHandler;
        _client.OnClose += OnCloseHandler;
    }

    protected override void OnDisabled() => _client.Close();

    public void Init(string url, int port, Func<Routine<string?>> getAuthToken)
    {
        _url = url;
        _port = port;
        _getAuthToken = getAuthToken;
    }

    /// <param name="onComplete">Hears what has ended the attempt, or null.</param>
    public void Open(Action<Exception?> onComplete)
    {
        if (IsAuthorized)
        {
            Log.Warn("[VeltoWhiskoClient]Already open. processing will Skips.");
            onComplete?.Invoke(null);
            return;
        }
        _openComplete = onComplete;
        _client.Config.OnAuthToken = _getAuthToken;
        _client.PingInterval = PING_INTERVAL;
        _client.Open(_url, _port, OPEN_CONNECT_TIMEOUT, useSsl: true);
    }

    void CompleteOpen(Exception? error)
    {
        var complete = _openComplete;
        _openComplete = null;
        complete?.Invoke(error);
    }

    void OnErrorHandler(Exception error)
    {
        if (IsAuthorized)
            return; // the end of the connection tells
        if (!error.Message.Contains("timeout", StringComparison.OrdinalIgnoreCase))
            Log.Warn("[VeltoWhiskoClinet:Open]" + error.Message);
        CompleteOpen(error);
    }

    void OnCloseHandler()
    {
        if (_openComplete is not null)
            CompleteOpen(new IOException("whisko close"));
        else
            OnClose?.Invoke();
    }

    // ---- what can be asked

    public bool IsSubscribedTopic(string? targetTopic) =>
        !string.IsNullOrEmpty(targetTopic) && _client.SubscribedTopics.Contains(targetTopic);

    /// <summary>As it is now, without a copy.</summary>
    internal IReadOnlyList<string> Heard => _client.SubscribedTopics;
    internal bool IsListening => _client.IsListening;

    public string[] SubscribedTopics() => [.. _client.SubscribedTopics];

    public ISubscribeTopicRequest SubscribeTopic(string topic, int history)
    {
        var request = new SubscribeTopicRequest { Topic = topic, History = history };
        Start(
            request,
            $"[VeltoWhiskoClinet:SubscribeTopic]topic:{topic}",
            () => IsSubscribedTopic(topic),
            done => _client.Subscribe(topic, history, (_, ack) => done(ack, ack?.ReturnCodes is [var code, ..] ? code : null)),
            alreadySo: "RetuenCode:FAILURE_ALREADY_SUBSCRIBED is success"
        );
        return request;
    }

    public IUnsubscribeTopicRequest UnsubscribeTopic(string topic)
    {
        var request = new UnsubscribeTopicRequest { Topic = topic };
        Start(
            request,
            $"[VeltoWhiskoClinet:UnsubscribeTopic]topic:{topic}",
            () => !IsSubscribedTopic(topic),
            done => _client.Unsubscribe(topic, (_, ack) => done(ack, ack?.ReturnCodes is [var code, ..] ? code : null)),
            alreadySo: "ReturnCode:FAILURE_NOT_SUBSCRIBED is success"
        );
        return request;
    }

    public IListenWhisperRequest ListenWhisper()
    {
        var request = new ListenWhisperRequest();
        Start(
            request,
            "[VeltoWhiskoClinet:ListenWhisper]",
            () => _client.IsListening,
            done => _client.Listen((_, ack) => done(ack, ack?.ReturnCode)),
            alreadySo: "ReturnCode:FAILURE_ALREADY_LISTENED is success"
        );
        return request;
    }

    public IUnlistenWhisperRequest UnlistenWhisper()
    {
        var request = new UnlistenWhisperRequest();
        Start(
            request,
            "[VeltoWhiskoClinet:UnlistenWhisper]",
            () => !_client.IsListening,
            done => _client.Unlisten((_, ack) => done(ack, ack?.ReturnCode)),
            alreadySo: "ReturnCode:FAILURE_NOT_LISTENED is success"
        );
        return request;
    }

    public IPublishRequest Publish(string topic, int type, string message, byte[] data, bool retain, float timeout)
    {
        var request = new PublishRequest
        {
            Topic = topic,
            Type = type,
            Message = message,
            Data = data,
            Retain = retain,
            Timeout = timeout,
        };
        Start(
            request,
            "[VeltoWhiskoClinet:Publish]",
            static () => false,
            done => _client.Publish(topic, type, message, data, retain, (_, ack) => done(ack, ack?.ReturnCode), timeout)
        );
        return request;
    }

    public IWhisperRequest Whisperr(string to, int type, string message, byte[] data, float timeout)
    {
        var request = new WhisperRequest
        {
            To = to,
            Type = type,
            Message = message,
            Data = data,
            Timeout = timeout,
        };
        Start(
            request,
            "[VeltoWhiskoClinet:Whisperr]",
            static () => false,
            done =>
                _client.Whisper(
                    to,
                    type,
                    message,
                    data,
                    (whisper, ack) =>
                    {
                        if (ack is { ReturnCode: WhisperAck.Types.ReturnCode.Success })
                            OnWhisper?.Invoke(whisper); // the service tells only the addressee
                        done(ack, ack?.ReturnCode);
                    },
                    timeout
                )
        );
        return request;
    }

    public void ResetLastWhisperId() => _client.ResetLastWhisperId();

    /// <summary>From the next start on; this one goes on as it was.</summary>
    public static void ForceResetLastWhisperId() => Preferences.Set(WhiskoClient.LastWhisperIdKeyOf(OutGameChatWork.GetMyUserId()), 0L);

    void Start<TAck, TCode>(
        Request<TAck, TCode> request,
        string subject,
        Func<bool> isSo,
        Action<Action<TAck?, TCode?>> ask,
        string? alreadySo = null
    )
        where TAck : class, IBase
        where TCode : struct, Enum
    {
        request.Restart = () => Run(Execute(request, subject, isSo, ask, alreadySo));
        request.Restart();
    }

    async Routine Execute<TAck, TCode>(
        Request<TAck, TCode> request,
        string subject,
        Func<bool> isSo,
        Action<Action<TAck?, TCode?>> ask,
        string? alreadySo
    )
        where TAck : class, IBase
        where TCode : struct, Enum
    {
        request.Reset();
        if (isSo())
        {
            request.IsSuccess = request.IsDone = true;
            return;
        }
        if (!InternetReachability.IsReachable)
            request.IsNotInternetReachable = true;
        else if (!IsAuthorized)
            request.IsTimeout = true;
        else
            await Answer.To(done =>
                ask(
                    (ack, code) =>
                    {
                        request.Complete(ack, code);
                        done();
                    }
                )
            );
        if (alreadySo is not null && request.Ack is not null && Convert.ToInt32(request.ReturnCode) == ALREADY_SO)
        {
            Log.Info($"{subject} {alreadySo}");
            request.IsSuccess = true;
        }
        if (request.IsTimeout || request.IsNotInternetReachable)
            Log.Warn($"{subject} errorCode:{request.ErrorCode}");
        else if (request.IsError)
            Log.Error($"{subject} errorCode:{request.ErrorCode}");
        request.IsDone = true;
    }
}
