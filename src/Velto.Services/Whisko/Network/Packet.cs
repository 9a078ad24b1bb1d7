using System.Buffers;
using Google.Protobuf;
using Whisko.Transport;

namespace Whisko.Network;

/// <summary>A message on the wire: a byte that names its type, its length, its record.</summary>
public readonly record struct Packet(Packet.Header header, IBase? body)
{
    const int LongestLength = 5,
        LargestBody = 1 << 20;

    /// <summary>The low five bits name the type; nobody uses the others.</summary>
    public readonly record struct Header(byte raw)
    {
        const int MessageTypeMask = 31;

        public Header(MessageType type)
            : this(EncodeMessageType(type)) { }

        public MessageType Type => DecodeMessageType(raw);

        public static byte EncodeMessageType(MessageType type) => (byte)((int)type & MessageTypeMask);

        public static MessageType DecodeMessageType(byte header) => (MessageType)(header & MessageTypeMask);
    }

    public Packet(IBase message)
        : this(message.MessageType, message) { }

    public Packet(MessageType type, IBase? message = null)
        : this(new Header(type), message) { }

    public Packet(byte header, byte[] body)
        : this(new Header(header), Decoder.Decode(Header.DecodeMessageType(header), body)) { }

    public Packet(Header header, CodedInputStream input)
        : this(header, Decoder.Decode(header.Type, input)) { }

    public byte[] GetBody() => body?.ToByteArray() ?? [];

    public byte[] ToBytes()
    {
        var size = body?.CalculateSize() ?? 0;
        var bytes = new byte[1 + CodedOutputStream.ComputeLengthSize(size) + size];
        bytes[0] = header.raw;
        var at = 1;
        for (var rest = (uint)size; ; rest >>= 7)
        {
            bytes[at++] = (byte)(rest < 0x80 ? rest : rest | 0x80);
            if (rest < 0x80)
                break;
        }
        body?.WriteTo(bytes.AsSpan(at));
        return bytes;
    }

    /// <summary>The next packet at the stream's position; one without a body, and the position stays, while it has not wholly arrived.</summary>
    public static Packet ReadFrom(MemoryStream stream)
    {
        var buffer = new ReadOnlySequence<byte>(stream.ToArray()).Slice(stream.Position);
        if (!TryRead(ref buffer, out var packet))
            return default;
        stream.Position = stream.Length - buffer.Length;
        return packet;
    }

    /// <summary>Takes the next packet off the buffer; false while it has not wholly arrived. Throws for what is no packet.</summary>
    /// <param name="instantiate">Makes the empty message of a type; without, those that a service sends.</param>
    public static bool TryRead(ref ReadOnlySequence<byte> buffer, out Packet packet, Func<MessageType, IBase?>? instantiate = null)
    {
        packet = default;
        var reader = new SequenceReader<byte>(buffer);
        if (!reader.TryRead(out var raw))
            return false;
        var length = 0L;
        for (var shift = 0; ; shift += 7)
        {
            if (shift == 7 * LongestLength)
                throw new InvalidDataException("A chat packet without an end to its length.");
            if (!reader.TryRead(out var part))
                return false;
            length |= (long)(part & 0x7F) << shift;
            if (part < 0x80)
                break;
        }
        if (length > LargestBody)
            throw new InvalidDataException($"A chat packet of {length} bytes.");
        if (reader.Remaining < length)
            return false;
        var header = new Header(raw);
        var empty = (instantiate ?? Decoder.Instantiate)(header.Type) ?? throw Decoder.Unexpected(header.Type);
        packet = new(header, (IBase)Decoder.ParserOf(empty).ParseFrom(reader.UnreadSequence.Slice(0, length)));
        buffer = buffer.Slice(reader.Position).Slice(length);
        return true;
    }
}
