using Whisko.Transport;

namespace Velto;

/// <summary>To hear whispers.</summary>
public interface IListenWhisperRequest : IRequest
{
    ListenAck? Ack { get; }
    ListenAck.Types.ReturnCode ReturnCode { get; }
}

/// <inheritdoc cref="IListenWhisperRequest"/>
public sealed class ListenWhisperRequest : Request<ListenAck, ListenAck.Types.ReturnCode>, IListenWhisperRequest;
