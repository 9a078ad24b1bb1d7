using Whisko.Network;
using Whisko.Transport;

namespace Whisko;

// Each request ends in one callback: with the answer, or with none when it did not come in time or the connection was lost.
// Time-outs are in seconds; 0 or less takes the one of the settings.
public partial class WhiskoSimpleClient
{
    public void Send(IBase message) => Send(new Packet(message));

    void SendWithCallback<TAck>(IBase request, float timeout, Action<TAck?> callback)
        where TAck : class, IBase
    {
        _waiting[request.Id] = new(
            typeof(TAck),
            answer => callback((TAck?)answer),
            TimeSpan.FromSeconds(timeout > 0 ? timeout : Config.Timeout)
        );
        Send(request);
    }

    // Numbers go round: a late answer may meet another request of its number.
    void Answer(int id, IBase? answer)
    {
        if (!_waiting.TryGetValue(id, out var waiting) || answer is not null && !waiting.Answer.IsInstanceOfType(answer))
            return;
        _waiting.Remove(id);
        IdPool.Return(id);
        waiting.Callback(answer);
    }

    /// <param name="history">How many messages of the past to hear first.</param>
    public void Subscribe(string topic, int history = 0, Action<Subscribe, SubscribeAck?>? callback = null, float timeout = 0) =>
        Subscribe([topic], history, callback, timeout);

    public void Subscribe(
        IEnumerable<string> topics,
        int history = 0,
        Action<Subscribe, SubscribeAck?>? callback = null,
        float timeout = 0
    ) => Subscribe(Transport.Subscribe.Request.CreateWithTopics(topics, history), callback, timeout);

    public virtual void Subscribe(
        IEnumerable<Subscribe.Request> requests,
        Action<Subscribe, SubscribeAck?>? callback = null,
        float timeout = 0
    )
    {
        var request = new Subscribe(IdPool.Borrow(), requests);
        SendWithCallback<SubscribeAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    public void Unsubscribe(string topic, Action<Unsubscribe, UnsubscribeAck?>? callback = null, float timeout = 0) =>
        Unsubscribe([topic], callback, timeout);

    public virtual void Unsubscribe(IEnumerable<string> topics, Action<Unsubscribe, UnsubscribeAck?>? callback = null, float timeout = 0)
    {
        var request = new Unsubscribe(IdPool.Borrow(), topics);
        SendWithCallback<UnsubscribeAck>(request, timeout, ack => callback?.Invoke(request, ack));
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
        var request = new Publish(IdPool.Borrow(), topic, type, userInput, data, retain);
        SendWithCallback<PublishAck>(request, timeout, ack => callback?.Invoke(request, ack));
        request.Sender = UserId;
        request.IsSelf = true;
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
    public virtual void Whisper(
        string to,
        int type,
        string? userInput,
        byte[]? data,
        Action<Whisper, WhisperAck?>? callback = null,
        float timeout = 0
    )
    {
        var request = new Whisper(IdPool.Borrow(), to, type, userInput, data);
        SendWithCallback<WhisperAck>(request, timeout, ack => callback?.Invoke(request, ack));
        request.Sender = UserId;
        request.IsSelf = true;
    }

    public void Whisper(string to, int type, string userInput, Action<Whisper, WhisperAck?>? callback = null, float timeout = 0) =>
        Whisper(to, type, userInput, null, callback, timeout);

    public void Whisper(string to, int type, byte[] data, Action<Whisper, WhisperAck?>? callback = null, float timeout = 0) =>
        Whisper(to, type, null, data, callback, timeout);

    /// <summary>Asks for whispers, those missed since <see cref="LastWhisperId"/> first.</summary>
    public virtual void Listen(Action<Listen, ListenAck?>? callback = null, float timeout = 0) => Listen(LastWhisperId, callback, timeout);

    public virtual void Listen(long lastMessageId, Action<Listen, ListenAck?>? callback = null, float timeout = 0)
    {
        var request = new Listen(IdPool.Borrow(), lastMessageId);
        SendWithCallback<ListenAck>(
            request,
            timeout,
            ack =>
            {
                // Also when the answer to an earlier request came too late.
                IsListening |= ack?.ReturnCode is ListenAck.Types.ReturnCode.Success or ListenAck.Types.ReturnCode.FailureAlreadyListened;
                callback?.Invoke(request, ack);
            }
        );
    }

    public virtual void Unlisten(Action<Unlisten, UnlistenAck?>? callback = null, float timeout = 0)
    {
        var request = new Unlisten(IdPool.Borrow());
        SendWithCallback<UnlistenAck>(
            request,
            timeout,
            ack =>
            {
                IsListening &=
                    ack?.ReturnCode is not (UnlistenAck.Types.ReturnCode.Success or UnlistenAck.Types.ReturnCode.FailureNotListened);
                callback?.Invoke(request, ack);
            }
        );
    }

    public virtual void History(
        string topic,
        long startMessageId,
        int limit,
        Action<History, HistoryAck?>? callback = null,
        float timeout = 0
    )
    {
        var request = new History(IdPool.Borrow(), topic, startMessageId, limit);
        SendWithCallback<HistoryAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    /// <param name="state">Means what the game wants it to mean.</param>
    public void Notify(int state, Action<Notify, NotifyAck?>? callback = null, float timeout = 0)
    {
        var request = new Notify(IdPool.Borrow(), state);
        SendWithCallback<NotifyAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    /// <summary>Asks for the states of a user.</summary>
    public void Observe(string userId, Action<Observe, ObserveAck?>? callback = null, float timeout = 0) =>
        Observe([userId], callback, timeout);

    public void Observe(IEnumerable<string> userIds, Action<Observe, ObserveAck?>? callback = null, float timeout = 0)
    {
        var request = new Observe(IdPool.Borrow(), userIds);
        SendWithCallback<ObserveAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    public void Unobserve(string userId, Action<Unobserve, UnobserveAck?>? callback = null, float timeout = 0) =>
        Unobserve([userId], callback, timeout);

    public void Unobserve(IEnumerable<string> userIds, Action<Unobserve, UnobserveAck?>? callback = null, float timeout = 0)
    {
        var request = new Unobserve(IdPool.Borrow(), userIds);
        SendWithCallback<UnobserveAck>(request, timeout, ack => callback?.Invoke(request, ack));
    }

    /// <summary>Tests the connection and gives it up when the answer does not come.</summary>
    public void Ping() =>
        SendWithCallback<Pong>(
            new Ping(IdPool.Borrow()),
            0,
            pong =>
            {
                if (pong is not null || IsDisconnecting || Status == ConnectionStatus.Disconnected)
                    return;
                Close();
                RaiseException(ClientException.PingTimeout());
            }
        );
}
