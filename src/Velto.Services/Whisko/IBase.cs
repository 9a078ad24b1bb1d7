using Google.Protobuf;

namespace Whisko.Transport;

/// <summary>One message of the chat protocol.</summary>
public interface IBase : Google.Protobuf.IMessage
{
    /// <summary>Pairs an answer with its request.</summary>
    int Id { get; }
    MessageType MessageType { get; }
}

public sealed partial class Connect : IBase
{
    public Connect(int id, string token)
        : this()
    {
        Id = id;
        IdentityToken = token;
    }

    public MessageType MessageType => MessageType.Connect;
}

public sealed partial class ConnectAck : IBase
{
    public MessageType MessageType => MessageType.ConnectAck;
}

public sealed partial class Disconnect : IBase
{
    public Disconnect(int id)
        : this() => Id = id;

    public MessageType MessageType => MessageType.Disconnect;
}

public sealed partial class Ping : IBase
{
    public Ping(int id)
        : this() => Id = id;

    public MessageType MessageType => MessageType.Ping;
}

public sealed partial class Pong : IBase
{
    public Pong(int id)
        : this() => Id = id;

    public MessageType MessageType => MessageType.Pong;
}

public sealed partial class Publish : IBase
{
    public Publish(int id, string? topic, int type, string? userInput, byte[]? data, bool retain)
        : this()
    {
        Id = id;
        Topic = topic ?? "";
        Type = type;
        UserInput = userInput ?? "";
        Retain = retain;
        Data = ByteString.CopyFrom(data ?? []);
    }

    public MessageType MessageType => MessageType.Publish;
}

public sealed partial class PublishAck : IBase
{
    public MessageType MessageType => MessageType.PublishAck;
}

public sealed partial class Subscribe : IBase
{
    public Subscribe(int id, IEnumerable<Request> requests)
        : this()
    {
        Id = id;
        Items.Add(requests.Select(static request => new Types.Item(request)));
    }

    /// <summary>A topic to hear, and how many of its past messages first.</summary>
    public readonly record struct Request(string topic, int messagesFromHistory)
    {
        public static Request[] CreateWithTopics(IEnumerable<string> topics, int messagesFromHistory) =>
            [.. topics.Select(topic => new Request(topic, messagesFromHistory))];
    }

    public static partial class Types
    {
        public sealed partial class Item
        {
            public Item(string topic, int messagesFromHistory)
                : this()
            {
                Topic = topic;
                MessagesFromHistory = messagesFromHistory;
            }

            public Item(Request request)
                : this(request.topic, request.messagesFromHistory) { }
        }
    }

    public MessageType MessageType => MessageType.Subscribe;
}

public sealed partial class SubscribeAck : IBase
{
    public MessageType MessageType => MessageType.SubscribeAck;
}

public sealed partial class Unsubscribe : IBase
{
    public Unsubscribe(int id, IEnumerable<string> topics)
        : this()
    {
        Id = id;
        Topics.Add(topics);
    }

    public MessageType MessageType => MessageType.Unsubscribe;
}

public sealed partial class UnsubscribeAck : IBase
{
    public MessageType MessageType => MessageType.UnsubscribeAck;
}

public sealed partial class Whisper : IBase
{
    public Whisper(int id, string? to, int type, string? userInput, byte[]? data)
        : this()
    {
        Id = id;
        To = to ?? "";
        Type = type;
        UserInput = userInput ?? "";
        Data = ByteString.CopyFrom(data ?? []);
    }

    public MessageType MessageType => MessageType.Whisper;
}

public sealed partial class WhisperAck : IBase
{
    public MessageType MessageType => MessageType.WhisperAck;
}

public sealed partial class Listen : IBase
{
    public Listen(int id, long lastMessageId)
        : this()
    {
        Id = id;
        LastMessageId = lastMessageId;
    }

    public MessageType MessageType => MessageType.Listen;
}

public sealed partial class ListenAck : IBase
{
    public MessageType MessageType => MessageType.ListenAck;
}

public sealed partial class Unlisten : IBase
{
    public Unlisten(int id)
        : this() => Id = id;

    public MessageType MessageType => MessageType.Unlisten;
}

public sealed partial class UnlistenAck : IBase
{
    public MessageType MessageType => MessageType.UnlistenAck;
}

public sealed partial class Notify : IBase
{
    public Notify(int id, int state)
        : this()
    {
        Id = id;
        State = state;
    }

    public MessageType MessageType => MessageType.Notify;
}

public sealed partial class NotifyAck : IBase
{
    public MessageType MessageType => MessageType.NotifyAck;
}

public sealed partial class Observe : IBase
{
    public Observe(int id, IEnumerable<string> users)
        : this()
    {
        Id = id;
        Items.Add(users.Select(static user => new Types.Item(user)));
    }

    public static partial class Types
    {
        public sealed partial class Item
        {
            public Item(string userId)
                : this() => UserId = userId;
        }
    }

    public MessageType MessageType => MessageType.Observe;
}

public sealed partial class ObserveAck : IBase
{
    public MessageType MessageType => MessageType.ObserveAck;
}

public sealed partial class Unobserve : IBase
{
    public Unobserve(int id, IEnumerable<string> users)
        : this()
    {
        Id = id;
        Users.Add(users);
    }

    public MessageType MessageType => MessageType.Unobserve;
}

public sealed partial class UnobserveAck : IBase
{
    public MessageType MessageType => MessageType.UnobserveAck;
}

public sealed partial class History : IBase
{
    public History(int id, string topic, long startMessageId, int limit)
        : this()
    {
        Id = id;
        Topic = topic;
        StartMessageId = startMessageId;
        Limit = limit;
    }

    public MessageType MessageType => MessageType.History;
}

public sealed partial class HistoryAck : IBase
{
    public MessageType MessageType => MessageType.HistoryAck;
}

public sealed partial class Unnotify : IBase
{
    public MessageType MessageType => MessageType.Unnotify;
}
