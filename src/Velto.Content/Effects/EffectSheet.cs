/*
 * Paints an atlas of 2048 by 1792 pixels and returns it encoded. Make walks the shapes by enum
 * number and gives the outer Draw a cell; that runs the inner Draw once per layer on a grey bitmap
 * and then weaves the three results into red, green and blue. The inner Draw hands path strings to
 * Solid, Sign, Line or Soft, or calls a shape's own method with the layer. Shapes are given in a
 * space of 256 by 256 with y pointing down. Random shapes make a new Chance for every layer,
 * because the layers must line up.
 */
using SkiaSharp;

namespace Velto.Content;

using static Ink;
using static Numbers;

/// <summary>Draws the sheet with all shapes that effects consist of, each in three layers: red the tone (grey body, white heat), green the crisp shape, blue its halo.</summary>
static class EffectSheet
{
    /// <summary>
    /// Eight columns and seven rows give cells 0 to 55. The double-sized MagicCircle covers 46, 47,
    /// 54 and 55, so a shape with one of those numbers would be painted over.
    /// </summary>
    const int CELL = 256, COLUMNS = 8, ROWS = 7;
    /// <summary>
    /// The order is the channel order: Tone is 0 and lands in red, Shape in green, Halo in blue.
    /// Reordering the names swaps the channels of the finished sheet.
    /// </summary>
    enum Layer { Tone, Shape, Halo }

    public static byte[] Make()
    {
        var whole = new SKBitmap(new SKImageInfo(CELL * COLUMNS, CELL * ROWS, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        // The enum number alone fixes the cell, row by row: number 10 goes to column 2, row 1, at
        // pixel 512,256. Moving a value in EffectShape therefore moves its picture. MagicCircle
        // ends the loop and is drawn apart.
        for (var i = 0; i < (int)EffectShape.MagicCircle; i++) Draw(whole, i % COLUMNS * CELL, i / COLUMNS * CELL, CELL, (EffectShape)i);
        // Takes the last two columns and rows, from pixel 1536,1280 to the lower right corner.
        Draw(whole, (COLUMNS - 2) * CELL, (ROWS - 2) * CELL, CELL * 2, EffectShape.MagicCircle);
        // The bitmap is released only after Png has produced its bytes.
        using (whole) return whole.Png();
    }

    /// <summary>
    /// Fills the square at left, top in whole and touches no pixel outside it; the caller keeps the
    /// square within the bitmap, since the writes below go through a raw pointer without a bounds
    /// check.
    /// </summary>
    static void Draw(SKBitmap whole, int left, int top, int size, EffectShape shape)
    {
        // GetValues returns the layers in ascending order, so the index in this array is the
        // channel index. ToArray makes the drawing happen here, once, rather than at each pixel
        // read.
        var layers = Enum.GetValues<Layer>().Select(layer =>
        {
            var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Gray8, SKAlphaType.Opaque));
            using var canvas = new SKCanvas(picture);
            // Black means nothing in a layer, so an untouched layer gives zero in its channel.
            canvas.Clear(SKColors.Black);
            // Lets the shapes keep their 256 units at any cell size: the scale is 1 for a normal
            // cell and 2 for MagicCircle at 512 pixels.
            canvas.Scale(size / 256f);
            Draw(canvas, layer, shape);
            return picture.Bytes;
        }).ToArray();
        var pixels = whole.GetPixelSpan();
        var row = whole.RowBytes;
        unsafe
        {
            fixed (byte* start = pixels)
                for (var y = 0; y < size; y++)
                    for (var x = 0; x < size; x++)
                    {
                        // Rows are stepped by RowBytes, which may be more than width times four; a
                        // pixel is four bytes in the order red, green, blue, alpha.
                        var to = start + (top + y) * row + (left + x) * 4;
                        // Length divided by size is the true row length of the grey bitmap, so
                        // padding at the end of its rows does not shear the picture.
                        for (var k = 0; k < 3; k++) to[k] = layers[k][y * (layers[k].Length / size) + x];
                        // Alpha carries no shape: the pixels are opaque and the three channels
                        // hold the data.
                        to[3] = 255;
                    }
        }
    }

    static void Draw(SKCanvas canvas, Layer layer, EffectShape shape)
    {
        // A shape without a case draws nothing and leaves its cell black in all three colour
        // channels.
        switch (shape)
        {
            case EffectShape.Dot: Solid("M190,128 A62,62 0 1 1 66,128 A62,62 0 1 1 190,128Z", 0.48f, 20); break;
            case EffectShape.Star: Solid(Star(4, 120, 15), 0.56f, 9); break;
            case EffectShape.BigStar: Solid(Star(8, 118, 34), 0.55f, 9); break;
            case EffectShape.Ray: Solid(Star(2, 122, 12), 0.5f, 5); break;
            case EffectShape.Spark: Solid("M128,8 L142,108 L134,248 L122,248 L114,108Z", 0.55f, 6, 0, -20); break;
            case EffectShape.Shard: Solid("M128,20 L178,96 L150,232 L96,196 L78,92Z", 0.45f, 8, -8, -8); break;
            case EffectShape.Drop: Solid("M128,14 C146,84 196,128 190,178 C186,222 160,240 128,240 C96,240 70,222 66,178 C60,128 110,84 128,14Z", 0.42f, 9, -16, 26); break;
            // Heat moved down by 48 at scale 0.36 puts its foot at 128 + 48 + 0.36 * 116, about
            // 218. The body's foot is at 128 + 16.8 + 0.72 * 116, about 228, so the white stays
            // inside the grey.
            case EffectShape.Flame: Solid("M140,8 C150,60 206,96 204,164 C203,214 168,244 126,244 C80,244 50,210 52,164 C54,128 78,112 80,72 C98,84 106,96 108,112 C128,86 136,50 140,8Z", 0.36f, 10, -2, 48, 0.72f); break;
            case EffectShape.Moon: Solid("M30,190 C20,60 160,0 232,70 C160,50 80,90 30,190Z", 0.6f, 8, 2, -6); break;
            // A heat of 0 leaves the rock plain grey without a white core; Plus and Arrow do the
            // same.
            case EffectShape.Rock: Solid("M70,60 L150,30 L214,86 L206,180 L130,226 L46,168Z", 0, 5); break;
            case EffectShape.Leaf: Solid("M128,16 C200,70 200,180 128,240 C56,180 56,70 128,16Z", 0.4f, 7, -12, -12); break;
            case EffectShape.Plus: Solid("M100,28 L156,28 L156,100 L228,100 L228,156 L156,156 L156,228 L100,228 L100,156 L28,156 L28,100 L100,100Z", 0, 11); break;
            case EffectShape.Arrow: Solid("M128,24 L232,128 L232,190 L128,92 L24,190 L24,128Z", 0, 9); break;
            case EffectShape.Heart: Solid("M128,226 C60,170 22,132 22,86 C22,30 104,22 128,80 C152,22 234,30 234,86 C234,132 196,170 128,226Z", 0.2f, 7, -48, -44); break;
            case EffectShape.Bolt: Solid("M160,10 L66,140 L118,140 L92,246 L192,104 L136,104Z", 0.5f, 9); break;
            // Ten corners 36 degrees apart, by turns at 116 and 54 from the middle, make five
            // points, the first one straight up.
            case EffectShape.FiveStar: Solid(Spiked(10, static i => i % 2 == 0 ? 116 : 54), 0.35f, 7, -4, -6); break;
            case EffectShape.Shield: Sign("M128,22 C160,42 190,48 218,48 C220,140 196,200 128,236 C60,200 36,140 38,48 C66,48 96,42 128,22Z", "M128,66 L128,190 M80,110 L176,110", 1); break;
            case EffectShape.Blade: Sign("M128,8 L160,44 L156,160 L196,160 L196,194 L146,194 L146,246 L110,246 L110,194 L60,194 L60,160 L100,160 L96,44Z", "M128,50 L128,156", 1); break;
            case EffectShape.Skull:
                Sign("M128,24 C250,24 240,160 184,176 L184,228 L72,228 L72,176 C16,160 6,24 128,24Z", Disc(90, 118, 13) + Disc(166, 118, 13) + "M128,156 L128,164 M108,198 L108,224 M148,198 L148,224", 0);
                break;
            case EffectShape.Padlock:
                // The second contour lies within the shackle, and the even-odd fill in Sign turns
                // it into a hole.
                Sign("M46,112 L66,112 C60,-14 196,-14 190,112 L210,112 L210,234 L46,234Z M100,112 L156,112 C162,32 94,32 100,112Z", Disc(128, 160, 7) + "M128,160 L128,200", 0);
                break;
            case EffectShape.Paper: Sign("M100,30 L156,30 C226,50 214,170 176,222 L80,222 C42,170 30,50 100,30Z", Disc(128, 170, 8) + Disc(128, 164, 20), 1); break;
            case EffectShape.Coin: Sign(Disc(128, 128, 100), "M128,86 L128,170", 1); break;
            case EffectShape.Question: Line("M80,86 C80,20 180,24 176,86 C174,122 128,118 128,160 M128,214 L128,215", 40); break;
            case EffectShape.Hex: Line(Spiked(6, static _ => 112), 12, fill: 0.3f); break;
            case EffectShape.Bubble: Line(Disc(128, 128, 108) + "M60,104 C66,80 82,64 106,56", 11, fill: 0.22f); break;
            // Four corners make one tooth, two out at 116 and two in at 94, so 48 corners give
            // twelve teeth.
            case EffectShape.Cog: Line(Spiked(48, static i => i % 4 < 2 ? 116 : 94) + Disc(128, 128, 70), 8); break;
            // A spoke is one unbroken line, so the pen returns to 66 between the two barbs instead
            // of lifting.
            case EffectShape.Flake: Line(Spokes(6, static _ => [(0, 0), (0, 112), (0, 66), (0.3f, 94), (0, 66), (-0.3f, 94)]), 13); break;
            // Each arm turns by 0.17 and grows by 4.1 per point: the last, k = 23, is 3.91 radians
            // round at a radius of about 112.
            case EffectShape.Swirl: Line(Spokes(3, static _ => [.. Enumerable.Range(0, 24).Select(static k => (k * 0.17f, 18 + k * 4.1f))]), 12); break;
            case EffectShape.Crack:
                // Made inside the case, so that each layer starts the same run of numbers; one
                // shared by the layers would go on where the last stopped and give each of them
                // other cracks.
                var chance = new Chance(11);
                // Even spokes reach 4 * 30 = 120 and odd ones 88. The spokes take their numbers
                // before the ring does, so changing their point count also changes the ring.
                Line(Spokes(9, i => [.. Enumerable.Range(0, 5).Select(k => (chance.Between(-0.2f, 0.2f), k * (i % 2 == 0 ? 30f : 22)))]) + Spiked(9, _ => chance.Between(34, 58)), 4.5f);
                break;
            case EffectShape.Haze: Soft(Radial(1, 0.72f, 0.28f, 0.07f, 0), null); break;
            case EffectShape.Veil: Veil(canvas, layer); break;
            // Each spoke is a wedge that the fill closes back to the middle. Odd ones are twice as
            // wide as even ones, 0.12 against 0.06 radians to either side.
            case EffectShape.Sunburst: Soft(Radial(1, 0.85f, 0.4f, 0), Spokes(14, static i => [(0, 0), (-0.06f - i % 2 * 0.06f, 127), (0.06f + i % 2 * 0.06f, 127)])); break;
            case EffectShape.Burst: Burst(canvas, layer); break;
            case EffectShape.Ring: Rings(canvas, layer); break;
            case EffectShape.BrokenRing: Arcs(canvas, layer); break;
            case EffectShape.Smoke: Smoke(canvas, layer); break;
            case EffectShape.Slash: Slash(canvas, layer); break;
            case EffectShape.Beam: Beam(canvas, layer); break;
            case EffectShape.Blob: Blob(canvas, layer); break;
            case EffectShape.MagicCircle: Circle(canvas, layer); break;
        }

        // The body is the shape at four fifths in grey, the heat a smaller one in white, moved a little.
        void Solid(string path, float hot, float halo, float x = 0, float y = 0, float body = 0.80f)
        {
            using var outline = Path(path);
            if (layer == Layer.Tone)
            {
                // The body takes only about a third of the shift, so the heat moves within it and
                // the two do not slide together. It is painted first, or it would cover the heat.
                Scaled(outline, body, x * 0.35f, y * 0.35f, 0.5f);
                if (hot > 0) Scaled(outline, hot, x, y, 1);
            }
            else if (layer == Layer.Shape) Paint(canvas, outline, 1);
            else { Paint(canvas, outline, 1, halo); Paint(canvas, outline, 0.8f, halo / 2); }
        }

        // A plate with a rim and marks on it, white or in the rim's colour.
        void Sign(string path, string marks, float white)
        {
            using SKPath outline = Path(path), drawn = Path(marks);
            // Has an effect only where a plate has an inner contour; the strokes below follow both
            // contours either way.
            outline.FillType = SKPathFillType.EvenOdd;
            Paint(canvas, outline, layer == Layer.Tone ? 0.5f : 1, layer == Layer.Halo ? 7 : 0);
            // Rim and marks exist in the tone alone. Shape and halo show the bare plate, so marks
            // never cut holes in it.
            if (layer != Layer.Tone) return;
            using SKPaint rim = Brush(0, 0, 24), pen = Brush(white, 0, 24);
            // The stroke of 24 is centred on the outline: 12 units darken the plate, and the outer
            // 12 fall on black and do not show.
            canvas.DrawPath(outline, rim);
            canvas.DrawPath(drawn, pen);
        }

        // Drawn with a pen whose middle is hot; what it encloses may be tinted.
        void Line(string path, float width, float fill = 0)
        {
            using var drawn = Path(path);
            // The tint goes under the pen, so the line stays fully white. Only the shape layer
            // gets it.
            if (layer == Layer.Shape && fill > 0) Paint(canvas, drawn, fill);
            using SKPaint pen = layer == Layer.Tone ? Brush(0.5f, 0, width * 0.6f) : Brush(1, layer == Layer.Halo ? 5 : 0, width), heat = Brush(1, 0, width * 0.22f);
            canvas.DrawPath(drawn, pen);
            // Drawn over the wider grey pen. For a width of 12 the shape is 12 wide, the grey 7.2
            // and the heat about 2.6.
            if (layer == Layer.Tone) canvas.DrawPath(drawn, heat);
        }

        // Light without an edge, and never white.
        void Soft(SKShader light, string? within)
        {
            // Takes over the shader from the caller and releases it, also when the halo layer
            // returns early.
            using var shader = light;
            if (layer == Layer.Halo) return;
            // An alpha of 140 over black caps the tone at 140 of 255, near the grey of a solid
            // body.
            using var brush = new SKPaint { IsAntialias = true, Shader = shader, Color = SKColors.White.WithAlpha(layer == Layer.Tone ? (byte)140 : (byte)255) };
            // Without a path the light fills the whole cell.
            using var area = Path(within ?? "M0,0 L256,0 L256,256 L0,256Z");
            canvas.DrawPath(area, brush);
        }

        void Scaled(SKPath path, float scale, float x, float y, float white)
        {
            canvas.Save();
            // The call nearest to the drawing acts first: the middle moves to the origin, is
            // scaled there, and goes back with the shift added. The shift itself is thus not
            // scaled.
            canvas.Translate(128 + x, 128 + y);
            canvas.Scale(scale);
            canvas.Translate(-128, -128);
            Paint(canvas, path, white);
            canvas.Restore();
        }
    }

    /// <summary>
    /// The greys are spread evenly from the middle to 126. Clamp carries the last one on into the
    /// corners, so a list must end in 0 to leave them black.
    /// </summary>
    static SKShader Radial(params float[] whites) => SKShader.CreateRadialGradient(new(128, 128), 126, [.. whites.Select(Grey)], SKShaderTileMode.Clamp);
    /// <summary>
    /// Two half circles, because an arc that ends where it starts draws nothing. The space at the
    /// end lets paths be joined.
    /// </summary>
    static string Disc(int x, int y, int radius) => $"M{x + radius},{y} A{radius},{radius} 0 1 1 {x - radius},{y} A{radius},{radius} 0 1 1 {x + radius},{y}Z ";
    /// <summary>
    /// One spoke holds all corners, each with its own angle, and Z closes it. Corner 0 points up
    /// and the rest follow clockwise.
    /// </summary>
    static string Spiked(int corners, Func<int, float> radius) => Spokes(1, _ => [.. Enumerable.Range(0, corners).Select(i => (i * Whole / corners, radius(i)))]) + "Z ";

    // Lines around the middle, each given as if it pointed up.
    static string Spokes(int count, Func<int, (float Angle, float Radius)[]> spoke) => string.Concat(Enumerable.Range(0, count).SelectMany(i => spoke(i).Select((point, k) =>
        $"{(k == 0 ? 'M' : 'L')}{128 + Sin(i * Whole / count + point.Angle) * point.Radius:F2},{128 - Cos(i * Whole / count + point.Angle) * point.Radius:F2} ")));

    /// <summary>
    /// Expects 0 to 1 and cuts off the fraction, so 0.5 becomes 127.
    /// </summary>
    static SKColor Grey(float white) => new((byte)(white * 255), (byte)(white * 255), (byte)(white * 255));

    /// <summary>
    /// A stroke of 0 means a filled shape and a blur of 0 a crisp edge. The caller disposes the
    /// paint.
    /// </summary>
    static SKPaint Brush(float white, float blur = 0, float stroke = 0)
    {
        var paint = stroke > 0 ? Stroke(Grey(white), stroke) : Fill(Grey(white));
        if (blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        return paint;
    }

    static void Paint(SKCanvas canvas, SKPath path, float white, float blur = 0)
    {
        using var brush = Brush(white, blur);
        canvas.DrawPath(path, brush);
    }

    /// <summary>
    /// The waist is the control point between two tips, which the curve bends towards without
    /// touching. With tips 4, reach 120 and waist 15, the sides come in to about 50; with 2 tips,
    /// as in Ray, to half the waist.
    /// </summary>
    static string Star(int tips, float reach, float waist)
    {
        var path = "";
        // Runs one step past the last tip, back to the first, because the side between them needs
        // its curve too.
        for (var i = 0; i <= tips; i++)
        {
            float angle = i * Whole / tips - Pi / 2, between = angle - Pi / tips, x = 128 + Cos(angle) * reach, y = 128 + Sin(angle) * reach;
            path += i == 0 ? $"M{x},{y}" : $" Q{128 + Cos(between) * waist},{128 + Sin(between) * waist} {x},{y}";
        }
        return path + "Z";
    }

    static void Burst(SKCanvas canvas, Layer layer)
    {
        if (layer == Layer.Tone) { Spikes(0.84f, 0.5f); Spikes(0.62f, 1); }
        else Spikes(1, 1, layer == Layer.Halo ? 10 : 0);

        void Spikes(float size, float white, float blur = 0)
        {
            // Started anew for every call, so that the grey and white copies are the same jagged
            // outline at two sizes and fit into each other.
            var chance = new Chance(17);
            var path = "";
            for (var i = 0; i < 28; i++)
            {
                // Of 28 corners, seven are long points up to 122, seven shorter ones up to 96, and
                // the fourteen odd ones are the notches near 56.
                var radius = size * (i % 4 == 0 ? 122 * chance.Between(0.86f, 1) : i % 2 == 0 ? 96 * chance.Between(0.86f, 1) : 56 * chance.Between(0.9f, 1.1f));
                path += $"{(i == 0 ? 'M' : 'L')}{128 + Cos(i * Whole / 28) * radius},{128 + Sin(i * Whole / 28) * radius} ";
            }
            using var outline = Path(path + "Z");
            Paint(canvas, outline, white, blur);
        }
    }

    static void Rings(SKCanvas canvas, Layer layer)
    {
        // The white line sits one unit further out than the grey one, so the heat leans to the
        // outer edge.
        if (layer == Layer.Tone) { Ring(108, 0.5f, 9); Ring(109, 1, 3); }
        else Ring(108, 1, layer == Layer.Shape ? 15 : 20, layer == Layer.Halo ? 8 : 0);
        void Ring(float radius, float white, float width, float blur = 0) { using var brush = Brush(white, blur, width); canvas.DrawCircle(128, 128, radius, brush); }
    }

    static void Arcs(SKCanvas canvas, Layer layer)
    {
        for (var i = 0; i < 5; i++)
        {
            // Each arc lies 3 units further in than the one before, and is thinner and 3 degrees
            // shorter: the last is inset by 30, has 0.52 of the width and sweeps 40 degrees.
            var frame = new SKRect(18 + i * 3, 18 + i * 3, 238 - i * 3, 238 - i * 3);
            var wide = 1 - i * 0.12f;
            // The white line starts 4 degrees later and ends 4 degrees sooner than the grey, which
            // leaves the arc's ends grey.
            if (layer == Layer.Tone) { Arc(8, 52, 0.5f, 8); Arc(12, 44, 1, 3); }
            else Arc(8, 52, 1, 14, layer == Layer.Halo ? 7 : 0);
            void Arc(float from, float sweep, float white, float width, float blur = 0) { using var brush = Brush(white, blur, width * wide); canvas.DrawArc(frame, i * 72 + from, sweep - i * 3, false, brush); }
        }
    }

    static void Smoke(SKCanvas canvas, Layer layer)
    {
        var chance = new Chance(5);
        List<(float X, float Y, float Radius)> puffs = [(128, 136, 66)];
        // Eight puffs on an ellipse overlap the large one in the middle. They share one grey, so
        // the overlaps melt into a single cloud.
        for (var i = 0; i < 8; i++) puffs.Add((128 + Cos(i * Whole / 8 + 0.3f) * 62, 134 + Sin(i * Whole / 8 + 0.3f) * 56, chance.Between(32, 46)));
        using var brush = Brush(layer == Layer.Tone ? 0.5f : 1, layer == Layer.Halo ? 3 : 0);
        foreach (var (x, y, radius) in puffs)
            if (layer == Layer.Tone) canvas.DrawCircle(x - radius * 0.13f, y - radius * 0.20f, radius * 0.86f, brush);           // light from the upper left
            else canvas.DrawCircle(x, y, radius + (layer == Layer.Halo ? 3 : 0), brush);
    }

    // From left to right along the blow, its edge above, teeth on the inner side.
    static void Slash(SKCanvas canvas, Layer layer)
    {
        // The tone uses two flatter combs, grey and then white, with the tooth pattern of the
        // shape.
        if (layer == Layer.Shape) Comb(150, 90, 1, 1);
        else if (layer == Layer.Tone) { Comb(140, 80, 0.74f, 0.5f); Comb(110, 50, 0.36f, 1); }
        else
        {
            // The halo has no teeth: it is brightest at 0.08 * 256, about y = 20, where the combs
            // have their upper edge, and fades downwards.
            using var glow = Fade(new(0, 0), new(0, 256), (0, SKColors.Black), (0.08f, Grey(0.8f)), (0.45f, Grey(0.34f)), (1, SKColors.Black));
            canvas.DrawRect(0, 0, 256, 256, glow);
        }

        void Comb(float inner, float teeth, float deep, float white)
        {
            var chance = new Chance(29);
            var path = $"M0,20 L256,20 L256,{inner}";
            for (var i = 0; i < 12; i++)
            {
                // Twelve teeth run from right to left and shrink to about half. The term edge
                // offsets the flattening by deep, so that flat combs still hang from the line at y
                // = 20.
                float x = 250 - i * 20.5f, less = (1 - i * 0.045f) * deep, edge = 20 * (1 - deep);
                // A tip, then a notch 13 units on. The first tip of the shape lies between 199.5
                // and 240, its notch at 93.
                path += $" L{x},{(inner + teeth * chance.Between(0.55f, 1)) * less + edge} L{x - 13},{inner * 0.62f * less + edge}";
            }
            using var outline = Path(path + " L0,30Z");
            Paint(canvas, outline, white);
        }
    }

    static void Beam(SKCanvas canvas, Layer layer)
    {
        // Returns before the fade at the top, which is meant for the shape and halo layers only.
        if (layer == Layer.Tone) { Column(0.56f, 0.5f); Column(0.36f, 1); return; }
        if (layer == Layer.Shape) Column(0.70f, 1);
        else using (var glow = Fade(new(0, 0), new(256, 0), (0, SKColors.Black), (0.5f, SKColors.White), (1, SKColors.Black))) canvas.DrawRect(0, 0, 256, 256, glow);
        // Laid over what is already there: black at the top edge, gone at 0.45 * 256, about y =
        // 115.
        using var top = Fade(new(0, 0), new(0, 256), (0, SKColors.Black), (0.45f, SKColors.Empty), (1, SKColors.Empty));
        canvas.DrawRect(0, 0, 256, 256, top);

        void Column(float wide, float white)
        {
            using var brush = Fade(new(128 - 128 * wide, 0), new(128 + 128 * wide, 0), (0, SKColors.Black), (0.10f, Grey(white)), (0.90f, Grey(white)), (1, SKColors.Black));
            // Keeps the brighter of old and new. The black ends of the narrow white column would
            // otherwise wipe out the wider grey one beneath.
            brush.BlendMode = SKBlendMode.Lighten;
            canvas.DrawRect(0, 0, 256, 256, brush);
        }
    }

    // Rays side by side, each of its own height: as one even wall it would be a box. Its ends meet.
    static void Veil(SKCanvas canvas, Layer layer)
    {
        if (layer == Layer.Halo) return;
        for (var x = 0; x < 256; x++)
        {
            // The factors 9 and 14 are whole numbers, so both waves return to their start after
            // 256 columns and the sides join without a seam. The sum over 4 keeps ray within 0 to
            // 1.
            float around = x * Whole / 256, ray = (2 + Sin(around * 9) + Sin(around * 14 + 2)) / 4, white = (0.35f + 0.65f * ray) * (layer == Layer.Tone ? 0.55f : 1);
            // A ray ends between 0.4 and 1 of the cell's height, about 102 to 256 units; taller
            // rays are also brighter.
            using var brush = Fade(new(0, 0), new(0, 256 * (0.4f + 0.6f * ray)), (0, Grey(0.85f * white)), (0.25f, Grey(0.42f * white)), (0.5f, Grey(0.2f * white)), (0.75f, Grey(0.06f * white)), (1, SKColors.Black));
            canvas.DrawRect(x, 0, 1, 256, brush);
        }
    }

    static void Blob(SKCanvas canvas, Layer layer)
    {
        // Tone and halo stay black, so the blob has neither heat nor glow.
        if (layer != Layer.Shape) return;
        // White out to 0.80 * 124, about 99 units, then falling to black at the rim.
        using var soft = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(128, 128), 124, [SKColors.White, SKColors.White, SKColors.Black], [0, 0.80f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(128, 128, 124, soft);
    }

    static void Circle(SKCanvas canvas, Layer layer)
    {
        // The tone uses white pens of about half the width, so the lines have a hot middle and no
        // grey body.
        float wide = layer == Layer.Tone ? 0.55f : 1.05f, blur = layer == Layer.Halo ? 5 : 0;
        foreach (var (radius, width) in ((float, float)[])[(120, 5), (112, 1.8f), (88, 2.4f), (50, 2.2f), (20, 3)])
            using (var line = Brush(1, blur, width * wide)) canvas.DrawCircle(128, 128, radius, line);
        using (var line = Brush(1, blur, 2.6f * wide))
            for (var i = 0; i < 2; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 45, 128, 128);
                // Half of 123 times the root of two is about 87, so the corners just stay inside
                // the ring at 88. The second square, turned by 45 degrees, makes a star of eight
                // points.
                canvas.DrawRect(128 - 61.5f, 128 - 61.5f, 123, 123, line);
                canvas.Restore();
            }
        // The half step puts the small circles at 22.5 degrees and on, into the notches between
        // the star's points.
        using (var line = Brush(1, blur, 2 * wide))
            for (var i = 0; i < 8; i++) canvas.DrawCircle(128 + Cos((i + 0.5f) * Whole / 8) * 69, 128 + Sin((i + 0.5f) * Whole / 8) * 69, 5.5f, line);
        // Drawn at the top around 128,28, which is 100 from the middle and so between the rings at
        // 88 and 112. The rotation below carries them round.
        string[] runes = ["M128,21 L128,35 M122,26 L134,26", "M128,22 L134,34 L122,34Z", "M133,28 A5,5 0 1 1 123,28 A5,5 0 1 1 133,28 M128,21 L128,35", "M123,22 L133,34 M133,22 L123,34", "M123,34 L123,22 L133,28 L123,30"];
        // A new one per layer, so that tone, shape and halo pick the same 24 runes.
        var chance = new Chance(77);
        using var rune = Brush(1, blur, 2.4f * wide);
        for (var i = 0; i < 24; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 15, 128, 128);
            using var path = Path(chance.Of(runes));
            canvas.DrawPath(path, rune);
            canvas.Restore();
        }
    }
}
