using SkiaSharp;
using static Velto.Content.Set;

namespace Velto.Content;

/// <summary>The pictures of the tutorial's tips.</summary>
static class FirstDayPictures
{
    const string SWORD = "sword_007_ssr_wa";

    // A heading covers the left half of a tip.
    static readonly (string Place, Action<Set> Stage)[] Tips =
    [
        (GARDEN, static set => Party(set, "bossy_loop", "salute_loop", "armscrossed_loop", "excited_loop", -0.95f)),
        (
            STOREROOMS,
            static set =>
            {
                set.Person(VELA, -1.65f, 0, 15, "wand:idle_loop", "wand_305_sr_li");
                set.Person(ARIA, -0.75f, 0.3f, 5, "sword:idle_loop", SWORD);
            }
        ),
        (
            TEMPLE,
            static set =>
            {
                for (var i = 0; i < 3; i++)
                    set.Beast("enem001", i + 1, new(-0.3f - i * 0.72f, 0.2f + i % 2 * 0.55f, 0.3f), 10, 0.85f);
            }
        ),
    ];

    public static IEnumerable<ContentItem> Items() =>
        [
            .. Tips.Select(
                static (tip, i) =>
                    Picture(TutorialTipsDefine.deck_edit[i], tip.Place, new(new(0, 1.3f, 7.5f), new(0, 0.85f, 0), 58), tip.Stage, 424)
            ),
        ];

    static void Party(Set set, string aria, string fenn, string mika, string tibb, float x = 0)
    {
        set.Person(ARIA, x + 0.2f, 0.1f, -5, aria);
        set.Person(FENN, x + 0.88f, -0.35f, -14, fenn);
        set.Person(MIKA, x - 0.85f, -0.3f, 14, mika);
        set.Person(TIBB, x - 0.35f, 0.7f, 8, tibb);
    }

    static ContentItem Picture(string id, string place, Lens lens, Action<Set> stage, int height) =>
        new(
            id,
            Makers,
            () =>
            {
                using var view = Studio.View(at => stage(new(at, place, Studio.Open)), lens.Eye, lens.At, lens.Angle);
                using var middle = new SKBitmap();
                view.ExtractSubset(middle, SKRectI.Create(0, (view.Height - height) / 2, view.Width, height));
                using var data = middle.Encode(SKEncodedImageFormat.Webp, 72);
                return new BundleWriter().Texture(id, data.ToArray()).ToArray();
            }
        )
        {
            IsPicture = true,
        };
}
