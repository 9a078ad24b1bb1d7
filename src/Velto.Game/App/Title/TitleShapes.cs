using SkiaSharp;
using static Velto.Outline;

namespace Velto;

/// <summary>The pictures of the title: the game's name and the isle with its castle above the clouds.</summary>
static class TitleShapes
{
    const string Navy = "0D3560",
        Gold = "FFF8D8@.15 > FFD463@.5 > F0A030@.52 > FFE7A0@.9",
        GoldLine = "F2C562/0 > FFEDB5 > F2C562/0";

    internal static void Define()
    {
        Add(
            "title_name",
            new(960, 330),
            24,
            static pen =>
            {
                pen.Edged(Diamond(480, 88, 60, 116), "DFFBFF > 49B9F2", Navy, 10).Fill(Shape(450, 88, 480, 30, 510, 88), "FFFFFF", 0.6f);
                foreach (var side in (int[])[-1, 1])
                    pen.Edged(Wing(480, side), "FFF3C4 > E79A2E", Navy, 9);
                Letters(pen, "VELTO", 480, 262, 216, 14);
            }
        );
        Add(
            "title_line",
            new(960, 140),
            20,
            static pen =>
            {
                // So small, a single edge leaves the letters open.
                pen.Logo("ISLES OF THE TIDE CROWN", 480, 65, 58, "0B2D55", "0B2D55", 15, 0.5f, 7);
                pen.Logo("ISLES OF THE TIDE CROWN", 480, 62, 58, "FFFFFF@.35 > FFE7A0", "14437A", 12, 0.5f, 7);
                pen.Fill(
                    Shape(120, 110, 410, 110, 426, 102, 442, 110, 518, 110, 534, 102, 550, 110, 840, 110, 840, 115, 120, 115),
                    ((Ink)"FFFFFF/0 > FFF0B8 > FFFFFF/0").Across
                );
            }
        );
        Add(
            "title_start",
            new(600, 110),
            24,
            static pen =>
            {
                pen.Fill(Hex(0, 2, 600, 106, 60), ((Ink)"061821/.2 > 061821/.92 > 061821/.2").Across);
                foreach (var y in (int[])[2, 108])
                    pen.Fill(Box(60, y - 1.5f, 480, 3), ((Ink)GoldLine).Across).Fill(Spark(300, y, 20), "FFEDB5");
            }
        );
        Add("spark", new(32), 1, static pen => pen.Fill(Spark(16, 16, 16), "FFFFFF"));
        Add("title_bird_up", new(28, 16), 1, static pen => pen.Fill(Trace("M0 1Q10 2 14 9Q18 2 28 1Q19 6 14 14Q9 6 0 1Z"), "FFFFFF"));
        Add("title_bird_down", new(28, 16), 1, static pen => pen.Fill(Trace("M0 13Q7 4 14 9Q21 4 28 13Q20 9 14 14Q8 9 0 13Z"), "FFFFFF"));
        Add(
            "title_cloud",
            new(420, 130),
            2,
            static pen =>
                Cloud(pen, "C9CBEA", "FFFFFF > F2F6FB", Pill(8, 62, 404, 60), (96, 66, 46), (172, 54, 54), (258, 62, 48), (332, 78, 36))
        );
        Drawings.AddGradient("title_sea", "BFEFF0 > 6FD3D8@.12 > 45B6CF@.4 > 2F7FB4");
        Add(
            "title_glint",
            new(640, 60),
            2,
            static pen => pen.Fill(Trace("M0 30Q320 0 640 30Q320 60 0 30Z"), ((Ink)"FFFFFF/0 > FFFDF0/.85 > FFFFFF/0").Across)
        );
        Drawings.Add(
            new()
            {
                Name = "title_haze",
                Size = new(8, 380),
                Margin = 4,
                FollowsHeight = true,
                Draw = static (pen, s) => pen.Fill(Box(-4, 0, s.X + 8, s.Y + 4), "0B3350/0 > 0A2A44/.6@.45 > 061821/.92"),
            }
        );
        Add("title_isle", new(1080, 1040), 2, Isle);
        Drawings.AddGradient("title_sky", "1F74C4 > 5FBBE6@.36 > CDEFF3@.7 > FFE6BE");
    }

    /// <summary>A picture of its own, for only that can be repeated; its left and right ends meet.</summary>
    internal static Texture Waves()
    {
        const int Width = 512,
            Height = 256;
        var pixels = new SKBitmap(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(pixels);
        canvas.Clear(SKColors.Transparent);
        var pen = new Pen(canvas);
        foreach (
            var (x, y, length) in (ReadOnlySpan<(float, float, float)>)
                [
                    (40, 14, 90),
                    (300, 30, 130),
                    (170, 58, 110),
                    (430, 76, 120),
                    (60, 104, 150),
                    (320, 130, 100),
                    (180, 166, 140),
                    (420, 196, 130),
                    (30, 226, 120),
                ]
        )
        foreach (var start in (float[])[x, x - Width])
            pen.Fill(Crest(start, y, length), "FFFFFF", 0.8f);
        return Texture.Of(pixels, "title waves");
    }

    static SKPath Crest(float x, float y, float length)
    {
        var middle = x + length / 2;
        var end = x + length;
        return Trace(FormattableString.Invariant($"M{x} {y}Q{middle} {y - 9} {end} {y}Q{middle} {y - 3} {x} {y}Z"));
    }

    static void Add(string name, Vector2 size, float margin, Action<Pen> draw) => Drawings.Add(name, size, margin, (pen, _) => draw(pen));

    static void Letters(Pen pen, string text, float middle, float baseline, float size, float gap)
    {
        pen.Logo(text, middle, baseline + 6, size, "0B2D55", "0B2D55", 34, 0.5f, gap);
        pen.Logo(text, middle, baseline, size, "FFFFFF", "FFFFFF", 17, 0.5f, gap);
        pen.Logo(text, middle, baseline, size, Gold, "1B5C9C", 7, 0.5f, gap);
    }

    static SKPath Wing(float x, int side) =>
        Trace(
            FormattableString.Invariant(
                $"M{x + side * 46} 98C{x + side * 120} 42 {x + side * 230} 44 {x + side * 330} 90C{x + side * 240} 70 {x + side * 150} 78 {x + side * 92} 120C{x + side * 72} 122 {x + side * 56} 114 {x + side * 46} 98Z"
            )
        );

    static SKPath Spark(float x, float y, float r)
    {
        var w = r * 0.16f;
        return Shape(x, y - r, x + w, y - w, x + r, y, x + w, y + w, x, y + r, x - w, y + w, x - r, y, x - w, y - w);
    }

    // Shaded below, lit from above.
    static void Cloud(Pen pen, Ink shade, Ink light, SKPath body, params ReadOnlySpan<(float X, float Y, float Radius)> tufts)
    {
        foreach (var (x, y, radius) in tufts)
        {
            using var tuft = Disc(x, y, radius);
            body = body.Op(tuft, SKPathOp.Union);
        }
        pen.Fill(body, shade)
            .Inside(
                body,
                () =>
                {
                    using var lit = new SKPath(body);
                    lit.Transform(SKMatrix.CreateTranslation(-6, -26));
                    pen.Fill(lit, light);
                }
            );
    }

    // Everything has a lit left and a shaded right side.
    static void Isle(Pen pen)
    {
        pen.Fill(
            Shape(60, 628, 1020, 628, 968, 712, 838, 770, 760, 868, 640, 900, 560, 1030, 470, 908, 352, 872, 286, 772, 130, 722),
            "A58A80 > 7C6A7E"
        );
        pen.Fill(Shape(560, 628, 1020, 628, 968, 712, 838, 770, 760, 868, 640, 900, 560, 1030, 600, 800), "6E5C72", 0.55f);
        pen.Fill(Shape(286, 772, 352, 700, 400, 790, 352, 872), "C2A698", 0.5f).Fill(Shape(130, 722, 220, 660, 286, 772), "C2A698", 0.4f);
        pen.Fill(
            Shape(
                40,
                604,
                96,
                580,
                984,
                580,
                1040,
                604,
                1014,
                652,
                900,
                640,
                820,
                664,
                700,
                644,
                560,
                668,
                420,
                642,
                300,
                662,
                180,
                640,
                66,
                650
            ),
            "5E9C63 > 4B8458"
        );
        pen.Fill(Shape(40, 604, 96, 566, 984, 566, 1040, 604), "8CC47A > 74B06C");

        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(110, 0.8f), (176, 0.86f), (904, 0.9f), (962, 1.05f)])
            Tree(pen, x, 574, size);
        Tower(pen, 540, 28, 178, 92, 580, 126);
        Tower(pen, 438, 226, 325, 64, 580, 84);
        Tower(pen, 642, 197, 305, 68, 580, 90);
        Tower(pen, 490, 298, 375, 52, 580, 68);
        Tower(pen, 597, 318, 378, 46, 580, 62);
        pen.Fill(Box(327, 479, 451, 103), "F4F2EC > E4E2E6").Fill(Box(640, 479, 138, 103), "C9C8DA", 0.5f);
        for (var x = 327; x < 770; x += 32)
            pen.Fill(Box(x, 466, 18, 14), x < 640 ? "F4F2EC" : "DEDDE4");
        pen.Fill(Trace("M522 582V528Q540 500 558 528V582Z"), "3D5068");
        Tower(pen, 356, 327, 410, 54, 582, 70);
        Tower(pen, 724, 331, 410, 54, 582, 70);
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(250, 1.1f), (452, 0.98f), (632, 0.9f), (690, 1.1f), (850, 1.15f)])
            Tree(pen, x, 590, size);
    }

    static void Tower(Pen pen, float x, float peak, float eaves, float width, float foot, float roof)
    {
        var left = x - width / 2;
        var half = roof / 2;
        pen.Fill(Box(left, eaves, width, foot - eaves), "F8F6F0 > E9E7E8")
            .Fill(Box(x + width * 0.12f, eaves, width * 0.38f, foot - eaves), "C9C8DA", 0.55f);
        pen.Fill(
            Shape(
                left - 5,
                eaves,
                left + width + 5,
                eaves,
                left + width + 5,
                eaves + 14,
                left + width,
                eaves + 24,
                left,
                eaves + 24,
                left - 5,
                eaves + 14
            ),
            "DCDAE2"
        );
        pen.Fill(Shape(x - 2.5f, peak, x, peak - 30, x + 2.5f, peak), "F2C562");
        pen.Fill(Shape(x, peak - 6, x + half, eaves, x - half, eaves), "6DB0E8 > 4C8FD2")
            .Fill(Shape(x, peak - 6, x + half, eaves, x + half * 0.15f, eaves), "2F66A8", 0.55f);
        foreach (var side in (int[])[-1, 1])
        {
            var middle = x + side * width * 0.2f;
            var w = width * 0.06f;
            pen.Fill(
                Shape(
                    middle,
                    eaves + 44,
                    middle + w,
                    eaves + 50,
                    middle + w,
                    eaves + 66,
                    middle,
                    eaves + 72,
                    middle - w,
                    eaves + 66,
                    middle - w,
                    eaves + 50
                ),
                "3D5068"
            );
        }
    }

    static void Tree(Pen pen, float x, float foot, float size)
    {
        pen.Fill(Box(x - 5 * size, foot - 22 * size, 10 * size, 22 * size), "8A6650");
        for (var i = 0; i < 3; i++)
        {
            var y = foot - (18 + i * 34) * size;
            var half = (40 - i * 9) * size;
            var high = 62 * size;
            pen.Fill(Shape(x, y - high, x + half, y, x - half, y), "5FAE7C > 3F8E6A")
                .Fill(Shape(x, y - high, x + half, y, x + half * 0.1f, y), "2C6C5C", 0.5f);
        }
    }
}
