namespace Velto;

/// <summary>The shapes around the tree: a bowl of sky, the plane that carries its picture, and crystals that float about it.</summary>
/// <remarks>The tree's own space: y is ahead, and -z towards the viewer above.</remarks>
static class SkillTreeScenery
{
    const int SECTORS = 40,
        RINGS = 14,
        CRYSTALS = 22;
    const float SKY_RADIUS = 4,
        GOLDEN_ANGLE = 2.4f;

    /// <summary>How far the bowl reaches up from its lowest point, in radians; its picture is spread evenly over that.</summary>
    const float SKY_REACH = 2.3f;

    public static Mesh Sky()
    {
        var mesh = new Shaper();
        for (var ring = 0; ring < RINGS; ring++)
        for (var sector = 0; sector < SECTORS; sector++)
            mesh.Square(At(ring, sector), At(ring + 1, sector), At(ring + 1, sector + 1), At(ring, sector + 1), Color.White);
        return mesh.Build("sky");

        static (Vector3, Vector2) At(int ring, int sector)
        {
            var share = (float)ring / RINGS;
            var (sin, cos) = MathF.SinCos(MathF.Tau * sector / SECTORS);
            var (out_, down) = MathF.SinCos(share * SKY_REACH);
            return (new Vector3(cos * out_, sin * out_, down) * SKY_RADIUS, new Vector2(0.5f) + new Vector2(cos, -sin) * share / 2);
        }
    }

    public static Mesh Plane()
    {
        const float half = SkillTreeContent.PICTURE_SIDE / 2;
        var mesh = new Shaper();
        mesh.Square(
            (new(-half, -half, 0), new(0, 1)),
            (new(-half, half, 0), new(0, 0)),
            (new(half, half, 0), new(1, 0)),
            (new(half, -half, 0), new(1, 1)),
            Color.White
        );
        return mesh.Build("plane");
    }

    /// <summary>Below and beside the tree, larger the farther they are.</summary>
    public static Mesh Crystals()
    {
        var mesh = new Shaper();
        for (var i = 0; i < CRYSTALS; i++)
        {
            var (sin, cos) = MathF.SinCos(i * GOLDEN_ANGLE);
            var away = 0.62f + 1.3f * i / CRYSTALS;
            var size = 0.035f + 0.05f * (i * 0.618f % 1) + 0.03f * away;
            Crystal(mesh, new(cos * away, sin * away, 0.1f + 0.9f * (i * 0.7549f % 1)), size, i * 1.3f);
        }
        return mesh.Build("crystals");
    }

    static void Crystal(Shaper mesh, Vector3 at, float size, float turn)
    {
        const int sides = 5;
        var lean = Turn.Degrees(MathF.Sin(turn) * 30, MathF.Cos(turn) * 30, turn * 50);
        for (var i = 0; i < sides; i++)
        {
            var light = 0.45f + 0.55f * MathF.Abs(MathF.Cos(i * 1.7f + turn));
            var colour = new Color(light, light, light);
            var left = Side(i);
            var right = Side(i + 1);
            mesh.Triangle((Put(new(0, 0, -2.6f)), new(0.5f, 0)), (Put(left), new(0, 0.6f)), (Put(right), new(1, 0.6f)), colour);
            mesh.Triangle((Put(new(0, 0, 1.5f)), new(0.5f, 1)), (Put(right), new(1, 0.6f)), (Put(left), new(0, 0.6f)), colour);
        }

        Vector3 Put(Vector3 corner) => at + Vector3.Transform(corner * size, lean);

        static Vector3 Side(int i)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
            return new(cos, sin, 0);
        }
    }

    /// <summary>Collects triangles that are seen from both sides.</summary>
    sealed class Shaper
    {
        static readonly uint Whole = MeshVertex.Unsigned(Vector4.UnitX);
        readonly List<MeshVertex> _corners = [];
        readonly List<int> _triangles = [];

        public void Square((Vector3, Vector2) a, (Vector3, Vector2) b, (Vector3, Vector2) c, (Vector3, Vector2) d, Color color)
        {
            Triangle(a, b, c, color);
            Triangle(a, c, d, color);
        }

        public void Triangle((Vector3, Vector2) a, (Vector3, Vector2) b, (Vector3, Vector2) c, Color color)
        {
            foreach (var (at, uv) in (ReadOnlySpan<(Vector3, Vector2)>)[a, b, c])
            {
                _triangles.Add(_corners.Count);
                _corners.Add(
                    new()
                    {
                        Position = at,
                        Normal = -Vector3.UnitZ,
                        Uv = uv,
                        Color = MeshVertex.Unsigned(new(color.R, color.G, color.B, 0)),
                        Weights = Whole,
                    }
                );
            }
        }

        public Mesh Build(string name) =>
            new()
            {
                Name = name,
                Vertices = [.. _corners],
                Parts =
                [
                    [.. _triangles],
                ],
            };
    }
}
