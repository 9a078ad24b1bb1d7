using Whisko.Transport;

namespace Velto;

/// <summary>To hear no whispers any more.</summary>
[Spare]
public interface IUnlistenWhisperRequest : IRequest
{
    UnlistenAck? Ack { get; }
    UnlistenAck.Types.ReturnCode ReturnCode { get; }
}

/// <inheritdoc cref="IUnlistenWhisperRequest"/>
[Spare]
public sealed class UnlistenWhisperRequest : Request<UnlistenAck, UnlistenAck.Types.ReturnCode>, IUnlistenWhisperRequest;
