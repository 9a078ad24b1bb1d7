using System.Text;
using Google.Protobuf;
using Pallo.Entity;

namespace Pallo;

/// <summary>Speaks to the room service in Protocol Buffers.</summary>
public sealed class ProtobufClient : ClientBase
{
    protected override CodingType Coding => CodingType.ProtocolBuffers;

    protected override bool SendWithEncodeImpl(IReqEntity request)
    {
        var kind = request.getEntityKind() + (request is Handshake ? "protobuf," : ",");
        var frame = new byte[kind.Length + request.CalculateSize()];
        Encoding.ASCII.GetBytes(kind, frame);
        request.WriteTo(frame.AsSpan(kind.Length));
        return Send(frame);
    }

    protected override T decodeEntity<T>(ReadOnlySpan<byte> body)
    {
        var record = new T();
        record.MergeFrom(body);
        return record;
    }
}
