namespace Whisko.Transport;

/// <summary>What a message's type says about it.</summary>
public static class MessageTypeExtensions
{
    /// <summary>It answers a request.</summary>
    public static bool IsAck(this MessageType type) =>
        type switch
        {
            MessageType.Connect or MessageType.Disconnect or MessageType.Ping => false,
            MessageType.ConnectAck => true,
            >= MessageType.Pong and <= MessageType.Unnotify => (int)type % 2 == 0,
            _ => throw new NotImplementedException("MessageTypeExtensions.IsAck received unknown value: " + type),
        };
}
