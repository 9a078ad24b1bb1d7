namespace Velto;

/// <summary>The tide under the isles: facets that are bright in the middle and fade into the open sea, with a glint here and there.</summary>
public class MapWater : Graphic
{
    static readonly Color Shallow = Color.Parse("66D8E0"),
        Deep = Color.Parse("3A9FD6"),
        Glint = Color.Parse("E8FFFF70");

    /// <summary>The side of one.</summary>
    public float Facet { get; set; } = 100;

    protected override void Build(ShapeBuilder shape)
    {
        var half = (int)(Object.Size.X / Facet / 2);
        for (var row = -half; row < half; row++)
        for (var column = -half; column < half; column++)
        {
            var near = 1 - new Vector2(column, row).Length() / half;
            if (near <= 0)
                continue;
            var corner = Corner(column, row + 1);
            var opposite = Corner(column + 1, row);
            AddFacet(shape, Corner(column, row), corner, opposite, near);
            AddFacet(shape, corner, Corner(column + 1, row + 1), opposite, near);
            if (Scatter(corner) < near * 0.7f)
                AddGlint(shape, Vector2.Lerp(corner, opposite, 0.3f) - new Vector2(Facet * 0.2f));
        }
    }

    Vector2 Corner(int column, int row)
    {
        var shift = new Vector2(Scatter(new(column, row)), Scatter(new(row + 0.5f, column)));
        return (new Vector2(column, row) + (shift - new Vector2(0.5f)) * 0.5f) * Facet;
    }

    void AddFacet(ShapeBuilder shape, Vector2 a, Vector2 b, Vector2 c, float near)
    {
        var middle = (a + b + c) / 3 / Facet;
        var swell = MathF.Sin(middle.X * 0.7f + 2 * MathF.Sin(middle.Y * 0.45f)) * MathF.Cos(middle.Y * 0.6f);
        var color = Color.Mix(Deep, Shallow, near * (0.72f + 0.2f * swell + 0.14f * Scatter(middle)));
        color *= this.Color; // the time of day
        shape.Triangle(new(a, default, color), new(b, default, color), new(c, default, color));
    }

    void AddGlint(ShapeBuilder shape, Vector2 at)
    {
        var along = new Vector2(Facet * (0.1f + 0.14f * Scatter(at)), 0);
        var up = new Vector2(0, Facet * 0.022f);
        shape.Quad(Tip(at - along), Tip(at + up), Tip(at + along), Tip(at - up));

        ShapeBuilder.Corner Tip(Vector2 place) => new(place, default, Glint * this.Color);
    }

    /// <summary>From 0 to 1, and always the same for a place.</summary>
    static float Scatter(Vector2 at) => MathF.Abs(MathF.Sin(Vector2.Dot(at, new(12.9898f, 78.233f))) * 437.585f) % 1;
}
