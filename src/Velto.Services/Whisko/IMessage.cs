using Google.Protobuf;

namespace Whisko.Transport;

/// <summary>What a user said, on a topic or to another user.</summary>
public interface IMessage : IBase
{
    int Type { get; }
    long MessageId { get; }
    string Sender { get; }
    string UserInput { get; }
    ByteString Data { get; }

    /// <summary>Milliseconds since 1970.</summary>
    long Time { get; }

    /// <summary>Local time.</summary>
    DateTime DateTime { get; }

    /// <summary>Said by this very user; known only here, not on the wire.</summary>
    bool IsSelf { get; }

    /// <summary>What belongs together: the topic, or the partner of a talk in both directions.</summary>
    string Key { get; }
    void SetIsSelf(string userId);
}

public sealed partial class Publish : IMessage
{
    public DateTime DateTime => DateTimeUtil.GetDateTimeFromUnixMs(Time);
    public bool IsSelf { get; set; }
    public string Key => Topic;

    public void SetIsSelf(string userId) => IsSelf = userId == Sender;
}

public sealed partial class Whisper : IMessage
{
    public DateTime DateTime => DateTimeUtil.GetDateTimeFromUnixMs(Time);
    public bool IsSelf { get; set; }
    public string Key => IsSelf ? To : Sender;

    public void SetIsSelf(string userId) => IsSelf = userId == Sender;
}
