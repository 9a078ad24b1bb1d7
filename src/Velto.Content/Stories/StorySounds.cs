using static Velto.ADV3dDefine;

namespace Velto.Content;

/// <summary>The sounds of the story player itself: the page, the marks, weapons and the encounter. They speak in A, D and E, as the menus do.</summary>
static class StorySounds
{
    static readonly (string Id, double Seconds, double Loudest, Action<Bench> Make)[] Recipes =
    [
        (
            ADV3dAudioManager.STEP_SE_NAME,
            0.4,
            -31,
            static b => b.Air(0, 1900, 4800, 0.14, 0.26, 0.8, 0, 0, 0.3, -0.3, 0.8, 0.6, 1.2, 60).Body(0.02, 1174.66, 0.08, 0, 1, 0.6, 0.02)
        ),
        (
            SE_MAMP_AMAZED,
            0.9,
            -24,
            static b =>
                b.Tone(0, 880, 294, 0.5, 0.3, 0.01, 0.3, 2, 2, 0, 0.8, 0.03, 9)
                    .Tone(0.48, 500, 1300, 0.07, 0.25, 0.002, 0.03)
                    .Room(0.5, 0.15)
        ),
        (
            SE_MAMP_ANGRY,
            0.7,
            -22,
            static b =>
                b.Thump(0, 150, 0.5, 0.03)
                    .Tone(0, 220, 330, 0.1, 0.3, 0.003, 0.05, 7, 1)
                    .Thump(0.17, 165, 0.55, 0.03)
                    .Tone(0.17, 247, 392, 0.12, 0.32, 0.003, 0.06, 7, 1)
        ),
        (
            SE_MAMP_IMPATIENCE,
            0.7,
            -25,
            static b =>
                b.Tone(0, 900, 1760, 0.06, 0.3, 0.002, 0.03)
                    .Tone(0.1, 1000, 1976, 0.06, 0.3, 0.002, 0.03)
                    .Tone(0.2, 1100, 2349, 0.06, 0.3, 0.002, 0.03)
                    .Room(0.4, 0.12)
        ),
        (
            SE_MAMP_EXCLAMATION,
            0.9,
            -22,
            static b =>
                b.Tone(0, 880, 1760, 0.05, 0.2, 0.002, 0.04)
                    .Hit(0.04, "glock", 93, 0.5, 0.5, 0.9)
                    .Hit(0.04, "marimba", 81, 0.5, 0.2, 0.8)
                    .Room(0.7, 0.18)
        ),
        (
            SE_MAMP_QUESTION,
            0.8,
            -24,
            static b => b.Hit(0, "marimba", 74, 0.5, 0.2, 0.6).Tone(0.11, 587, 988, 0.22, 0.22, 0.01, 0.14, 2, 2, 0, 1.6).Room(0.5, 0.15)
        ),
        (SE_MAMP_HAPPY, 1.1, -23, static b => b.Run(0, 0.08, "celesta", 0.45, 0.35, 0.7, 81, 86, 88, 93).Room(0.9, 0.2)),
        (
            SE_MAMP_SURPRISE,
            0.9,
            -21,
            static b =>
                b.Air(0, 1200, 6000, 0.08, 0.3, 1, 0.05, 0.02)
                    .Run(0.06, 0, "pizz", 0.4, 0.2, 0.95, 69, 74, 81)
                    .Hit(0.06, "glock", 98, 0.3, 0.4, 0.9)
                    .Room(0.7, 0.18)
        ),
        (
            SE_MAMP_PANIC,
            1,
            -24,
            static b =>
                b.Tone(0, 660, 740, 0.65, 0.25, 0.02, 0, 3, 1.6, 0, 1, 0.16, 11)
                    .Run(0, 0.07, "marimba", 0.25, 0.1, 0.6, 81, 76, 86, 74, 88, 76, 81)
                    .Room(0.5, 0.12)
        ),
        (
            SE_MAMP_HEART,
            1.3,
            -24,
            static b =>
                b.Thump(0, 90, 0.3, 0.04).Thump(0.18, 100, 0.36, 0.05).Run(0.18, 0.07, "harp", 0.4, 0.7, 0.55, 74, 81, 86).Room(1.1, 0.28)
        ),
        (
            SE_MAMP_YEARING,
            1.5,
            -25,
            static b =>
                b.Run(0, 0.09, "starbell", 0.3, 0.5, 0.6, 93, 88, 98, 100).Grains(0.1, 0.7, 14, 4000, 9000, 0.03, 0.05).Room(1.3, 0.32)
        ),
        (
            SE_SHOW_WEAPON,
            1.2,
            -21,
            static b =>
                b.Air(0, 1500, 7000, 0.22, 0.45, 2, 0, 0, -0.4, 0.4, 1, 1.4)
                    .Body(0.16, 2349, 0.22, 0.2, 1, 0.5, 0.22, 1.51, 0.4, 0.15, 2.27, 0.3, 0.1)
                    .Hit(0.16, "starbell", 93, 0.25, 0.5, 0.7)
                    .Room(1, 0.22)
        ),
        (
            SE_HIDE_WEAPON,
            0.7,
            -24,
            static b =>
                b.Air(0, 6000, 1400, 0.2, 0.4, 2, 0, 0, 0.4, -0.4, 1, 0.8)
                    .Body(0.19, 880, 0.3, 0, 1, 0.5, 0.03, 2.7, 0.3, 0.02)
                    .Thump(0.19, 150, 0.25, 0.02)
                    .Room(0.5, 0.12)
        ),
        (
            SE_DISPLAY_EFFECT_ENCOUNT,
            2,
            -17,
            static b =>
                b.Air(0, 400, 8000, 0.95, 0.5, 1.4, 0, 0, -0.5, 0.5, 1.4, 2.4)
                    .Tone(0, 110, 880, 0.9, 0.2, 0.3, 0, 6, 1.3, 0, 1.8)
                    .Thump(0.88, 60, 0.8, 0.14)
                    .Hit(0.88, "crash", 60, 0.5, 0.8, 0.9)
                    .Room(1.4, 0.22)
        ),
    ];

    public static IEnumerable<ContentItem> All() =>
        Recipes.Select(static recipe => new ContentItem(
            recipe.Id,
            ["Sounds", "Stories/StorySounds"],
            () =>
            {
                const int LEAD = 320; // the encoder smears a sudden beginning backwards
                var bench = new Bench(recipe.Seconds, Noise.Seed(recipe.Id));
                recipe.Make(bench);
                var sound = bench.Finish(recipe.Loudest, peak: -5, loops: false);
                return new BundleWriter().Sound(recipe.Id, new Recording(sound.Length + LEAD).Add(sound, 1, LEAD).Ogg()).ToArray();
            }
        ));
}
