/*
 * Turns each row of a table into two content items: a picture of a model in a motion, and a 384 by
 * 384 sticker that uses it. The sticker's steps are only noted while enumerating and run in
 * chained order when its item is printed: burst, clipped figure, word.
 */
using SkiaSharp;

namespace Velto.Content;

/// <summary>The stamps of the chat: somebody on a coloured burst, and what they always say.</summary>
static class Stickers
{
    /// <summary>
    /// Who only forms the sticker's id, as in stamp_thanks, so it has to be unique; Model and
    /// Motion decide who is seen.
    /// </summary>
    static readonly (string Who, string Model, string Motion, string Word, uint Color)[] Stamps =
    [
        ("aria", Gallery.Aria, "worry_loop", "SORRY!", 0x58C3F2), ("rolf", Gallery.Rolf, "bossy_loop", "HUNGRY.", 0xFF8A5C), ("fenn", Gallery.Fenn, "excited_loop", "HEARD YOU!", 0x5FE39B),
        ("vela", Gallery.Vela, "question_loop", "READING", 0xD07BFF), ("garrik", Gallery.Garrik, "armscrossed_loop", "NO.", 0xF57A66), ("mika", Gallery.Mika, "give_loop", "MINE?", 0x59C0C5),
        ("tibb", Gallery.Tibb, "run2_loop", "I'M HERE!", 0xFFC04D), ("hepsa", Gallery.Hepsa, "give_loop", "EAT.", 0xFF9FB8), ("ambrel", Gallery.Ambrel, "talk_loop", "AFTER YOU", 0x8FE0A5),
        ("stint", Gallery.Stint, "point_at_loop", "REMINDER", 0xB89AFF), ("pell", Gallery.Pell, "spread_arms_loop", "THIS BIG!", 0x7FE6FF), ("heft", Gallery.Heft, "headache_loop", "LOW DOOR", 0xF2C562),
        ("thanks", Gallery.Aria, "shy_loop", "THANKS!", 0xFF9FB8), ("laugh", Gallery.Rolf, "loud_lough_loop", "HA HA!", 0xFFC04D), ("please", Gallery.Fenn, "pray_loop", "PLEASE?", 0x58C3F2),
        ("cold", Gallery.Vela, "cold_loop", "BRRR.", 0x7FE6FF), ("strong", Gallery.Garrik, "hold_up_loop", "WE DID IT!", 0x5FE39B), ("aye", Gallery.Mika, "salute_loop", "AYE AYE!", 0xF2C562),
        ("sing", Gallery.Hepsa, "sing_loop", "LA LA LA", 0xD07BFF), ("missed", Gallery.Pell, "droop_loop", "MISSED IT", 0xF57A66),
    ];

    public static IEnumerable<ContentItem> All()
    {
        // Corners alternate between reaches 170 and 146 around (192,184): i = 0 gives 362,184 and
        // i = 7 gives 192,330. Whole numbers keep a culture's decimal comma out of the path.
        var burst = "M" + string.Join(" L", Enumerable.Range(0, 28).Select(static i => (Angle: i * MathF.Tau / 28, Reach: i % 2 == 0 ? 170 : 146))
            .Select(static point => $"{192 + MathF.Cos(point.Angle) * point.Reach:0},{184 + MathF.Sin(point.Angle) * point.Reach:0}")) + "Z";
        foreach (var (who, model, motion, word, color) in Stamps)
        {
            var gesture = Views.Gesture(model, motion);
            yield return gesture;
            // Save and Restore bound the clip, which would otherwise cut the word too. Above y =
            // 184 the clip spans the full width, so a figure may rise out of the burst. Words
            // leaves 2 * 192 - 78 / 2 = 345 pixels and shrinks longer text.
            yield return new Poster($"stamp_{who}", 384, 384).Shape(burst, 0xFFF6D8, color, 7, 0xFFFFFF)
                .Then(static canvas => canvas.Save()).Inside("M0,0 H384 V184 L338,250 Q300,330 192,330 Q84,330 46,250 L0,184Z")
                .Put(gesture.Path, 192, 190, 400, static () => SKImageFilter.CreateDropShadow(0, 0, 3, 3, SKColors.White)).Then(static canvas => canvas.Restore())
                .Words(word, 192, 322, 78, color, isLoud: true, turn: -5).Item;
        }
    }
}
