using Whisko.Transport;

namespace Velto;

/// <summary>To hear a topic, and so much of its past.</summary>
public interface ISubscribeTopicRequest : IRequest
{
    string Topic { get; }
    int History { get; }
    SubscribeAck? Ack { get; }
    SubscribeAck.Types.ReturnCode ReturnCode { get; }
}

/// <inheritdoc cref="ISubscribeTopicRequest"/>
public sealed class SubscribeTopicRequest : Request<SubscribeAck, SubscribeAck.Types.ReturnCode>, ISubscribeTopicRequest
{
    public required string Topic { get; init; }
    public int History { get; init; }
}
