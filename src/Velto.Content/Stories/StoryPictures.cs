using SkiaSharp;

namespace Velto.Content;

/// <summary>Titles of stories, the things that they hold up, and the backgrounds of the flat ones.</summary>
static class StoryPictures
{
    const uint INK = 0x4A3420,
        RED = 0xB02A2A,
        PEN = 0x24508F;

    public static IEnumerable<ContentItem> All() =>
        Posters().Select(static poster => poster.Item with { From = [.. poster.Item.From, "Stories/StoryPictures"] });

    static IEnumerable<Poster> Posters() =>
        [
            Title("greenwait", "Chapter Two", "The Greenwait", 0x5FE39B),
            Title("heavies", "Chapter Three", "The Heavies", 0xFF7A3C),
            Title("day_off", "Aria Halyard", "A Day Off", 0x35C8FF),
            Title("round", "Hepsa Kettle", "The Round", 0xFFB060),
            new Poster("story_ticket", 512, 512)
                .Shape("M40,60 L470,44 478,300 452,322 470,350 440,380 462,410 430,452 52,468Z", 0xF6E7C0, 0xE2C88E, 3, INK)
                .Then(Writing(INK, 256, 130, 58, "TICKET"))
                .Shape("M80,150 L432,146 432,151 80,155Z", INK, INK, 0)
                .Shape("M190,262 l-18-70 28,32 10-44 22,38 10-46 14,42 14-42 10,46 22-38 10,44 28-32-18,70Z", 0xFFE278, 0xE0A038, 3, INK)
                .Then(Writing(INK, 250, 312, 38, "One gold crown against"))
                .Then(Writing(INK, 168, 360, 38, "one tide, for"))
                .Then(Writing(INK, 362, 360, 38, "years."))
                // Written in by hand, by somebody who crosses her sevens.
                .Shape("M262,336 L274,326 280,326 275,366 269,366 273,334 264,341Z", PEN, PEN, 0)
                .Shape("M284,327 L309,325 309,330 297,366 290,366 302,331 284,333Z M286,346 L309,343 309,348 286,351Z", PEN, PEN, 0)
                .Then(Writing(RED, 246, 428, 46, "PAY TO BEARER")),
            new Poster("story_sign", 512, 512)
                .Shape("M110,170 L256,40 402,170 396,176 256,52 116,176Z", INK, INK, 1, INK)
                .Shape("M246,40 a10,10 0 1 0 20,0 a10,10 0 1 0 -20,0Z", 0xC7D2DA, 0x7E8E9B, 2)
                .Shape("M36,164 L478,172 472,452 42,444Z", 0xE8CFA0, 0xC9A468, 4, INK)
                .Then(Writing(INK, 256, 262, 70, "BACK IN", "FIVE", "MINUTES")),
            new Poster("story_rota", 512, 512)
                .Shape("M70,36 L446,44 440,480 64,472Z", 0xFFFFFF, 0xE8EEF0, 3, INK)
                .Then(Writing(RED, 256, 120, 56, "ORDERS"))
                .Shape("M110,140 L402,144 402,149 110,145Z", INK, INK, 0)
                .Then(Writing(INK, 256, 220, 46, "1. Sit.", "2. Soup.", "3. See 1."))
                .Then(Writing(PEN, 290, 436, 36, "by order, A. H.")),
            new Poster("adv_bg2d_garden_01", 1080, 1920).Before("stage_battle_001_M00", 3),
            new Poster("adv_bg2d_pier_01", 1080, 1920).Before("stage_battle_004_M00", 3),
        ];

    static Poster Title(string id, string upper, string lower, uint colour) =>
        new Poster($"story_{id}_top_title", 900, 360)
            .Words(upper, 450, 66, 80, colour)
            .Words(lower, 450, 196, 170, colour)
            .Rule(322, 380, colour);

    static Action<SKCanvas> Writing(uint colour, float x, float baseline, float size, params string[] lines) =>
        canvas =>
        {
            using var paint = Ink.Fill(Ink.Of(colour));
            foreach (var (i, line) in lines.Index())
            {
                using var letters = FontFace.Logo.Shape(line, size, 0);
                letters.Transform(SKMatrix.CreateTranslation(x - letters.TightBounds.MidX, baseline + i * size * 1.1f));
                canvas.DrawPath(letters, paint);
            }
        };
}
