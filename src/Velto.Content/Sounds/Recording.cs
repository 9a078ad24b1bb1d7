/*
 * Holds a stereo sound as two equally long float arrays, mixes others into it and encodes it as
 * Ogg Vorbis. Add, Filtered and Each change the object itself and return it, so calls chain but
 * the earlier state is gone; Part and Ogg copy into a fresh Recording first. Nothing here limits
 * the samples, so sums may pass 1 until a caller scales them.
 */
using OggVorbisEncoder;

namespace Velto.Content;

/// <summary>Two channels of sound in the making.</summary>
sealed class Recording(int length)
{
    public const int RATE = 44100;

    public Recording(double seconds) : this((int)(seconds * RATE)) { }

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];
    public int Length => Left.Length;
    public float Peak => MathF.Max(Left.Max(MathF.Abs), Right.Max(MathF.Abs));

    /// <summary>
    /// Only the overlap is mixed, so either end may hang over: with at = -100 the loop starts at
    /// sample 100 of other, which lands on sample 0 here, and what runs past Length is dropped.
    /// </summary>
    public Recording Add(Recording other, double gain = 1, int at = 0)
    {
        for (int i = Math.Max(0, -at), end = Math.Min(other.Length, Length - at); i < end; i++)
        {
            Left[i + at] += (float)gain * other.Left[i];
            Right[i + at] += (float)gain * other.Right[i];
        }
        return this;
    }

    /// <param name="pan">-1 left, 1 right.</param>
    public Recording Add(float[] sound, int at, double gain = 1, double pan = 0)
    {
        // The pan becomes an angle from 0 to a quarter turn, so the squares of the two gains keep
        // the same sum. The centre gives 0.7071 * 1.414, about 1 on both sides; hard left gives
        // 1.414 and 0.
        var (sin, cos) = Math.SinCos((Math.Clamp(pan, -1, 1) + 1) * Math.PI / 4);
        float left = (float)(gain * cos * 1.414), right = (float)(gain * sin * 1.414);
        for (int i = Math.Max(0, -at), end = Math.Min(sound.Length, Length - at); i < end; i++)
        {
            Left[i + at] += left * sound[i];
            Right[i + at] += right * sound[i];
        }
        return this;
    }

    public Recording Filtered(Filter filter)
    {
        Filter left = filter, right = filter;
        for (var i = 0; i < Length; i++)
        {
            Left[i] = (float)left.Run(Left[i]);
            Right[i] = (float)right.Run(Right[i]);
        }
        return this;
    }

    public Recording Each(Func<float, int, float> change)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] = change(Left[i], i);
            Right[i] = change(Right[i], i);
        }
        return this;
    }

    /// <summary>
    /// Samples outside this recording come out silent, so from may be negative and from + count may
    /// pass the end.
    /// </summary>
    public Recording Part(int from, int count)
    {
        var part = new Recording(count);
        part.Add(this, 1, -from);
        return part;
    }

    /// <summary>Ogg Vorbis. The encoder fails with one channel, and readers lose the first 1024 samples of what it writes.</summary>
    public byte[] Ogg(float quality = 0.3f)
    {
        const int LOST = 1024;
        var padded = new Recording(Length + LOST).Add(this, 1, LOST);
        var info = VorbisInfo.InitVariableBitRate(2, RATE, quality);
        var stream = new OggStream(1);
        // The three headers must come first and in this order. The forced flush after them ends
        // their page, so that the sound starts on a new one.
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        using var file = new MemoryStream();
        Flush(force: true);
        var state = ProcessingState.Create(info);
        float[][] channels = [padded.Left, padded.Right];
        for (var i = 0; i < padded.Length; i += LOST)
        {
            state.WriteData(channels, Math.Min(LOST, padded.Length - i), i);
            Drain();
        }
        // Lets the encoder give up the packets it still holds; the forced flush then writes the
        // last page although it is not full.
        state.WriteEndOfStream();
        Drain();
        Flush(force: true);
        return file.ToArray();

        void Drain()
        {
            while (!stream.Finished && state.PacketOut(out var packet))
            {
                stream.PacketIn(packet);
                Flush(force: false);
            }
        }
        void Flush(bool force)
        {
            while (stream.PageOut(out var page, force))
            {
                file.Write(page.Header);
                file.Write(page.Body);
            }
        }
    }
}
