namespace Whisko.Transport;

/// <summary>One message of the chat protocol.</summary>
public interface IBase : Google.Protobuf.IMessage
{
    /// <summary>Pairs an answer with its request.</summary>
    int Id { get; set; }
    MessageType MessageType { get; }
}

public sealed partial class Connect : IBase
{
    public MessageType MessageType => MessageType.Connect;
}

public sealed partial class ConnectAck : IBase
{
    public MessageType MessageType => MessageType.ConnectAck;
}

public sealed partial class Disconnect : IBase
{
    public MessageType MessageType => MessageType.Disconnect;
}

public sealed partial class Ping : IBase
{
    public MessageType MessageType => MessageType.Ping;
}

public sealed partial class Pong : IBase
{
    public MessageType MessageType => MessageType.Pong;
}

public sealed partial class Publish : IBase
{
    public MessageType MessageType => MessageType.Publish;
}

public sealed partial class PublishAck : IBase
{
    public MessageType MessageType => MessageType.PublishAck;
}

public sealed partial class Subscribe : IBase
{
    public MessageType MessageType => MessageType.Subscribe;
}

public sealed partial class SubscribeAck : IBase
{
    public MessageType MessageType => MessageType.SubscribeAck;
}

public sealed partial class Unsubscribe : IBase
{
    public MessageType MessageType => MessageType.Unsubscribe;
}

public sealed partial class UnsubscribeAck : IBase
{
    public MessageType MessageType => MessageType.UnsubscribeAck;
}

public sealed partial class Whisper : IBase
{
    public MessageType MessageType => MessageType.Whisper;
}

public sealed partial class WhisperAck : IBase
{
    public MessageType MessageType => MessageType.WhisperAck;
}

public sealed partial class Listen : IBase
{
    public MessageType MessageType => MessageType.Listen;
}

public sealed partial class ListenAck : IBase
{
    public MessageType MessageType => MessageType.ListenAck;
}

public sealed partial class Unlisten : IBase
{
    public MessageType MessageType => MessageType.Unlisten;
}

public sealed partial class UnlistenAck : IBase
{
    public MessageType MessageType => MessageType.UnlistenAck;
}

public sealed partial class Notify : IBase
{
    public MessageType MessageType => MessageType.Notify;
}

public sealed partial class NotifyAck : IBase
{
    public MessageType MessageType => MessageType.NotifyAck;
}

public sealed partial class Observe : IBase
{
    public MessageType MessageType => MessageType.Observe;
}

public sealed partial class ObserveAck : IBase
{
    public MessageType MessageType => MessageType.ObserveAck;
}

public sealed partial class Unobserve : IBase
{
    public MessageType MessageType => MessageType.Unobserve;
}

public sealed partial class UnobserveAck : IBase
{
    public MessageType MessageType => MessageType.UnobserveAck;
}

public sealed partial class History : IBase
{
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
