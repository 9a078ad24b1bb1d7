using Whisko.Transport;

namespace Velto;

/// <summary>To say something to one player.</summary>
public interface IWhisperRequest : IRequest
{
    string To { get; }
    string Message { get; }
    int Type { get; }
    byte[] Data { get; }
    WhisperAck? Ack { get; }
    WhisperAck.Types.ReturnCode ReturnCode { get; }
}

/// <inheritdoc cref="IWhisperRequest"/>
public sealed class WhisperRequest : Request<WhisperAck, WhisperAck.Types.ReturnCode>, IWhisperRequest
{
    public required string To { get; init; }
    public required string Message { get; init; }
    public int Type { get; init; }
    public required byte[] Data { get; init; }
}
