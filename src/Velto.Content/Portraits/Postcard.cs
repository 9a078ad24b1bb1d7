using SkiaSharp;

namespace Velto.Content;

/// <summary>Pictures for quests, events, banners and maps: the places themselves, and who is to be met there.</summary>
static class Postcard
{
    /// <summary>What each is about: a part of its name, the place, and people from the front to the back.</summary>
    static readonly (string Part, string Place, string[] People)[] Subjects =
    [
        ("mossgate", "001", ["human_003"]), ("saltmere", "005", ["human_008"]), ("port_lysse", "004", ["human_001"]), ("old_keep", "001", ["human_005"]), ("tail_end", "002", ["npc_004"]), ("middling", "002", ["human_009"]),
        ("elbowroom", "004", ["irvanthe_007"]), ("front", "002", ["npc_001"]), ("hundredweight", "004", ["giant_012"]), ("clinker", "003", ["human_002"]), ("letgo", "005", ["human_011"]), ("round_the_back", "006", ["human_010"]),
        ("violet", "004", ["human_004", "human_003"]), ("bells", "001", ["irvanthe_007", "human_006"]), ("hunt", "006", ["human_005", "human_006"]), ("store", "006", ["npc_002"]), ("labyrinth", "006", ["human_004"]), ("multi", "005", ["human_002", "human_008", "human_001"]),
        ("chara", "005", ["human_006", "human_003", "human_002"]), ("main", "001", ["human_001", "human_003", "human_006"]), ("first_day", "001", ["human_001", "irvanthe_007"]), ("tide", "005", ["human_001", "human_011"]), ("counter", "006", ["human_006"]),
        ("somebody", "004", ["human_010", "human_009"]), ("top_shelf", "006", ["human_005", "human_004"]), ("unclaimed", "006", ["human_006"]), ("bag", "004", ["irvanthe_007"]), ("after_you", "002", ["human_009"]), ("guild", "008", []), ("biscuits", "006", ["human_008"]), ("", "001", ["npc_002"]),
    ];

    // The shapes in which the game shows them, by what it puts behind their names.
    static readonly Dictionary<string, (string Ending, int Width, int Height)[]> Shapes = new()
    {
        ["quest"] = [("", 1000, 400), ("_header", 1080, 420), ("_thumb", 360, 360), ("_list", 1000, 240)], ["city"] = [("_icon", 256, 256), ("_header", 1080, 420), ("_map", 1080, 1080)], ["map"] = [("_map", 1080, 1920), ("_open", 1080, 1080)],
        ["event"] = [("", 560, 420), ("_header", 1080, 420), ("_thumb", 360, 360), ("_list", 1000, 240), ("_top_header", 1080, 420), ("_top_list", 1000, 240), ("_top_boss_thumb", 360, 360)],
        ["banner"] = [("", 1120, 444)], ["gacha"] = [("", 1080, 1080)], ["campaign"] = [("_banner", 1120, 444)], ["guild"] = [("", 1080, 1080)],
    };

    public static IEnumerable<ContentItem> Items(string id)
    {
        var (_, place, people) = Subjects.First(subject => id.Contains(subject.Part, StringComparison.Ordinal));
        var negative = new Negative(() => id.StartsWith("map_", StringComparison.Ordinal) ? Studio.View(stage => Portrait.Read($"stage_{id}").Create(stage), Isles.Eye, default, Isles.ANGLE) : Take(place, people));
        foreach (var (ending, width, height) in Shapes[id.Split('_')[0]])
        {
            SKRect? face = width < 400 && people.Length > 0 ? SKRect.Create(0.54f, 0.26f, 0.42f, 0.42f) : null;
            yield return new(id + ending, ["Geometry", "People", "Stages", "Portraits"], () => negative.Print(id + ending, width, height, face)) { IsPicture = true };
        }
    }

    // Text stands on the left, so people stand on the right.
    static SKBitmap Take(string place, string[] people)
    {
        using var view = Studio.View(stage =>
        {
            Portrait.Read($"stage_battle_{place}_M00").Create(stage);
            for (var i = 0; i < people.Length; i++)
            {
                var figure = Portrait.Read($"chara/chara_{people[i]}_L00_M00").Create<Animator>(stage);
                (figure.Object.Position, figure.Object.Rotation) = (new(-0.52f + i * 0.56f, 1.22f - 1.27f * Portrait.SizeOf(figure), -0.35f * i), Turn.Degrees(0, 14 - i * 12, 0));
                figure.Play(0, Portrait.Motion("mot_human_common_nod", "mot_human_common_nod"));
            }
        }, people.Length == 0 ? new(0, 3.45f, 9.8f) : new(0, 1.45f, 3.7f), people.Length == 0 ? new(0, 2.2f, 0) : new(0, 1.16f, 0), people.Length == 0 ? 54 : 50);
        using var square = new SKBitmap();
        view.ExtractSubset(square, SKRectI.Create(0, (view.Height - view.Width) / 2, view.Width, view.Width));
        return square.Copy();
    }

    static readonly string[] Signs = ["item_grease_03", "item_key_01", "item_bell_01", "prop_glove_302_sr_li", "item_ticket_01", "item_rope_01", "item_piece_01", "item_note_01", "prop_ring_002_ssr_li", "item_spark_01"];

    /// <summary>A thing on a dark disc with a golden rim.</summary>
    public static IEnumerable<ContentItem> Emblem(string id)
    {
        var sign = Signs[(id[^1] - '0' + Signs.Length - 1) % Signs.Length];
        yield return new(id, ["Geometry", "Weapons", "Portraits"], () => new Negative(() =>
        {
            var disc = new SKBitmap(new SKImageInfo(256, 256, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var canvas = new SKCanvas(disc);
            using var thing = Portrait.Thing($"{sign.Split('_')[1]}/{sign}", WeaponFile.Shown(sign.Split('_')[1]));
            using var image = SKImage.FromBitmap(thing);
            using SKPaint ground = new() { IsAntialias = true, Color = new(0xFF123B4A) }, rim = new() { IsAntialias = true, Color = new(0xFFF2C562), IsStroke = true, StrokeWidth = 8 };
            canvas.DrawCircle(128, 128, 120, ground);
            canvas.DrawCircle(128, 128, 120, rim);
            canvas.DrawImage(image, SKRect.Create(48, 48, 160, 160), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            return disc;
        }).Print(id, 256)) { IsPicture = true };
    }
}
