using Google.Protobuf;

namespace Whisko.Transport;

/// <summary>Makes messages of what the service sends. What only clients say is not among it.</summary>
public static class Decoder
{
    /// <summary>An empty message; none for a type that no service sends.</summary>
    public static IBase? Instantiate(MessageType type) =>
        type switch
        {
            MessageType.ConnectAck => new ConnectAck(),
            MessageType.Ping => new Ping(),
            MessageType.Pong => new Pong(),
            MessageType.Publish => new Publish(),
            MessageType.PublishAck => new PublishAck(),
            MessageType.SubscribeAck => new SubscribeAck(),
            MessageType.UnsubscribeAck => new UnsubscribeAck(),
            MessageType.Whisper => new Whisper(),
            MessageType.WhisperAck => new WhisperAck(),
            MessageType.ListenAck => new ListenAck(),
            MessageType.UnlistenAck => new UnlistenAck(),
            MessageType.Notify => new Notify(),
            MessageType.NotifyAck => new NotifyAck(),
            MessageType.ObserveAck => new ObserveAck(),
            MessageType.UnobserveAck => new UnobserveAck(),
            MessageType.HistoryAck => new HistoryAck(),
            MessageType.Unnotify => new Unnotify(),
            _ => null,
        };

    public static IBase Decode(MessageType type, byte[] bytes) => Decode(type, new CodedInputStream(bytes));

    public static IBase Decode(MessageType type, CodedInputStream input) =>
        (IBase)ParserOf(Instantiate(type) ?? throw Unexpected(type)).ParseFrom(input);

    /// <summary>Leaves out the fields that nobody here knows: whoever passes the message on would pass them on as well.</summary>
    internal static MessageParser ParserOf(IBase message) => message.Descriptor.Parser.WithDiscardUnknownFields(true);

    internal static InvalidDataException Unexpected(MessageType type) => new($"A chat packet of the unexpected type {type}.");
}
