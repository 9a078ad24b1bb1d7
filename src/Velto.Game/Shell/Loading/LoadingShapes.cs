using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The little runner of the loading screen in its poses, and the two words that blink there.</summary>
static class LoadingShapes
{
    const string Deep = "061821",
        Fur = "FFF8DC > F2C562";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Pose("runner_step", static pen => Awake(Leg(Leg(pen, 62, 112, 44, 136, 26, 130), 98, 112, 116, 136, 136, 130)));
        Pose("runner_step_other", static pen => Awake(Leg(Leg(pen, 72, 112, 76, 142, 94, 142), 92, 112, 82, 138, 62, 142)));
        Pose(
            "runner_jump",
            static pen =>
                Face(Body(Leg(Leg(pen, 60, 108, 40, 124, 22, 116), 92, 114, 76, 136, 56, 138), 74, -1))
                    .Line(Line(false, 88, 68, 95, 60, 102, 68), Deep, 5, isRound: true)
                    .Line(Line(false, 112, 68, 119, 60, 126, 68), Deep, 5, isRound: true)
        );
        Pose(
            "runner_fall",
            static pen => Cross(Cross(Body(Leg(Leg(pen, 62, 50, 52, 26, 36, 20), 98, 50, 108, 26, 124, 22), 88, 1), 64, 96), 94, 96)
        );
        Word("text_loading", "NOW LOADING", 420, 64);
        Word("text_connecting", "CONNECTING", 210, 36);
    }

    static Pen Awake(Pen pen) => Face(Body(pen, 74, -1)).Fill(Disc(96, 66, 6), Deep).Fill(Disc(120, 66, 6), Deep);

    static Pen Body(Pen pen, float middle, float ears) =>
        pen.Edged(Shape(42, middle + ears * 34, 36, middle + ears * 72, 72, middle + ears * 48), Fur, Deep, 6)
            .Edged(Shape(92, middle + ears * 48, 118, middle + ears * 72, 120, middle + ears * 32), Fur, Deep, 6)
            .Edged(Disc(80, middle, 50), Fur, Deep, 6);

    static Pen Face(Pen pen) =>
        pen.Fill(Disc(86, 82, 7), "FF8A5C", 0.55f)
            .Fill(Disc(124, 82, 6), "FF8A5C", 0.55f)
            .Line(Line(false, 102, 80, 108, 85, 114, 80), Deep, 4, isRound: true);

    static Pen Leg(Pen pen, params ReadOnlySpan<float> joints) =>
        pen.Line(Line(false, joints), Deep, 16, isRound: true).Line(Line(false, joints), "F2C562", 9, isRound: true);

    static Pen Cross(Pen pen, float x, float y) =>
        pen.Line(Line(false, x - 7, y - 7, x + 7, y + 7), Deep, 5, isRound: true)
            .Line(Line(false, x - 7, y + 7, x + 7, y - 7), Deep, 5, isRound: true);

    static void Pose(string name, Action<Pen> draw) => Drawings.Add(name, new(160), 6, (pen, _) => draw(pen));

    static void Word(string name, string text, float width, float height) =>
        Drawings.Add(
            name,
            new(width, height),
            (pen, s) => pen.Text(text, s.X / 2, s.Y * 0.78f, s.Y * 0.78f, TextFace.Black, "FFFFFF > BFEBEA", Deep, s.Y * 0.12f, 0.5f)
        );
}
