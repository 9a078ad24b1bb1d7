/*
 * Carries the chat over bare TLS connections that Kestrel accepts. Listen gives each connection to
 * Serve, which reads packets, has Greet check the first one and passes the later ones to Handle.
 * Whatever a client is to receive is put into its Outbox, and a separate Send task writes it out,
 * so nobody waits for a slow network while holding the lock. Clients, histories and the last
 * message id are shared by all connections and are touched only under _gate, which also makes the
 * calls to the rules come one at a time.
 */
using System.Net;
using Google.Protobuf;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Whisko.Network;
using Whisko.Transport;

namespace Velto.Server;

/// <summary>The chat: topics that many hear, whispers to one, and the last of both for those who were away.</summary>
/// <param name="folder">Where messages are kept.</param>
public sealed class ChatService(IChatRules rules, string folder, TimeProvider clock)
{
    /// <summary>
    /// Text and names are measured in UTF-16 units, data in bytes (64 &lt;&lt; 10 is 65536).
    /// ChatHistory trims to HistorySize only when it reaches twice that, so it may hold up to 199
    /// messages.
    /// </summary>
    const int HistorySize = 100,
        LargestText = 4096,
        LargestData = 64 << 10,
        LargestName = 200,
        MostTopics = 100,
        MostAtOnce = 120; // an invitation goes to each friend
    const double SpokenASecond = 2;
    static readonly TimeSpan LongestSilence = TimeSpan.FromMinutes(2); // clients ping every ten seconds

    /// <summary>
    /// Also guards the Topics and IsListening of each client. It is never held across an await.
    /// </summary>
    readonly Lock _gate = new();
    /// <summary>
    /// One entry for each greeted connection, so a player who is connected twice stands here twice
    /// and hears everything on both.
    /// </summary>
    readonly List<Client> _clients = [];
    /// <summary>
    /// Holds only messages published with Retain.
    /// </summary>
    readonly ChatHistory<Publish> _topics = new(Path.Combine(folder, "topics"), HistorySize);
    /// <summary>
    /// Filed under the addressee, not the sender.
    /// </summary>
    readonly ChatHistory<Whisper> _whispers = new(Path.Combine(folder, "whispers"), HistorySize);
    /// <summary>
    /// Kept because the port is settled only when Kestrel binds: if port 0 was asked for, the real
    /// one is read from here.
    /// </summary>
    ListenOptions? _listening;
    /// <summary>
    /// The highest id given out so far, normally milliseconds times 1000. Two messages in
    /// millisecond 1700000000000 get 1700000000000000 and 1700000000000001, so a thousand fit into
    /// one millisecond before the ids run ahead of the clock.
    /// </summary>
    long _lastMessageId;

    sealed class Client(string userId, Outbox outgoing)
    {
        public readonly string UserId = userId;
        public readonly HashSet<string> Topics = [];
        public bool IsListening;
        /// <summary>
        /// Topics and whispers draw on the same one, so changing over to the other doesn't give a
        /// client more to say.
        /// </summary>
        public readonly Breath Breath = new(MostAtOnce, SpokenASecond);

        /// <summary>
        /// Only queues the bytes. The message is serialized at once, so the same object can be
        /// handed to many clients.
        /// </summary>
        public void Send(IBase message) => outgoing.Add(new Packet(message).ToBytes());
    }

    /// <summary>Known once the server runs.</summary>
    public int Port => _listening?.IPEndPoint?.Port ?? 0;

    /// <summary>Players who are connected.</summary>
    public int Clients
    {
        get
        {
            // Counts connections, so a player with two of them counts twice.
            lock (_gate)
                return _clients.Count;
        }
    }

    public void Listen(KestrelServerOptions kestrel, IPAddress address, int port, LocalCertificate certificate) =>
        kestrel.Listen(
            address,
            port,
            listening =>
            {
                _listening = listening;
                listening.UseHttps(certificate.Certificate); // TLS alone; what it carries is no HTTP
                // The connection lasts as long as the task that Serve returns.
                listening.Run(Serve);
            }
        );

    async Task Serve(ConnectionContext connection)
    {
        var outgoing = new Outbox();
        // Reading and sending share this token. It fires when the connection closes, when the
        // outbox overflows or when the client is silent for too long.
        using var ending = CancellationTokenSource.CreateLinkedTokenSource(connection.ConnectionClosed, outgoing.Overflowed);
        var sending = Send(connection, outgoing, ending.Token);
        Client? client = null;
        try
        {
            var isOver = false;
            while (!isOver)
            {
                // Starts the time anew before each read, so any bytes that arrive keep the
                // connection alive, not just pings.
                ending.CancelAfter(LongestSilence);
                var read = await connection.Transport.Input.ReadAsync(ending.Token);
                var buffer = read.Buffer;
                // One read may bring several packets or only a part of one. TryRead moves the
                // buffer past each whole packet, and the lock is taken for each one separately, so
                // others get their turn in between.
                while (!isOver && Packet.TryRead(ref buffer, out var packet, Instantiate))
                    lock (_gate)
                    {
                        // Until Greet has returned a client, a packet counts as the greeting, and
                        // a failed greeting ends the loop.
                        if (client is not null)
                            isOver = !Handle(client, packet.body!);
                        else
                            isOver = (client = Greet(packet.body!, outgoing)) is null;
                    }
                // Whole packets are consumed and the rest is marked as examined. Without the
                // second position the next read would return at once with the same half packet.
                connection.Transport.Input.AdvanceTo(buffer.Start, buffer.End);
                // Looked at only after the packets, so what a client sent just before closing is
                // still handled.
                isOver |= read.IsCompleted;
            }
        }
        catch (Exception e)
            when (e
                    is IOException
                        or OperationCanceledException
                        or InvalidDataException
                        or InvalidProtocolBufferException
                        or ConnectionResetException
            )
        {
            connection.Abort(new ConnectionAbortedException("The client is gone or speaks nonsense.", e));
        }
        finally
        {
            // Comes before the outbox is closed, so no other connection can find this client and
            // add to a closed outbox.
            lock (_gate)
                if (client is not null)
                    _clients.Remove(client);
            outgoing.Close();
            // Gives what is still queued, such as the ConnectAck that refuses a token, time to go
            // out before the connection ends.
            await sending;
        }
    }

    // What clients say; anything else ends the connection.
    static IBase? Instantiate(MessageType type) =>
        type switch
        {
            MessageType.Connect => new Connect(),
            MessageType.Disconnect => new Disconnect(),
            MessageType.Ping => new Ping(),
            MessageType.Pong => new Pong(),
            MessageType.Publish => new Publish(),
            MessageType.Subscribe => new Subscribe(),
            MessageType.Unsubscribe => new Unsubscribe(),
            MessageType.Whisper => new Whisper(),
            MessageType.Listen => new Listen(),
            MessageType.Unlisten => new Unlisten(),
            MessageType.Notify => new Notify(),
            MessageType.Observe => new Observe(),
            MessageType.Unobserve => new Unobserve(),
            MessageType.History => new History(),
            _ => null,
        };

    static async Task Send(ConnectionContext connection, Outbox packets, CancellationToken end)
    {
        try
        {
            await foreach (var packet in packets.TakeAll(end))
                await connection.Transport.Output.WriteAsync(packet, end);
            await connection.Transport.Output.CompleteAsync();
        }
        catch (Exception e) when (e is IOException or OperationCanceledException or InvalidOperationException)
        {
            // Errors end here and don't reach Serve, which awaits this task in its finally block.
            // Aborting also ends the read that Serve may be waiting in.
            connection.Abort();
        }
    }

    // ---- from here on everything holds the lock

    Client? Greet(IBase message, Outbox outgoing)
    {
        if (message is not Connect connect)
            return null;
        var userId = rules.UserOf(connect.IdentityToken);
        var ack = new ConnectAck { Id = connect.Id };
        if (userId is null)
            ack.ReturnCode = ConnectAck.Types.ReturnCode.FailureBadIdentityToken;
        else
        {
            ack.UserId = userId;
            ack.ChannelId = Guid.NewGuid().ToString("N");
        }
        // Queued before the client joins the list, so the acknowledgement is the first thing it
        // receives, whether accepted or refused.
        outgoing.Add(new Packet(ack).ToBytes());
        if (userId is null)
            return null;
        var client = new Client(userId, outgoing);
        _clients.Add(client);
        return client;
    }

    /// <returns>False when the client takes leave.</returns>
    bool Handle(Client client, IBase message)
    {
        // Kinds without a case, such as Pong or a second Connect, are ignored and the connection
        // goes on.
        switch (message)
        {
            case Disconnect:
                return false;
            case Ping:
                client.Send(new Pong { Id = message.Id });
                break;
            case Publish publish:
                // Speak runs before the acknowledgement is queued, so a speaker who hears the
                // topic gets his own message first.
                client.Send(new PublishAck { Id = publish.Id, ReturnCode = Speak(client, publish) });
                break;
            case Whisper whisper:
                client.Send(new WhisperAck { Id = whisper.Id, ReturnCode = Speak(client, whisper) });
                break;
            case Subscribe subscribe:
                Hear(client, subscribe);
                break;
            case Unsubscribe unsubscribe:
                client.Send(
                    new UnsubscribeAck
                    {
                        Id = unsubscribe.Id,
                        ReturnCodes =
                        {
                            unsubscribe.Topics.Select(topic =>
                                client.Topics.Remove(topic)
                                    ? UnsubscribeAck.Types.ReturnCode.Success
                                    : UnsubscribeAck.Types.ReturnCode.FailureNotSubscribed
                            ),
                        },
                    }
                );
                break;
            case Listen listen:
                // Sent before the flag changes, since the code depends on its old value, and
                // before the missed whispers.
                client.Send(
                    new ListenAck
                    {
                        Id = listen.Id,
                        ReturnCode = client.IsListening
                            ? ListenAck.Types.ReturnCode.FailureAlreadyListened
                            : ListenAck.Types.ReturnCode.Success,
                    }
                );
                // A second Listen gets only the failure code, so nothing is replayed twice.
                if (client.IsListening)
                    break;
                client.IsListening = true;
                // The client names the last whisper it has: with 5000 it gets those from 5001 on,
                // with 0 all that are kept.
                foreach (var missed in _whispers.Of(client.UserId))
                    if (missed.MessageId > listen.LastMessageId)
                        client.Send(missed);
                break;
            case Unlisten unlisten:
                client.Send(
                    new UnlistenAck
                    {
                        Id = unlisten.Id,
                        ReturnCode = client.IsListening
                            ? UnlistenAck.Types.ReturnCode.Success
                            : UnlistenAck.Types.ReturnCode.FailureNotListened,
                    }
                );
                client.IsListening = false;
                break;
            // The game has no use for these.
            case Notify:
                client.Send(new NotifyAck { Id = message.Id, ReturnCode = NotifyAck.Types.ReturnCode.ErrorUnknown });
                break;
            case Observe:
                client.Send(new ObserveAck { Id = message.Id, ReturnCodes = { ObserveAck.Types.ReturnCode.ErrorUnknown } });
                break;
            case Unobserve:
                client.Send(new UnobserveAck { Id = message.Id, ReturnCodes = { UnobserveAck.Types.ReturnCode.ErrorUnknown } });
                break;
            case History:
                client.Send(new HistoryAck { Id = message.Id, ReturnCode = HistoryAck.Types.ReturnCode.ErrorUnknown });
                break;
        }
        return true;
    }

    void Hear(Client client, Subscribe subscribe)
    {
        // ToArray makes each subscription happen exactly once, before the answer; a lazy sequence
        // would subscribe again when read again. Of 103 items the last three are refused untried.
        var codes = subscribe
            .Items.Select((item, i) => i < MostTopics ? Hear(client, item) : SubscribeAck.Types.ReturnCode.FailureExceedsSubscriptionsLimit)
            .ToArray();
        client.Send(new SubscribeAck { Id = subscribe.Id, ReturnCodes = { codes } });
        for (var i = 0; i < codes.Length; i++)
        {
            if (!codes[i].IsSuccess() || subscribe.Items[i].MessagesFromHistory <= 0)
                continue;
            // The newest ones, oldest first. Who asks for 500 gets at most 100, even while the
            // history holds more.
            foreach (
                var old in _topics.Of(subscribe.Items[i].Topic).TakeLast(Math.Min(HistorySize, subscribe.Items[i].MessagesFromHistory))
            )
                client.Send(old);
        }
    }

    /// <summary>
    /// The tests run from top to bottom and Add comes last, so a refused topic leaves the client's
    /// set as it was.
    /// </summary>
    SubscribeAck.Types.ReturnCode Hear(Client client, Subscribe.Types.Item item) =>
        item.Topic.Length == 0 ? SubscribeAck.Types.ReturnCode.FailureTopicIsEmpty
        : item.Topic.Length > LargestName ? SubscribeAck.Types.ReturnCode.FailureTopicTooLarge
        : client.Topics.Count >= MostTopics ? SubscribeAck.Types.ReturnCode.FailureExceedsSubscriptionsLimit
        : !rules.MayHear(item.Topic, client.UserId) ? SubscribeAck.Types.ReturnCode.FailureTopicRuleNotFound
        : client.Topics.Add(item.Topic) ? SubscribeAck.Types.ReturnCode.Success
        : SubscribeAck.Types.ReturnCode.FailureAlreadySubscribed;

    PublishAck.Types.ReturnCode Speak(Client client, Publish publish)
    {
        if (publish.Topic.Length == 0)
            return PublishAck.Types.ReturnCode.FailureTopicIsEmpty;
        if (publish.Topic.Length > LargestName)
            return PublishAck.Types.ReturnCode.FailureTopicTooLarge;
        if (publish.UserInput.Length > LargestText)
            return PublishAck.Types.ReturnCode.FailureUserInputTooLarge;
        if (publish.Data.Length > LargestData)
            return PublishAck.Types.ReturnCode.FailureDataTooLarge;
        // When a topic is over, those who are still subscribed may go on speaking there without
        // the permission.
        if (!rules.MaySpeak(publish.Topic, client.UserId) && !(client.Topics.Contains(publish.Topic) && rules.IsOver(publish.Topic)))
            return PublishAck.Types.ReturnCode.FailureTopicRuleNotFound;
        // Asked after the other checks, so a message refused for its size or topic doesn't count.
        if (!client.Breath.Suffices())
            return PublishAck.Types.ReturnCode.ErrorUnknown;
        // Works on a copy and replaces whatever the client claimed about sender, time and message
        // id. Id only pairs a request with its acknowledgement, so hearers get 0.
        var message = new Publish(publish)
        {
            Id = 0,
            Sender = client.UserId,
            Time = clock.GetUtcNow().ToUnixTimeMilliseconds(),
            MessageId = NextMessageId(),
            Data = rules.Sign(publish.Data, client.UserId),
        };
        if (publish.Retain)
            _topics.Add(publish.Topic, message);
        foreach (var hearer in _clients)
            if (hearer.Topics.Contains(publish.Topic) && StillMayHear(hearer, publish.Topic))
                hearer.Send(message);
        return PublishAck.Types.ReturnCode.Success;
    }

    // He may have left since he began to listen, or been sent away.
    bool StillMayHear(Client hearer, string topic)
    {
        // The rules are asked again for each message, so a lost permission takes effect with the
        // next one.
        if (rules.MayHear(topic, hearer.UserId) || rules.IsOver(topic))
            return true;
        // The client isn't told, and must subscribe again if he is let back in. Only his own set
        // changes, so the caller's loop over the clients stays valid.
        hearer.Topics.Remove(topic);
        return false;
    }

    WhisperAck.Types.ReturnCode Speak(Client client, Whisper whisper)
    {
        if (whisper.To.Length is 0 or > LargestName)
            return WhisperAck.Types.ReturnCode.FailureToTooLarge;
        if (whisper.UserInput.Length > LargestText)
            return WhisperAck.Types.ReturnCode.FailureUserInputTooLarge;
        if (whisper.Data.Length > LargestData)
            return WhisperAck.Types.ReturnCode.FailureDataTooLarge;
        var (exists, listens) = rules.WouldHear(whisper.To, client.UserId);
        // Breath is asked before blocking is considered, so a whisper to somebody who blocks the
        // sender counts like any other.
        if (!exists || !client.Breath.Suffices())
            return WhisperAck.Types.ReturnCode.ErrorUnknown;
        if (!listens)
            return WhisperAck.Types.ReturnCode.Success; // who is blocked isn't told
        var message = new Whisper(whisper)
        {
            Id = 0,
            Sender = client.UserId,
            Time = clock.GetUtcNow().ToUnixTimeMilliseconds(),
            MessageId = NextMessageId(_whispers.Of(whisper.To).LastOrDefault()?.MessageId ?? 0),
            Data = rules.Sign(whisper.Data, client.UserId),
        };
        // Kept even if the addressee is connected: if he isn't listening now, his next Listen
        // brings it, provided the history still holds it.
        _whispers.Add(whisper.To, message);
        foreach (var hearer in _clients)
            if (hearer.IsListening && hearer.UserId == whisper.To)
                hearer.Send(message);
        return WhisperAck.Types.ReturnCode.Success;
    }

    /// <summary>Made from the time, so that they rise through restarts as well.</summary>
    /// <param name="last">Of the same talk. Who was away asks for what came after it, and the clock may have been ahead then.</param>
    long NextMessageId(long last = 0) =>
        _lastMessageId = Math.Max(Math.Max(_lastMessageId, last) + 1, DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() * 1000);
}
