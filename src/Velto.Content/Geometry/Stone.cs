/*
 * Turns a set of planes into a closed convex body, given as flat sides with their corners. Box,
 * Pillar and Rough only choose the planes; the constructor lets Cut find the sides, adds a
 * slanting plane along the sharper edges and cuts again with the longer list. The first cut has to
 * come before the chamfers, because an edge is known only once two sides have corners in common.
 * With a bevel of 0 or less the first cut is the result.
 */
namespace Velto.Content;

/// <summary>A convex body cut out by planes, with chamfered edges that look worn: blocks, rocks, basalt, living stone.</summary>
sealed class Stone
{
    public readonly record struct Side(Vector3[] Corners, Vector3 Normal, bool IsChamfer);

    /// <summary>
    /// The body lies where Dot(p, Normal) is at most Distance. Normal must have length 1, or Cut
    /// would start from a wrong middle.
    /// </summary>
    readonly record struct Plane(Vector3 Normal, float Distance, bool IsChamfer = false);

    public IReadOnlyList<Side> Sides { get; }

    Stone(List<Plane> planes, float bevel)
    {
        var sides = Cut(planes);
        if (bevel > 0)
        {
            for (var i = 0; i < sides.Count; i++)
            for (var j = i + 1; j < sides.Count; j++)
            {
                Vector3 a = sides[i].Normal,
                    b = sides[j].Normal;
                // Normals less than about 16 degrees apart (cosine 0.96) meet in an edge too blunt
                // to chamfer.
                if (Vector3.Dot(a, b) > 0.96f)
                    continue;
                var distance = Vector3.Dot(sides[j].Corners[0], b);
                // Corners of side i that also lie in the plane of side j: two make a common edge,
                // one is only a touching corner.
                var shared = sides[i].Corners.Where(p => MathF.Abs(Vector3.Dot(p, b) - distance) < 1e-4f).Take(2).ToArray();
                if (shared.Length < 2)
                    continue;
                var between = Vector3.Normalize(a + b);
                // Leans half-way between both sides, bevel below their edge. On a cube of side 2
                // with bevel 0.1 the edge is 1.414 out and the plane 1.314, which takes 0.14 off
                // each side.
                planes.Add(new(between, Vector3.Dot(shared[0], between) - bevel, true));
            }
            sides = Cut(planes);
        }
        Sides = sides;
    }

    public static Stone Box(float width, float height, float depth, float bevel) =>
        new(
            [
                new(Vector3.UnitX, width / 2),
                new(-Vector3.UnitX, width / 2),
                new(Vector3.UnitY, height / 2),
                new(-Vector3.UnitY, height / 2),
                new(Vector3.UnitZ, depth / 2),
                new(-Vector3.UnitZ, depth / 2),
            ],
            bevel
        );

    /// <summary>An upright pillar with a slanting top.</summary>
    public static Stone Pillar(int sides, float radius, float height, Vector3 top, float bevel)
    {
        // The height is measured along the slanting normal, so the axis meets the top at height /
        // normal.Y. The foot lies at y = -0.4.
        List<Plane> planes = [new(Vector3.Normalize(top), height), new(-Vector3.UnitY, 0.4f)];
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Numbers.Whole / sides + 0.2f);
            planes.Add(new(new(cos, 0, sin), radius));
        }
        return new(planes, bevel);
    }

    /// <summary>An irregular one: six uneven sides and some more cuts.</summary>
    public static Stone Rough(Chance chance, Vector3 radius, int cuts, float bevel, float uneven = 0.25f, float deep = 0.86f)
    {
        List<Plane> planes = [];
        foreach (var axis in (Vector3[])[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ])
            Add(axis + new Vector3(chance.Between(-uneven, uneven), chance.Between(-uneven, uneven), chance.Between(-uneven, uneven)), 1);
        for (var i = 0; i < cuts; i++)
        {
            float z = chance.Between(-1, 1),
                flat = MathF.Sqrt(1 - z * z);
            var (sin, cos) = MathF.SinCos(chance.Next() * Numbers.Whole);
            Add(new(flat * cos, z, flat * sin), chance.Between(deep, 1.12f));
        }
        return new(planes, bevel);

        void Add(Vector3 normal, float distance)
        {
            // Carries a plane near the unit ball over to the ellipsoid: dividing by radius keeps
            // it in touch, and dividing by the length restores a unit normal. With radius (2, 1,
            // 1), UnitX at 1 becomes UnitX at 2.
            var stretched = Vector3.Normalize(normal) / radius;
            planes.Add(new(Vector3.Normalize(stretched), distance / stretched.Length()));
        }
    }

    // Each plane's side is what all other planes leave of a large square.
    static List<Side> Cut(List<Plane> planes)
    {
        List<Side> sides = [];
        foreach (var plane in planes)
        {
            // A normal close to Y would leave almost nothing of the cross product with Y, so X
            // stands in for it.
            var across = Vector3.Normalize(Vector3.Cross(plane.Normal, MathF.Abs(plane.Normal.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
            Vector3 along = Vector3.Cross(plane.Normal, across),
                middle = plane.Normal * plane.Distance;
            // Counter-clockwise seen from outside, an order the clipping keeps. The square reaches
            // 40 each way, so a body must stay well within that.
            List<Vector3> corners =
            [
                middle + (across + along) * 40,
                middle + (along - across) * 40,
                middle - (across + along) * 40,
                middle + (across - along) * 40,
            ];
            foreach (var other in planes)
            {
                if (other == plane || corners.Count < 3)
                    continue;
                List<Vector3> left = [];
                for (var k = 0; k < corners.Count; k++)
                {
                    Vector3 a = corners[k],
                        b = corners[(k + 1) % corners.Count];
                    float outsideA = Vector3.Dot(a, other.Normal) - other.Distance,
                        outsideB = Vector3.Dot(b, other.Normal) - other.Distance;
                    // Keeps corners on the inner side and adds a point where an edge crosses: with
                    // -1 at a and 3 at b it lies a quarter of the way along.
                    if (outsideA <= 1e-6f)
                        left.Add(a);
                    if (outsideA * outsideB < 0 && MathF.Abs(outsideA - outsideB) > 1e-9f)
                        left.Add(a + (b - a) * (outsideA / (outsideA - outsideB)));
                }
                corners = left;
            }
            // A plane that the others cut away entirely gives no side, so there can be fewer sides
            // than planes.
            if (corners.Count > 2)
                sides.Add(new([.. corners], plane.Normal, plane.IsChamfer));
        }
        return sides;
    }
}
