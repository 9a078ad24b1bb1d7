/*
 * Adds simple shapes to a beast's mesh through chained calls that share a current bone and place.
 * On replaces both, the shape methods build a solid and bind it there, and each returns the same
 * Gear. Shapes are written straight into the mesh, so a later On doesn't move them.
 */
namespace Velto.Content;

using static Numbers;

/// <summary>Hangs things on a beast: what it has taken, what it was told, or what it used to be.</summary>
sealed class Gear(Beast beast)
{
    int _bone;
    /// <summary>
    /// Until On is called, shapes go to bone 0 and are measured from the model's origin.
    /// </summary>
    Matrix4x4 _place = Matrix4x4.Identity;

    /// <summary>What follows moves with that bone and is measured from that place, turned by degrees.</summary>
    public Gear On(string bone, float x, float y, float z, float lean = 0, float turn = 0, float tilt = 0)
    {
        _bone = beast.Bones[bone];
        // Turns first, then moves, so the angles pivot about the place itself.
        _place = Matrix4x4.CreateFromQuaternion(Turned(lean, turn, tilt)) * Matrix4x4.CreateTranslation(x, y, z);
        return this;
    }

    public Gear Add(Solid solid, Paint paint)
    {
        beast.Mesh.Add(solid.Moved(_place), paint, _bone);
        return this;
    }

    public Gear Lathe(uint color, params Solid.Ring[] rings) => Add(Solid.Turned(14, rings), new(color) { Faceted = 0.35f });
    /// <summary>
    /// A height or depth of zero or less takes the width, so one size gives a round ball.
    /// </summary>
    public Gear Ball(uint color, float x, float y, float z, float wide, float high = 0, float deep = 0) =>
        Add(Solid.Ball(new(x, y, z), new(wide, high > 0 ? high : wide, deep > 0 ? deep : wide), 10, 6), new(color));
    public Gear Rod(uint color, float[] widths, params Vector3[] points) => Add(Solid.Swept(points, widths, null, null, 7, points.Length * 3 - 4), new(color));
    public Gear Flame(uint color, float y, float size) =>
        Add(Solid.Swept([new(0, y, 0), new(0, y + size * 0.4f, 0), new(size * 0.12f, y + size, 0)], [size * 0.08f, size * 0.28f, size * 0.2f, size * 0.09f, 0.001f]), Paint.Flat(color, 1));

    /// <summary>Lying flat around the place's middle.</summary>
    public Gear Hoop(uint color, float radius, float thick, float y = 0) =>
        Add(Solid.Swept([.. Enumerable.Range(0, 13).Select(i => new Vector3(Sin(i * Whole / 12) * radius, y, Cos(i * Whole / 12) * radius))], [thick], null, Vector3.UnitY, 6, 18), new(color));

    public Gear Box(uint color, float x, float y, float z, float wide, float high, float deep, float tilt = 0)
    {
        // Limits the bevel to a fifth of the thinnest side: a depth of 0.008 gives 0.0016.
        var bevel = MathF.Min(0.012f, MathF.Min(wide, MathF.Min(high, deep)) / 5);
        beast.Mesh.Add(Stone.Box(wide, high, deep, bevel), Matrix4x4.CreateRotationZ(Radians(tilt)) * Matrix4x4.CreateTranslation(x, y, z) * _place, new Paint(color), _bone);
        return this;
    }

    /// <summary>An upright outline, given as x and y in turn.</summary>
    public Gear Flat(uint color, float z, float half, params float[] outline)
    {
        // The outline needs an even count, as a leftover number makes p[1] throw.
        var plate = Plate.Of([.. outline.Chunk(2).Select(static p => new Vector2(p[0], p[1]))], half, 0.004f, half * 0.8f);
        beast.Mesh.Add(plate.Moved(Matrix4x4.CreateTranslation(0, 0, z) * _place), new(color), new(Paint.Of(color) * 0.85f), _bone);
        return this;
    }

    /// <summary>
    /// A callback that calls On leaves its last place in force afterwards.
    /// </summary>
    public Gear Each(int count, Action<int> add)
    {
        for (var i = 0; i < count; i++) add(i);
        return this;
    }
}
