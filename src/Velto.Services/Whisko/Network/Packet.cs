using System.Buffers;
using Google.Protobuf;
using Whisko.Transport;

namespace Whisko.Network;

/// <summary>A message on the wire: a byte that names its type, its length, its record.</summary>
public static class Packet
{
    const int MessageTypeMask = 31,
        LongestLength = 5,
        LargestBody = 1 << 20;

    // In the order of MessageType.
    // csharpier-ignore
    static readonly MessageParser[] Parsers =
    [
        Connect.Parser, ConnectAck.Parser, Disconnect.Parser, Ping.Parser, Pong.Parser, Publish.Parser, PublishAck.Parser, Subscribe.Parser, SubscribeAck.Parser,
        Unsubscribe.Parser, UnsubscribeAck.Parser, Whisper.Parser, WhisperAck.Parser, Listen.Parser, ListenAck.Parser, Unlisten.Parser, UnlistenAck.Parser,
        Notify.Parser, NotifyAck.Parser, Observe.Parser, ObserveAck.Parser, Unobserve.Parser, UnobserveAck.Parser, History.Parser, HistoryAck.Parser, Unnotify.Parser,
    ];

    public static byte[] ToBytes(IBase message)
    {
        var size = message.CalculateSize();
        var bytes = new byte[1 + CodedOutputStream.ComputeLengthSize(size) + size];
        bytes[0] = (byte)message.MessageType;
        var at = 1;
        for (var rest = (uint)size; ; rest >>= 7)
        {
            bytes[at++] = (byte)(rest < 0x80 ? rest : rest | 0x80);
            if (rest < 0x80)
                break;
        }
        message.WriteTo(bytes.AsSpan(at));
        return bytes;
    }

    /// <summary>Takes the next message off the buffer; false while it has not wholly arrived. Throws for what is no message.</summary>
    public static bool TryRead(ref ReadOnlySequence<byte> buffer, out IBase? message)
    {
        message = null;
        var reader = new SequenceReader<byte>(buffer);
        if (!reader.TryRead(out var header))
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
        var type = header & MessageTypeMask;
        if (type >= Parsers.Length)
            throw new InvalidDataException($"A chat packet of the unknown type {type}.");
        message = (IBase)Parsers[type].ParseFrom(reader.UnreadSequence.Slice(0, length));
        buffer = buffer.Slice(reader.Position).Slice(length);
        return true;
    }
}
