using NVorbis;
using NVorbis.Contracts;
using NVorbis.Ogg;
using IPacketProvider = NVorbis.Contracts.IPacketProvider;

namespace Velto;

/// <summary>Unpacks whole sounds, one after another, with one decoder.</summary>
/// <remarks>The tables at the head of a file cost it more than a short sound and leave a megabyte behind, and nearly all files have the same.</remarks>
sealed class SoundUnpacker : IPacketProvider
{
    const int HEADERS = 3;
    static readonly Lock Turn = new();
    static SoundUnpacker? _last;

    readonly byte[] _head;
    readonly StreamDecoder _decoder;
    IPacketProvider _file;

    SoundUnpacker(byte[] head, IPacketProvider file)
    {
        _head = head;
        _file = file;
        _decoder = new(this) { ClipSamples = false };
    }

    /// <summary>Left and right in turn.</summary>
    public static short[] Unpack(byte[] ogg, int frames)
    {
        lock (Turn)
        {
            var head = HeadOf(ogg);
            var file = Open(ogg);
            var unpacker = _last;
            _last = null; // one that fails isn't used again
            if (unpacker is not null && head.SequenceEqual(unpacker._head))
                unpacker.GoOnWith(file);
            else
                unpacker = new(head.ToArray(), file);
            var samples = unpacker.Read(frames);
            _last = unpacker;
            return samples;
        }
    }

    // All before the page in which the sound itself begins.
    static ReadOnlySpan<byte> HeadOf(ReadOnlySpan<byte> ogg)
    {
        var tables = Math.Max(0, ogg.IndexOf("\u0005vorbis"u8));
        var length = ogg[tables..].IndexOf("OggS"u8);
        return length < 0 ? ogg : ogg[..(tables + length)];
    }

    static IPacketProvider Open(byte[] ogg)
    {
        IPacketProvider? found = null;
        var pages = new ContainerReader(new MemoryStream(ogg), true)
        {
            NewStreamCallback = stream =>
            {
                found ??= stream;
                return true;
            },
        };
        return pages.TryInit() && found is not null ? found : throw new InvalidDataException("this is no OGG Vorbis");
    }

    void GoOnWith(IPacketProvider file)
    {
        _file = file;
        for (var i = 0; i < HEADERS; i++)
            file.GetNextPacket();
        _decoder.SeekTo(0); // forgets the sound before
    }

    short[] Read(int frames)
    {
        var samples = new short[frames * 2];
        var buffer = new float[4096];
        for (int at = 0, read; at < samples.Length && (read = _decoder.Read(buffer, 0, buffer.Length)) > 0; )
        for (var i = 0; i < read && at < samples.Length; i++)
        {
            samples[at++] = (short)(Math.Clamp(buffer[i], -1, 1) * short.MaxValue);
            if (_decoder.Channels == 1)
            {
                samples[at] = samples[at - 1];
                at++;
            }
        }
        return samples;
    }

    // ---- what the decoder asks for

    public bool CanSeek => true;
    public int StreamSerial => _file.StreamSerial;

    public IPacket GetNextPacket() => _file.GetNextPacket();

    public IPacket PeekNextPacket() => _file.PeekNextPacket();

    public long GetGranuleCount() => _file.GetGranuleCount();

    // Each sound is read once, from its beginning, and there it stands.
    public long SeekTo(long granulePos, int preRoll, GetPacketGranuleCount getPacketGranuleCount) => 0;
}
