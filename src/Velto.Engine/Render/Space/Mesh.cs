using System.Runtime.InteropServices;

namespace Velto;

/// <summary>One corner of a mesh, as content makes it and the graphics card reads it.</summary>
/// <remarks>
/// The second colour shows where <see cref="Mask"/> passes 0.5, with a crisp border also on coarse meshes.
/// <see cref="Outline"/> is the normal of the outline's hull: smooth also over hard edges, or the hull would tear.
/// Its fourth number cheats with depth: above 0 the surface counts as nearer than it is, below 0 its outline as farther.
/// </remarks>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct MeshVertex
{
    public Vector3 Position,
        Normal;
    public Vector2 Uv;
    public float Mask;

    /// <summary>Signed bytes: outline normal; light bias, half the outline's width, gloss, rim light.</summary>
    public uint Outline,
        Style;

    /// <summary>Bytes: red, green, blue and how much it glows; the second colour.</summary>
    public uint Color,
        SecondColor;
    public uint Bones,
        Weights;

    public static uint Signed(Vector4 v) => Pack(Vector4.Clamp(v, -Vector4.One, Vector4.One) * 127);

    public static uint Unsigned(Vector4 v) => Pack(Vector4.Clamp(v, Vector4.Zero, Vector4.One) * 255);

    static uint Pack(Vector4 v) => Byte(v.X) | Byte(v.Y) << 8 | Byte(v.Z) << 16 | Byte(v.W) << 24;

    static uint Byte(float v) => (byte)(int)MathF.Round(v);
}

/// <summary>Triangles in one or more parts, each with its own material. Shared by all models that show them.</summary>
public sealed class Mesh : Asset
{
    public required MeshVertex[] Vertices { get; init; }

    /// <summary>Three corners a triangle, one list for each part.</summary>
    public required int[][] Parts { get; init; }
    public int Triangles => Parts.Sum(static part => part.Length) / 3;

    internal MeshBuffers? Buffers;
    (Vector3 Least, Vector3 Most)? _bounds;

    /// <summary>Whether the box around it lies wholly beyond one side of the picture, or behind the camera.</summary>
    internal bool IsOutOfSight(in Matrix4x4 toClip)
    {
        var (least, most) = _bounds ??= Measure();
        var beyond = ~0;
        for (var corner = 0; corner < 8; corner++)
        {
            var at = new Vector3((corner & 1) == 0 ? least.X : most.X, (corner & 2) == 0 ? least.Y : most.Y, corner < 4 ? least.Z : most.Z);
            var p = Vector4.Transform(at, toClip);
            beyond &= (p.X < -p.W ? 1 : 0) | (p.X > p.W ? 2 : 0) | (p.Y < -p.W ? 4 : 0) | (p.Y > p.W ? 8 : 0) | (p.W < 0 ? 16 : 0);
        }
        return beyond != 0;
    }

    (Vector3, Vector3) Measure()
    {
        var least = new Vector3(float.MaxValue);
        var most = -least;
        foreach (ref readonly var vertex in Vertices.AsSpan())
        {
            least = Vector3.Min(least, vertex.Position);
            most = Vector3.Max(most, vertex.Position);
        }
        return (least, most);
    }
}
