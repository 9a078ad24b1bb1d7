using System.Runtime.CompilerServices;
using SkiaSharp;
using static Velto.Outline;

namespace Velto;

/// <summary>The balloons, plates and buttons of stories, and the marks over people's heads.</summary>
static class StoryShapes
{
    const string Deep = "061821",
        Paper = "FFFFFF > FFFDF6@.6 > F3EEDD",
        Gold = "FFEDB5 > F2C562",
        GoldLine = "A8691F > FFEDB5 > F2C562 > FFEDB5 > A8691F";
    const string Drop = "M128 26C156 74 196 112 196 162A68 68 0 0 1 60 162C60 112 100 74 128 26Z";
    const string Heart = "M128 222C60 172 24 134 24 90A54 54 0 0 1 128 68A54 54 0 0 1 232 90C232 134 196 172 128 222Z";
    const string Bang = "M100 22H156L144 162H112ZM128 180A26 26 0 1 0 128 232A26 26 0 1 0 128 180Z";
    const string Query =
        "M58 88C58 44 88 22 128 22S198 46 198 84C198 128 150 128 150 166H106C106 112 152 114 152 86C152 72 142 64 128 64S104 74 104 88ZM128 182A25 25 0 1 0 128 232A25 25 0 1 0 128 182Z";
    const string Note = "M96 44L216 22V168A36 32 0 1 1 190 137V74L122 87V194A36 32 0 1 1 96 163Z";
    const string Vein = "M86 26H116C116 92 92 116 26 116V86C74 86 86 74 86 26Z";
    const string Twinkle = "M128 16Q138 118 240 128Q138 138 128 240Q118 138 16 128Q118 118 128 16Z";
    const string Blue = "BDF4FF > 2F9CF0",
        Red = "FF8A6A > D9203A",
        Yellow = "FFF7C0 > FFB300";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Add("balloon", 1050, 454, Balloon);
        Add("balloon_angry", 1082, 530, AngryBalloon);
        Add("haze", 108, 38, static pen => pen.Fill(Box(-4, 0, 116, 42), "061821/0 > 061821/.85"));
        Add("name", 560, 76, static pen => Plate(pen, Hex(2, 2, 556, 72), "2F7486 > 0D2D3A"));
        Add("face", 172, 172, static pen => pen.Fill(Cut(2, 2, 168, 168, 20), "8FDDE0 > 2F7486"));
        Add(
            "face_rim",
            172,
            172,
            static pen => pen.Line(Cut(4, 4, 164, 164, 14), Deep, 14, isRound: true).Line(Cut(4, 4, 164, 164, 14), Gold, 7)
        );
        Add(
            "button",
            220,
            92,
            static pen => pen.Fill(Hex(2, 2, 216, 86), "2E6475 > 123643", 0.9f).Line(Hex(2, 2, 216, 86), "CFF4F4", 3.5f)
        );
        Add("skip", 44, 44, static pen => pen.Edged(Trace("M3 8L21 22 3 36ZM23 8L41 22 23 36Z"), "FFFFFF", Deep, 5));
        Add("play", 44, 44, static pen => pen.Edged(Trace("M10 7L36 22 10 37Z"), "FFFFFF", Deep, 5));
        Add(
            "auto",
            150,
            52,
            static pen =>
                pen.Edged(Hex(2, 2, 146, 48), "FFC04D > F2701A", "A83F0B", 4)
                    .Text("AUTO", 75, 37, 30, TextFace.Heavy, "FFFFFF", "B4560A", 5, anchor: 0.5f)
        );
        Add("answer", 920, 170, Answer);
        Add(
            "heading",
            900,
            110,
            static pen => pen.Fill(Box(0, 94, 900, 4), ((Ink)GoldLine).Across).Edged(Diamond(450, 96, 34, 26), Gold, Deep, 5)
        );
        Add(
            "card",
            600,
            600,
            static pen => pen.Edged(Cut(6, 6, 588, 588, 36, 10), Paper, "F2C562", 10).Line(Cut(22, 22, 556, 556, 28), "59C0C5", 2, 0.6f)
        );
        Add("title_ground", 108, 192, static pen => pen.Fill(Box(-4, -4, 116, 200), "061821/.7 > 0A2531/.92@.42 > 061821/.7"));
        DefineMarks();
    }

    static void DefineMarks()
    {
        Mark("amazed", Blue, Drop);
        Mark("exclamation", Red, Bang);
        Mark("question", "9ADCFF > 1F76D2", Query);
        Mark("happy", "FFD86A > F2701A", Note);
        Mark("sing", "D6B8FF > 8A3FE0", Note, (-46, 26, 0.72f, -10), (50, -26, 0.72f, 12));
        Mark("heart", "FFA8D0 > F0306A", Heart);
        Mark("angry", Red, Vein, (0, 0, 1, 0), (0, 0, 1, 90), (0, 0, 1, 180), (0, 0, 1, 270));
        Mark("impatience", Blue, Drop, (-66, -22, 0.46f, 170), (14, -46, 0.5f, 205), (58, 44, 0.46f, 250));
        Mark("surprise", Yellow, Bang, (-62, 14, 0.74f, -26), (0, -12, 0.9f, 0), (62, 14, 0.74f, 26));
        Mark("yearing", Yellow, Twinkle, (-26, 18, 0.8f, 0), (66, -62, 0.45f, 0), (74, 70, 0.3f, 0));
        Add("mark_panic", 256, 256, Tangle);
        Add("mark_silence", 256, 256, Silence);
    }

    // Its upper part stays free for the name and the face.
    static void Balloon(Pen pen)
    {
        using var paper = Cut(8, 72, 1034, 368, 36, 12);
        pen.Fill(Cut(8, 80, 1034, 368, 36, 12), Deep, 0.35f).Edged(paper, Paper, "17485A", 10);
        pen.Line(Cut(22, 86, 1006, 340, 29, 6), "59C0C5", 2, 0.55f);
        pen.Line(Line(false, 1028, 350, 1028, 397, 999, 426, 952, 426), "E0A038", 5, isRound: true);
    }

    static void AngryBalloon(Pen pen)
    {
        const int Spikes = 26;
        var points = new float[Spikes * 4];
        for (var i = 0; i < Spikes * 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / Spikes);
            var reach =
                i % 2 != 0 ? 0
                : i % 6 == 0 ? 44
                : 28;
            // Between an ellipse and a box, so that the corners hold text.
            var toEdge = MathF.Pow(MathF.Pow(MathF.Abs(sin), 6) + MathF.Pow(MathF.Abs(cos), 6), -1f / 6);
            points[2 * i] = 541 + cos * toEdge * (496 + reach);
            points[2 * i + 1] = 300 + sin * toEdge * (182 + reach);
        }
        pen.Edged(Shape(points), Paper, "C92B38", 14);
    }

    static void Answer(Pen pen)
    {
        pen.Fill(Hex(4, 12, 912, 156, 48), Deep, 0.4f);
        Plate(pen, Hex(4, 4, 912, 156, 48), "2F7486 > 123643");
        pen.Line(Hex(18, 15, 884, 134, 41), "FFFFFF", 1.5f, 0.25f).Fill(Diamond(52, 82, 18, 26), Gold).Fill(Diamond(868, 82, 18, 26), Gold);
    }

    static void Plate(Pen pen, SKPath shape, Ink face) => pen.Fill(shape, face).Line(shape, ((Ink)GoldLine).Across, 4);

    static void Tangle(Pen pen)
    {
        using var line = Trace("M30 150C10 70 150 20 190 80S110 210 70 160S130 50 190 110S170 220 120 180S100 80 160 100S250 150 220 190");
        pen.Line(line, "FFFFFF", 40, isRound: true).Line(line, Deep, 24, isRound: true).Line(line, "D9A8FF > 8A3FE0", 13, isRound: true);
    }

    static void Silence(Pen pen)
    {
        pen.Edged(Trace("M84 56H172A68 68 0 0 1 172 192H136L92 228 98 192H84A68 68 0 0 1 84 56Z"), "FFFFFF", Deep, 14);
        for (var dot = -1; dot <= 1; dot++)
            pen.Fill(Disc(128 + dot * 56, 124, 17), "2E4A55");
    }

    /// <summary>One shape or several copies of it, in a dark and a white outline: they must stand out against any place.</summary>
    static void Mark(string name, Ink ink, string outline, params (float X, float Y, float Scale, float Degrees)[] copies) =>
        Add(
            $"mark_{name}",
            256,
            256,
            pen =>
            {
                SKPath[] shapes = copies is []
                    ? [Trace(outline)]
                    : [.. copies.Select(copy => Moved(Trace(outline), copy.X, copy.Y, copy.Scale, copy.Degrees))];
                foreach (var shape in shapes)
                    pen.Line(shape, "FFFFFF", 30, isRound: true);
                foreach (var shape in shapes)
                    pen.Edged(shape, ink, Deep, 14);
            }
        );

    static SKPath Moved(SKPath shape, float x, float y, float scale, float degrees)
    {
        const float Middle = 128;
        shape.Transform(SKMatrix.CreateScale(scale, scale, Middle, Middle));
        shape.Transform(SKMatrix.CreateRotationDegrees(degrees, Middle, Middle));
        shape.Transform(SKMatrix.CreateTranslation(x, y));
        return shape;
    }

    static void Add(string name, float width, float height, Action<Pen> draw) =>
        Drawings.Add($"story_{name}", new(width, height), 8, (pen, _) => draw(pen));
}
