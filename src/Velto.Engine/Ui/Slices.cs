namespace Velto;

using Corner = ShapeBuilder.Corner;

/// <summary>Lays a sprite over a rectangle: corners as they are, edges stretched, and only the part that is filled.</summary>
static class Slices
{
    public static void Add(ShapeBuilder shape, Sprite? sprite, bool isSliced)
    {
        if (sprite is null)
        {
            shape.Show(null);
            Plain(shape);
            return;
        }
        if (sprite.IsDestroyed)
            return;
        if (sprite.Drawing is { } drawing)
        {
            var pages = Engine.Current.Painter!.Pages;
            for (var layer = drawing; layer is not null; layer = layer.Over)
            {
                var cell = pages.Find(layer, shape.Area.Height, shape.Density, out var size);
                if (cell.Page is null)
                    continue;
                shape.Show(cell.Page);
                var border = isSliced ? layer.BorderAt(size.Y) : default;
                Grid(shape, size, border, layer.Margin, cell.Origin, new(cell.Scale), layer.Tint);
            }
            return;
        }
        var texture = sprite.Texture;
        shape.Show(texture);
        var area = sprite.Area;
        var per = Vector2.One / new Vector2(texture.Width, texture.Height);
        // Rows of a picture begin at the top, those of a canvas that cameras drew into at the bottom.
        var (origin, down) = texture.IsCanvas ? (area.Top * per.Y, -per.Y) : (1 - area.Top * per.Y, per.Y);
        var pixels = new Vector2(area.Width, area.Height) / Vector2.Max(sprite.Size, Vector2.One);
        Grid(
            shape,
            sprite.Size,
            isSliced ? sprite.Border : default,
            0,
            new(area.Left * per.X, origin),
            new(per.X * pixels.X, down * pixels.Y),
            null
        );
    }

    static void Plain(ShapeBuilder shape)
    {
        var a = shape.Area;
        var c = shape.Color;
        shape.Quad(
            new(new(a.Left, a.Bottom), new(0, 1), c),
            new(new(a.Left, a.Top), default, c),
            new(new(a.Right, a.Top), new(1, 0), c),
            new(new(a.Right, a.Bottom), Vector2.One, c)
        );
    }

    // "Size" is the sprite's own, in canvas pixels; uv = origin + pixels * scale, y down.
    static void Grid(ShapeBuilder shape, Vector2 size, Edges border, float margin, Vector2 origin, Vector2 scale, Ink? tint)
    {
        var area = shape.Area;
        Span<(float To, float From)> columns = stackalloc (float, float)[4],
            rows = stackalloc (float, float)[4 + (tint?.Stops.Length ?? 0)];
        var across = Cuts(columns, area.Width, size.X, border.Left, border.Right, margin);
        var down = Cuts(rows, area.Height, size.Y, border.Top, border.Bottom, margin);
        if (tint is { IsPlain: false })
            foreach (var (at, _) in tint.Stops)
                Insert(rows, ref down, at * area.Height);

        for (var y = 0; y + 1 < down; y++)
        {
            var upper = shape.Color;
            var lower = shape.Color;
            if (tint is not null)
            {
                upper *= tint.At(rows[y].To / area.Height);
                lower *= tint.At(rows[y + 1].To / area.Height);
            }
            for (var x = 0; x + 1 < across; x++)
                shape.Quad(
                    At(columns[x], rows[y + 1], lower),
                    At(columns[x], rows[y], upper),
                    At(columns[x + 1], rows[y], upper),
                    At(columns[x + 1], rows[y + 1], lower)
                );
        }

        Corner At((float To, float From) x, (float To, float From) y, Color colour) =>
            new(new(area.Left + x.To, area.Top - y.To), origin + new Vector2(x.From, y.From) * scale, colour);
    }

    // Where the rectangle is cut, and which place of the sprite belongs there.
    static int Cuts(Span<(float To, float From)> cuts, float length, float own, float first, float last, float margin)
    {
        if (first + last <= 0)
        {
            var stretch = own > 0 ? length / own : 1;
            cuts[0] = (-margin * stretch, -margin);
            cuts[1] = (length + margin * stretch, own + margin);
            return 2;
        }
        var fit = Math.Min(1, length / (first + last)); // narrower than its borders: they shrink
        cuts[0] = (-margin, -margin);
        cuts[1] = (first * fit, first);
        cuts[2] = (length - last * fit, own - last);
        cuts[3] = (length + margin, own + margin);
        return 4;
    }

    static void Insert(Span<(float To, float From)> cuts, ref int count, float at)
    {
        for (var i = 1; i < count; i++)
        {
            var before = cuts[i - 1];
            var after = cuts[i];
            if (at <= before.To + 0.01f || at >= after.To - 0.01f)
                continue;
            for (var k = count; k > i; k--)
                cuts[k] = cuts[k - 1];
            cuts[i] = (at, before.From + (after.From - before.From) * (at - before.To) / (after.To - before.To));
            count++;
            return;
        }
    }

    /// <summary>Leaves only the filled part of what was added.</summary>
    public static void Fill(ShapeBuilder shape, FillDirection direction, float part)
    {
        if (part >= 1)
            return;
        var a = shape.Area;
        if (direction == FillDirection.Clockwise)
        {
            Clock(shape, part);
            return;
        }
        var left = float.MinValue;
        var right = float.MaxValue;
        var bottom = float.MinValue;
        var top = float.MaxValue;
        switch (direction)
        {
            case FillDirection.Right:
                right = a.Left + a.Width * part;
                break;
            case FillDirection.Left:
                left = a.Right - a.Width * part;
                break;
            case FillDirection.Up:
                top = a.Bottom + a.Height * part;
                break;
            default:
                bottom = a.Top - a.Height * part;
                break;
        }
        var corners = shape.All;
        for (var i = 0; i + 3 < corners.Length; i += 4)
        {
            var low = corners[i];
            var high = corners[i + 2];
            for (var k = i; k < i + 4; k++)
            {
                ref var corner = ref corners[k];
                var at = new Vector2(Math.Clamp(corner.At.X, left, right), Math.Clamp(corner.At.Y, bottom, top));
                var share = (at - low.At) / Vector2.Max(high.At - low.At, new(1e-6f));
                corner.At = at;
                corner.Uv = low.Uv + (high.Uv - low.Uv) * share;
            }
        }
    }

    // From the top clockwise, as a fan of triangles about the middle.
    static void Clock(ShapeBuilder shape, float part)
    {
        var corners = shape.All;
        if (corners.Length != 4)
            throw new InvalidOperationException("Only a sprite without borders can be filled clockwise.");
        var low = corners[0];
        var high = corners[2];
        var middle = (low.At + high.At) / 2;
        var half = (high.At - low.At) / 2;
        shape.Reduce(0);
        Span<float> stops = [0, 0.125f, 0.375f, 0.625f, 0.875f, 1];
        for (var i = 1; i < stops.Length && stops[i - 1] < part; i++)
            shape.Triangle(At(middle), Edge(stops[i - 1]), Edge(Math.Min(part, stops[i])));

        Corner Edge(float turn)
        {
            var x = MathF.Sin(turn * MathF.Tau);
            var y = MathF.Cos(turn * MathF.Tau);
            return At(middle + new Vector2(x, y) / Math.Max(Math.Abs(x), Math.Abs(y)) * half);
        }
        Corner At(Vector2 at) =>
            new(at, low.Uv + (high.Uv - low.Uv) * ((at - low.At) / Vector2.Max(high.At - low.At, new(1e-6f))), low.Color);
    }
}
