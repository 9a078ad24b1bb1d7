namespace Velto;

/// <summary>The digits and words that spring from a hit.</summary>
static class NumberShapes
{
    const float DigitSize = 100;
    static readonly Vector2 DigitCell = new(68, 84);

    public static void Define()
    {
        for (var digit = 0; digit < 10; digit++)
        {
            // A gradient colours these; it leaves their edge a dark tone of its own hue.
            Digit($"damage_{digit}", digit, "FFFFFF", "33202C");
            Digit($"damage_special_{digit}", digit, "FFFFFF@.1 > FFE23A@.5 > FF5A9A", "4A0A38");
        }
        Word("damage_weak", "WEAK", 40, "F0401A", "FFFFFF");
        Word("damage_resist", "RESIST", 46, "5A48C8", "FFFFFF");
        Word("result_critical", "CRITICAL", 54, "FFF7C0@.2 > FF7A1A@.9", "5A1E00");
        Word("result_miss", "MISS", 60, "FFFFFF@.2 > 9FB4D0@.9", "1B2333");
        Word("result_break", "BREAK", 64, "E6FFFB@.2 > 2FC8F0@.9", "0B2E5A");
        Word("result_confusion", "MIXED UP", 48, "FFD9FF@.2 > B070FF@.9", "2A1458");
        Word("result_quick", "QUICK", 34, "FFFFFF@.2 > 3FF0D0@.9", "063E44");
        Word("result_dead", "DOWN", 34, "FFC8C0@.2 > E8283A@.9", "3A0808");
    }

    static void Digit(string name, int digit, Ink ink, Ink edge) =>
        Drawings.Add(
            name,
            DigitCell,
            12,
            (pen, s) =>
                pen.Text($"{digit}", 0, s.Y, DigitSize, TextFace.Black, edge, edge, DigitSize * 0.18f)
                    .Text($"{digit}", 0, s.Y - 5, DigitSize, TextFace.Black, ink, edge, DigitSize * 0.16f)
        );

    static void Word(string name, string word, float size, Ink ink, Ink edge) =>
        Drawings.Add(
            name,
            new(word.Length * size * 0.78f, size),
            size * 0.2f,
            (pen, s) => pen.Text(word, s.X / 2, size * 0.86f, size, TextFace.Black, ink, edge, size * 0.24f, 0.5f)
        );
}
