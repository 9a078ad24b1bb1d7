using SkiaSharp;

namespace Velto.Content;

/// <summary>A tree of light inside a magic circle, seen from above: its boughs lead from node to node, and leaves fill what is between them.</summary>
sealed class PaintedTree(SkillTreeNodePositionData shape)
{
    const int SIZE = 2048;
    const float PER_UNIT = SIZE / SkillTreeContent.PICTURE_SIDE;

    // Wood, its edge and glow, and leaves from the inner to the outer ones.
    static readonly Dictionary<string, uint[]> Colours = new()
    {
        ["tree-r"] = [0x3E8F94, 0x9FE6E4, 0x59C0C5, 0x2F8F8C, 0x6FD6C0, 0xD8FFF4],
        ["tree-sr"] = [0x6C5AC8, 0xC9B8FF, 0x8A5FE0, 0x5B4BC0, 0xA98CF4, 0xF2DCFF],
        ["tree-ssr"] = [0xB87A30, 0xFFE9A8, 0xF2A63A, 0xC98A34, 0xFFD27A, 0xFFF6D8],
    };

    readonly Chance _chance = new(5);
    readonly uint[] _colours = Colours[shape.name];
    readonly Dictionary<int, SKPoint> _places = shape.nodePositions.ToDictionary(
        static node => node.id,
        static node => At(node.pos.X, node.pos.Z)
    );

    static SKPoint At(float x, float z) => new(SIZE / 2f + x * PER_UNIT, SIZE / 2f - z * PER_UNIT);

    uint Wood => _colours[0];
    uint Edge => _colours[1];
    uint Glow => _colours[2];

    public SKBitmap Paint()
    {
        var picture = new SKBitmap(new SKImageInfo(SIZE, SIZE, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        Circle(canvas);
        var boughs = Boughs().ToArray();
        foreach (var bough in boughs)
            Shine(canvas, bough);
        foreach (var bough in boughs.Where(static bough => bough.Leafy))
            Foliage(canvas, bough, 0.55f);
        foreach (var bough in boughs)
            bough.Fill(canvas, Ink.Of(Wood, 105), Ink.Of(Edge, 190));
        foreach (var bough in boughs)
            Vein(canvas, bough);
        foreach (var bough in boughs.Where(static bough => bough.Leafy))
            Foliage(canvas, bough, 1);
        return picture;
    }

    // ---- the circle on the ground

    void Circle(SKCanvas canvas)
    {
        var middle = At(0, 0.02f);
        canvas.Glow(Ink.Of(Glow, 60), middle.X, middle.Y, SIZE * 0.48f, SIZE * 0.48f);
        foreach (
            var (radius, width, alpha) in ((float, float, int)[])
                [(0.655f, 3, 150), (0.635f, 1.5f, 110), (0.565f, 1.5f, 110), (0.33f, 2, 90), (0.318f, 1, 70)]
        )
        {
            using var paint = Ink.Stroke(Ink.Of(Edge, alpha), width);
            canvas.DrawCircle(middle, radius * PER_UNIT, paint);
        }
        Star(canvas, middle, 0.565f, 8, 3);
        Star(canvas, middle, 0.318f, 6, 2);
        for (var i = 0; i < 72; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 5, middle.X, middle.Y);
            canvas.Translate(middle.X, middle.Y - 0.6f * PER_UNIT);
            canvas.Line(Ink.Of(Edge, 130), 3, Rune(i));
            canvas.Restore();
        }
    }

    void Star(SKCanvas canvas, SKPoint middle, float radius, int corners, int step)
    {
        using var paint = Ink.Stroke(Ink.Of(Edge, 46), 2);
        for (var i = 0; i < corners; i++)
            canvas.DrawLine(Corner(i), Corner(i + step), paint);

        SKPoint Corner(int i)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / corners);
            return new(middle.X + sin * radius * PER_UNIT, middle.Y - cos * radius * PER_UNIT);
        }
    }

    // A stem with two strokes of three kinds each: nine letters that nobody can read.
    static string Rune(int i) =>
        $"M0,-18 V18 {((string[])["M0,-18 L11,-7", "M0,-6 L12,-16", "M-9,-12 H9"])[i % 3]} {((string[])["M0,4 L11,14", "M0,8 L-11,0", "M-8,12 H8"])[i * 5 / 3 % 3]}";

    // ---- wood

    sealed record Bough(SKPoint From, SKPoint Out, SKPoint In, SKPoint To, float Thick, float Thin, bool Leafy)
    {
        public SKPoint Along(float t)
        {
            var u = 1 - t;
            float a = u * u * u,
                b = 3 * u * u * t,
                c = 3 * u * t * t,
                d = t * t * t;
            return new(a * From.X + b * Out.X + c * In.X + d * To.X, a * From.Y + b * Out.Y + c * In.Y + d * To.Y);
        }

        public SKPoint Across(float t)
        {
            var way = Along(Math.Min(t + 0.02f, 1)) - Along(Math.Max(t - 0.02f, 0));
            var length = Math.Max(way.Length, 0.001f);
            return new(-way.Y / length, way.X / length);
        }

        public void Fill(SKCanvas canvas, SKColor wood, SKColor edge)
        {
            const int steps = 14;
            var left = new SKPoint[steps + 1];
            var right = new SKPoint[steps + 1];
            for (var i = 0; i <= steps; i++)
            {
                var t = (float)i / steps;
                var half = float.Lerp(Thick, Thin, t) / 2;
                var at = Along(t);
                var across = Across(t);
                left[i] = new(at.X + across.X * half, at.Y + across.Y * half);
                right[steps - i] = new(at.X - across.X * half, at.Y - across.Y * half);
            }
            using var outline = new SKPathBuilder();
            outline.AddPoly([.. left, .. right], close: true);
            using var shape = outline.Detach();
            using var fill = Ink.Fill(wood);
            using var line = Ink.Stroke(edge, 2.5f);
            canvas.DrawPath(shape, fill);
            canvas.DrawPath(shape, line);
        }
    }

    IEnumerable<Bough> Boughs()
    {
        var parents = _places
            .Keys.Where(static id => id > 0)
            .ToDictionary(static id => id, static id => Math.Max(0, SkillTreeNodeUtils.GetParentId(id)));
        foreach (var (id, parent) in parents)
        {
            var from = _places[parent];
            var to = _places[id];
            var before = parent == 0 ? new SKPoint(from.X, from.Y + 100) : _places[parents[parent]];
            var after =
                parents.Where(pair => pair.Value == id).Select(pair => (SKPoint?)_places[pair.Key]).FirstOrDefault()
                ?? new SKPoint(2 * to.X - from.X, 2 * to.Y - from.Y);
            yield return new(
                from,
                Ahead(from, before, to, 0.2f),
                Ahead(to, after, from, 0.2f),
                to,
                Width(parent == 0 ? id : parent),
                Width(id),
                id >= 4
            );
        }
        for (var i = -3; i <= 3; i++)
        {
            var from = _places[0];
            var end = new SKPoint(from.X + i * 62, from.Y + 150 - Math.Abs(i) * 26);
            yield return new(from, new(from.X + i * 8, from.Y + 60), new(end.X - i * 12, end.Y - 60), end, 26, 3, false);
        }

        float Width(int id) => 7 + 5 * MathF.Sqrt(Beyond(id));
        int Beyond(int id) => parents.Where(pair => pair.Value == id).Sum(pair => 1 + Beyond(pair.Key));

        static SKPoint Ahead(SKPoint at, SKPoint behind, SKPoint to, float share) =>
            new(at.X + (to.X - behind.X) * share, at.Y + (to.Y - behind.Y) * share);
    }

    void Shine(SKCanvas canvas, Bough bough) => Light(canvas, bough, Ink.Of(Glow, 120), bough.Thick + 26, 26);

    // Sap that shines through the wood.
    void Vein(SKCanvas canvas, Bough bough) => Light(canvas, bough, Ink.Of(Edge, 130), bough.Thin * 0.4f, 5);

    static void Light(SKCanvas canvas, Bough bough, SKColor colour, float width, float spread)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, spread);
        using var paint = Ink.Stroke(colour, width);
        paint.MaskFilter = blur;
        using var way = new SKPathBuilder();
        way.MoveTo(bough.From);
        way.CubicTo(bough.Out, bough.In, bough.To);
        using var path = way.Detach();
        canvas.DrawPath(path, paint);
    }

    // ---- leaves

    void Foliage(SKCanvas canvas, Bough bough, float light)
    {
        var count = light < 1 ? 26 : 11;
        for (var i = 0; i < count; i++)
        {
            var t = _chance.Next();
            var side = _chance.Next() < 0.5f ? -1 : 1;
            var at = bough.Along(t);
            var across = bough.Across(t);
            var away = bough.Thin / 2 + _chance.Next() * (light < 1 ? 84 : 46);
            var angle = MathF.Atan2(across.Y * side, across.X * side) + (_chance.Next() - 0.5f) * 1.5f;
            var size = (12 + 16 * _chance.Next()) * (light < 1 ? 1.15f : 0.85f);
            var colour = _colours[(light < 1 ? 3 : 4) + (int)(_chance.Next() * 1.99f)];
            Leaf(
                canvas,
                new(at.X + across.X * side * away, at.Y + across.Y * side * away),
                angle,
                size,
                Ink.Of(colour, light < 1 ? 95 : 150)
            );
        }
    }

    static void Leaf(SKCanvas canvas, SKPoint at, float angle, float size, SKColor colour)
    {
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.RotateRadians(angle);
        canvas.Scale(size / 10);
        canvas.Draw(colour, "M0,0 C4,-6 12,-6 18,0 C12,6 4,6 0,0Z");
        canvas.Restore();
    }
}
