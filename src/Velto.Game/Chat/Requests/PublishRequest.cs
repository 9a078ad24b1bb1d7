using Whisko.Transport;

namespace Velto;

/// <summary>To say something on a topic.</summary>
public interface IPublishRequest : IRequest
{
    string Topic { get; }
    string Message { get; }
    int Type { get; }
    byte[] Data { get; }
    bool Retain { get; }
    PublishAck? Ack { get; }
    PublishAck.Types.ReturnCode ReturnCode { get; }
}

/// <inheritdoc cref="IPublishRequest"/>
public sealed class PublishRequest : Request<PublishAck, PublishAck.Types.ReturnCode>, IPublishRequest
{
    public required string Topic { get; init; }
    public required string Message { get; init; }
    public int Type { get; init; }
    public required byte[] Data { get; init; }
    public bool Retain { get; init; }
}
