using Whisko.Transport;

namespace Velto;

/// <summary>To hear a topic no more.</summary>
public interface IUnsubscribeTopicRequest : IRequest
{
    string Topic { get; }
    UnsubscribeAck? Ack { get; }
    UnsubscribeAck.Types.ReturnCode ReturnCode { get; }
}

/// <inheritdoc cref="IUnsubscribeTopicRequest"/>
public sealed class UnsubscribeTopicRequest : Request<UnsubscribeAck, UnsubscribeAck.Types.ReturnCode>, IUnsubscribeTopicRequest
{
    public required string Topic { get; init; }
}
