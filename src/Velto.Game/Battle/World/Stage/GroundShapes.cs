namespace Velto;

/// <summary>The sprites that lie on the arena's ground: the lines of blows to come, and the ring around a target.</summary>
static class GroundShapes
{
    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Line("target_line_enemy", "FF1E2E", "FFE2B0");
        Line("target_line_player", "18A8FF", "E0FBFF");
        Drawings.Add("target_cursor", new(256), 2, Cursor);
    }

    // A thin beam with arrowheads that point to its top: the ground shows through, also where three of them meet.
    static void Line(string name, Ink beam, Ink light) =>
        Drawings.Add(
            name,
            new(70, 700),
            2,
            (pen, size) =>
            {
                const float STEP = 116,
                    WING = 19,
                    POINT = 44;
                var middle = size.X / 2;
                var shaft = Outline.Line(false, middle, POINT / 2, middle, size.Y);
                pen.Line(shaft, beam, 22, 0.3f).Line(shaft, beam, 9);
                for (var y = 6f; y + POINT < size.Y; y += STEP)
                    pen.Edged(
                        Outline.Shape(middle, y, middle + WING, y + POINT, middle, y + POINT * 0.7f, middle - WING, y + POINT),
                        light,
                        beam,
                        9
                    );
            }
        );

    static void Cursor(Pen pen, Vector2 size)
    {
        var radius = size.X / 2;
        pen.Canvas.Translate(radius, radius);
        pen.Line(Outline.Disc(0, 0, radius * 0.8f), "FFFFFF", 10).Line(Outline.Disc(0, 0, radius * 0.66f), "FFFFFF", 3, 0.7f);
        for (var tip = 0; tip < 4; tip++)
        {
            pen.Fill(Outline.Shape(-20, -radius, 20, -radius, 0, -radius * 0.56f), "FFFFFF");
            pen.Canvas.RotateDegrees(90);
        }
    }
}
