using System.Text;

namespace Velto;

/// <summary>One bone's way through a motion, a value for each frame or a single one that holds; places only where the bone moves.</summary>
public sealed record MotionTrack(string Bone, Quaternion[] Turns, Vector3[] Places);

/// <summary>Motions on disk: turns as four 16-bit numbers, because a character has hundreds of motions and each is fetched over the network.</summary>
/// <remarks>
/// Length, frames a second, flags (1 loops), marks (time, text), tracks (bone, number of turns, turns, number of places, places); all little endian.
/// Written in content's axes and mirrored to the scene's when read, as models are.
/// </remarks>
public static class MotionFile
{
    const int MOST_TRACKS = 256,
        MOST_FRAMES = 60 * 120;

    public static byte[] Write(
        float length,
        float rate,
        bool loops,
        IReadOnlyList<(float Time, string Text)> marks,
        IReadOnlyList<MotionTrack> tracks
    )
    {
        using var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes, Encoding.UTF8);
        to.Write(length);
        to.Write(rate);
        to.Write(loops);
        to.Write(marks.Count);
        foreach (var (time, text) in marks)
        {
            to.Write(time);
            to.Write(text);
        }
        to.Write(tracks.Count);
        foreach (var track in tracks)
        {
            to.Write(track.Bone);
            to.Write(track.Turns.Length);
            foreach (var q in track.Turns)
            foreach (var v in (ReadOnlySpan<float>)[q.X, q.Y, q.Z, q.W])
                to.Write((short)MathF.Round(Math.Clamp(v, -1, 1) * short.MaxValue));
            to.Write(track.Places.Length);
            foreach (var p in track.Places)
            {
                to.Write(p.X);
                to.Write(p.Y);
                to.Write(p.Z);
            }
        }
        to.Flush();
        return bytes.ToArray();
    }

    internal static Motion Read(string name, byte[] bytes)
    {
        using var from = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        float length = from.ReadSingle(),
            rate = from.ReadSingle();
        if (length is not (> 0 and < 600) || rate is not (> 0 and <= 120))
            throw new InvalidDataException($"{length} s at {rate} frames a second");
        var loops = from.ReadBoolean();
        var marks = new (float, string)[Count(64)];
        for (var i = 0; i < marks.Length; i++)
            marks[i] = (from.ReadSingle(), from.ReadString());
        var tracks = new MotionTrack[Count(MOST_TRACKS)];
        for (var i = 0; i < tracks.Length; i++)
        {
            var bone = from.ReadString();
            var turns = new Quaternion[Count(MOST_FRAMES)];
            for (var k = 0; k < turns.Length; k++)
                turns[k] = Quaternion.Normalize(new(Turn(), -Turn(), -Turn(), Turn()));
            var places = new Vector3[Count(MOST_FRAMES)];
            for (var k = 0; k < places.Length; k++)
                places[k] = new(-from.ReadSingle(), from.ReadSingle(), from.ReadSingle());
            tracks[i] = new(bone, turns, places);
        }
        return new()
        {
            Name = name,
            Length = length,
            Rate = rate,
            Loops = loops,
            Marks = marks,
            Tracks = tracks,
        };

        int Count(int most) =>
            from.ReadInt32() is var count && count >= 0 && count <= most ? count : throw new InvalidDataException("absurd counts");
        float Turn() => from.ReadInt16() / (float)short.MaxValue;
    }
}
