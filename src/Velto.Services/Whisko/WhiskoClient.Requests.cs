using Google.Protobuf;
using Whisko.Network;
using Whisko.Transport;

namespace Whisko;

// Each request ends in one callback: with the answer, or with none when it did not come in time or the connection was lost.
// Time-outs are in seconds; 0 or less takes the one of the settings.
public sealed partial class WhiskoClient
{
    int NextId() => _lastId = _lastId == int.MaxValue ? 1 : _lastId + 1;

    void Ask<TAck>(IBase request, float timeout, Action<TAck?> callback)
        where TAck : class, IBase
    {
        request.Id = NextId();
        _waiting[request.Id] = new(
            request,
            answer => callback(answer as TAck),
            TimeSpan.FromSeconds(timeout > 0 ? timeout : Config.Timeout)
        );
        _connection?.Send(request);
    }

    /// <param name="history">How many messages of the past to hear first.</param>
    public void Subscribe(string topic, int history = 0, Action<Subscribe, SubscribeAck?>? callback = null, float timeout = 0) =>
        Subscribe([topic], history, callback, timeout);

    public void Subscribe(IEnumerable<string> topics, int history = 0, Action<Subscribe, SubscribeAck?>? callback = null, float timeout = 0)
    {
        var request = new Subscribe
        {
            Items = { topics.Select(topic => new Subscribe.Types.Item { Topic = topic, MessagesFromHistory = history }) },
        };
        Ask<SubscribeAck>(
            request,
            timeout,
            ack =>
            {
                for (var i = 0; i < ack?.ReturnCodes.Count && i < request.Items.Count; i++)
                    if (
                        ack.ReturnCodes[i]
                            is SubscribeAck.Types.ReturnCode.Success
                                or SubscribeAck.Types.ReturnCode.FailureAlreadySubscribed
                        && !_topics.Contains(request.Items[i].Topic)
                    )
                        _topics.Add(request.Items[i].Topic);
                callback?.Invoke(request, ack);
            }
        );
    }

    public void Unsubscribe(string topic, Action<Unsubscribe, UnsubscribeAck?>? callback = null, float timeout = 0) =>
        Unsubscribe([topic], callback, timeout);

    public void Unsubscribe(IEnumerable<string> topics, Action<Unsubscribe, UnsubscribeAck?>? callback = null, float timeout = 0)
    {
        var request = new Unsubscribe { Topics = { topics } };
        Ask<UnsubscribeAck>(
            request,
            timeout,
            ack =>
            {
                for (var i = 0; i < ack?.ReturnCodes.Count && i < request.Topics.Count; i++)
                    if (
                        ack.ReturnCodes[i]
                        is UnsubscribeAck.Types.ReturnCode.Success
                            or UnsubscribeAck.Types.ReturnCode.FailureNotSubscribed
                    )
                        _topics.Remove(request.Topics[i]);
                callback?.Invoke(request, ack);
            }
        );
    }

    /// <returns>The topics that are being left; without any, nothing is asked and the callback not called.</returns>
    public string[] UnsubscribeAll(Action<Unsubscribe, UnsubscribeAck?>? callback = null)
    {
        string[] all = [.. _topics];
        if (all.Length > 0)
            Unsubscribe(all, callback);
        return all;
    }

    /// <param name="type">What the message is to the game.</param>
    public void Publish(
        string topic,
        int type,
        string? userInput,
        byte[]? data,
        bool retain,
        Action<Publish, PublishAck?>? callback = null,
        float timeout = 0
    )
    {
        var request = new Publish
        {
            Topic = topic,
            Type = type,
            UserInput = userInput ?? "",
            Data = ByteString.CopyFrom(data ?? []),
            Retain = retain,
        };
        Ask<PublishAck>(request, timeout, ack => callback?.Invoke(request, ack));
        (request.Sender, request.IsSelf) = (UserId, true);
    }

    public void Publish(
        string topic,
        int type,
        string userInput,
        bool retain,
        Action<Publish, PublishAck?>? callback = null,
        float timeout = 0
    ) => Publish(topic, type, userInput, null, retain, callback, timeout);

    public void Publish(
        string topic,
        int type,
        byte[] data,
        bool retain,
        Action<Publish, PublishAck?>? callback = null,
        float timeout = 0
    ) => Publish(topic, type, null, data, retain, callback, timeout);

    /// <summary>Only the addressee hears it; the request in the callback is the sender's own copy.</summary>
    public void Whisper(
        string to,
        int type,
        string? userInput,
        byte[]? data,
        Action<Whisper, WhisperAck?>? callback = null,
        float timeout = 0
    )
    {
        var request = new Whisper
        {
            To = to,
            Type = type,
            UserInput = userInput ?? "",
            Data = ByteString.CopyFrom(data ?? []),
        };
        Ask<WhisperAck>(request, timeout, ack => callback?.Invoke(request, ack));
        (request.Sender, request.IsSelf) = (UserId, true);
    }

    public void Whisper(string to, int type, string userInput, Action<Whisper, WhisperAck?>? callback = null, float timeout = 0) =>
        Whisper(to, type, userInput, null, callback, timeout);

    public void Whisper(string to, int type, byte[] data, Action<Whisper, WhisperAck?>? callback = null, float timeout = 0) =>
        Whisper(to, type, null, data, callback, timeout);

    /// <summary>Asks for whispers, those missed since <see cref="LastWhisperId"/> first.</summary>
    public void Listen(Action<Listen, ListenAck?>? callback = null, float timeout = 0) => Listen(LastWhisperId, callback, timeout);

    public void Listen(long lastMessageId, Action<Listen, ListenAck?>? callback = null, float timeout = 0)
    {
        var request = new Listen { LastMessageId = lastMessageId };
        Ask<ListenAck>(
            request,
            timeout,
            ack =>
            {
                if (ack?.ReturnCode.IsSuccess() ?? false)
                    IsListening = true;
                callback?.Invoke(request, ack);
            }
        );
    }

    public void Unlisten(Action<Unlisten, UnlistenAck?>? callback = null, float timeout = 0)
    {
        var request = new Unlisten();
        Ask<UnlistenAck>(
            request,
            timeout,
            ack =>
            {
                if (ack?.ReturnCode.IsSuccess() ?? false)
                    IsListening = false;
                callback?.Invoke(request, ack);
            }
        );
    }

    public void History(string topic, long startMessageId, int limit, Action<History, HistoryAck?>? callback = null, float timeout = 0)
    {
        var request = new History
        {
            Topic = topic,
            StartMessageId = startMessageId,
            Limit = limit,
        };
        Ask<HistoryAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    public void Notify(int state, Action<Notify, NotifyAck?>? callback = null, float timeout = 0)
    {
        var request = new Notify { State = state };
        Ask<NotifyAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    public void Observe(IEnumerable<string> userIds, Action<Observe, ObserveAck?>? callback = null, float timeout = 0)
    {
        var request = new Observe { Items = { userIds.Select(id => new Observe.Types.Item { UserId = id }) } };
        Ask<ObserveAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    public void Unobserve(IEnumerable<string> userIds, Action<Unobserve, UnobserveAck?>? callback = null, float timeout = 0)
    {
        var request = new Unobserve { Users = { userIds } };
        Ask<UnobserveAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    /// <summary>Tests the connection and gives it up when the answer does not come.</summary>
    public void Ping()
    {
        _pingedAt = System.Diagnostics.Stopwatch.GetTimestamp();
        Ask<Pong>(
            new Ping(),
            0,
            pong =>
            {
                if (pong is not null || IsDisconnecting || Status == ConnectionStatus.Disconnected)
                    return;
                Close();
                OnError?.Invoke(ClientException.PingTimeout());
            }
        );
    }
}
