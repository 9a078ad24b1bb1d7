using SkiaSharp;

namespace Velto.Content;

using static Ink;

/// <summary>Paints the patches that clothes are cut from. Up is up on the body, the middle of a patch is in front.</summary>
sealed class Cloth(Sheet sheet, Look look)
{
    /// <summary>What folds and seams are darkened with.</summary>
    public static readonly SKColor Fold = new(24, 14, 60, 46);

    public Patch Plain(uint color) => sheet.Plain(color);

    /// <summary>Cloth with soft folds and whatever else is painted on it.</summary>
    public Patch Of(int width, int height, uint color, int folds = 0, Action<SKCanvas>? details = null) => sheet.Paint(width, height, canvas =>
    {
        canvas.Clear(Ink.Of(color));
        for (var i = 0; i < folds; i++)
        {
            var x = width * (i + 0.5f) / folds;
            canvas.Draw(Fold, $"M{x - 1.5f},0 L{x + width * 0.16f / folds},{height} L{x - width * 0.16f / folds},{height}Z");
        }
        details?.Invoke(canvas);
    });

    /// <summary>Cloth with a band and a thin line above its lower edge, bands at the sides if it is open, and a crest in its middle.</summary>
    public Patch Hemmed(int width, int height, uint color, uint band, float bandWidth, int folds, bool open = true, string crest = "", uint crestColor = 0, float crestSize = 1, float crestAt = 0.5f) =>
        sheet.Paint(width, height, canvas =>
        {
            canvas.Clear(Ink.Of(color));
            for (var i = 0; i < folds; i++)
            {
                float x = width * (i + 0.5f) / folds, wide = width * 0.20f / folds;
                canvas.Draw(Fold, $"M{x},{height * 0.05f} L{x + wide},{height} L{x - wide * 0.5f},{height}Z");
            }
            var trim = Ink.Of(band);
            canvas.Bar(trim, 0, height - bandWidth, width, bandWidth);
            canvas.Bar(trim, 0, height - bandWidth * 1.7f, width, bandWidth * 0.28f);
            if (open)
            {
                canvas.Bar(trim, 0, 0, bandWidth * 0.8f, height);
                canvas.Bar(trim, width - bandWidth * 0.8f, 0, bandWidth * 0.8f, height);
            }
            if (crest != "") Stamp(canvas, crest, crestColor, width / 2f, height * crestAt, crestSize);
        });

    /// <summary>The upper half of a coat: a panel in front with gold edges and buttons, seams at the sides, a yoke at the back.</summary>
    public Patch Coat(uint color, uint panel, float panelWidth = 0.060f, bool buttons = true)
    {
        const int WIDTH = 512, HEIGHT = 320;
        return sheet.Paint(WIDTH, HEIGHT, canvas =>
        {
            const float MIDDLE = WIDTH / 2f;
            canvas.Clear(Ink.Of(color));
            foreach (var side in (float[])[-1, 1])
                canvas.Draw(Fold, $"M{MIDDLE + side * 118},{HEIGHT * 0.20f} Q{MIDDLE + side * 92},{HEIGHT * 0.55f} {MIDDLE + side * 112},{HEIGHT} L{MIDDLE + side * 104},{HEIGHT} Q{MIDDLE + side * 84},{HEIGHT * 0.55f} {MIDDLE + side * 118},{HEIGHT * 0.20f}Z");
            float chest = WIDTH * panelWidth * 1.25f, waist = WIDTH * panelWidth * 0.72f;
            using (var shape = Path($"M{MIDDLE - chest * 0.8f},0 C{MIDDLE - chest * 1.2f},{HEIGHT * 0.3f} {MIDDLE - waist},{HEIGHT * 0.42f} {MIDDLE - waist},{HEIGHT * 0.60f} L{MIDDLE - waist},{HEIGHT} L{MIDDLE + waist},{HEIGHT} L{MIDDLE + waist},{HEIGHT * 0.60f} C{MIDDLE + waist},{HEIGHT * 0.42f} {MIDDLE + chest * 1.2f},{HEIGHT * 0.3f} {MIDDLE + chest * 0.8f},0Z"))
            using (SKPaint fill = Fill(Ink.Of(panel)), trim = Stroke(Ink.Of(look.Trim), 9), core = Stroke(new(120, 70, 20, 120), 2))
            {
                canvas.DrawPath(shape, fill);
                canvas.DrawPath(shape, trim);
                canvas.DrawPath(shape, core);
            }
            for (var i = 0; buttons && i < 4; i++)
            {
                canvas.Dot(Ink.Of(look.Trim), MIDDLE, HEIGHT * (0.24f + 0.11f * i), 6.5f);
                canvas.Dot(new(255, 255, 255, 160), MIDDLE - 2, HEIGHT * (0.24f + 0.11f * i) - 2, 2);
            }
            using var yoke = Stroke(Ink.Of(look.Trim), 6);
            foreach (var x in (float[])[0, WIDTH])
            {
                canvas.DrawPath(Path($"M{x - 110},{HEIGHT * 0.26f} Q{x - 40},{HEIGHT * 0.30f} {x},{HEIGHT * 0.40f} Q{x + 40},{HEIGHT * 0.30f} {x + 110},{HEIGHT * 0.26f}"), yoke);
                canvas.Bar(Fold, x - 1.5f, HEIGHT * 0.4f, 3, HEIGHT);
            }
        });
    }

    /// <summary>Steel that is bright above and dark below.</summary>
    public Patch Plate(int width, int height, uint color, Action<SKCanvas>? details = null) => sheet.Paint(width, height, canvas =>
    {
        canvas.Clear(Ink.Of(color));
        canvas.Bar(new(255, 255, 255, 60), 0, 0, width, height * 0.12f);
        canvas.Bar(Fold, 0, height * 0.8f, width, height * 0.2f);
        details?.Invoke(canvas);
    });

    /// <summary>Crossed laces down the middle.</summary>
    public Action<SKCanvas> Laces(int width, int count, float top) => canvas =>
    {
        for (var i = 0; i < count; i++)
            canvas.Draw(Ink.Of(look.Trim), $"M{width / 2 - 9},{top + i * 14} l18,8 l0,-3 l-18,-8z M{width / 2 + 9},{top + i * 14} l-18,8 l0,-3 l18,-8z");
    };

    public static void Stamp(SKCanvas canvas, string crest, uint color, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        using var path = Path(crest);
        using var paint = Fill(Ink.Of(color));
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }
}
