using SkiaSharp;

namespace Velto.Content;

/// <summary>Pictures with words: the stamps of the chat, and the titles of events.</summary>
static class Lettering
{
    static readonly Dictionary<string, (string Model, string Motion, string Word)> Stamps = new()
    {
        ["stamp_aria"] = ("human_001", "bow_loop", "SORRY!"), ["stamp_rolf"] = ("human_002", "pout_loop", "HUNGRY."), ["stamp_fenn"] = ("human_003", "excited_loop", "HEARD YOU!"), ["stamp_vela"] = ("human_004", "lookdown_loop", "READING"),
        ["stamp_garrik"] = ("human_005", "armscrossed_loop", "NO."), ["stamp_mika"] = ("human_006", "give_loop", "MINE?"), ["stamp_tibb"] = ("irvanthe_007", "run2_loop", "I'M HERE!"), ["stamp_hepsa"] = ("human_008", "give_loop", "EAT."),
        ["stamp_ambrel"] = ("human_009", "bow_loop", "AFTER YOU"), ["stamp_stint"] = ("human_010", "point_at_loop", "REMINDER"), ["stamp_pell"] = ("human_011", "spread_arms_loop", "THIS BIG!"), ["stamp_heft"] = ("giant_012", "headache_loop", "LOW DOOR"),
    };

    static readonly Dictionary<string, string> Titles = new() { ["event_violet"] = "Night of the\nViolet Star", ["event_bells"] = "Everybody\nOn Time", ["event_hunt"] = "Stocktaking", ["event_storerooms"] = "The Storerooms" };

    public static IEnumerable<ContentItem> Items(string id)
    {
        if (Stamps.TryGetValue(id, out var stamp)) yield return new(id, ["Geometry", "People", "Portraits"], () => new Negative(() => Stamp(stamp.Model, stamp.Motion, stamp.Word)).Print(id, 384)) { IsPicture = true };
        if (Titles.TryGetValue(id, out var title)) yield return new($"{id}_top_title", ["Portraits"], () => new Negative(() => Studio.Take(stage => Write(stage, title, default, 1, 150), Studio.SIZE)).Print($"{id}_top_title", 900, 360)) { IsPicture = true };
    }

    static SKBitmap Stamp(string model, string motion, string word)
    {
        const float SIDE = 1.24f;
        var pose = Portrait.Motion($"mot_human_common_{motion}", $"mot_human_common_{motion}");
        return Studio.Take(stage =>
        {
            var figure = Portrait.Read($"chara/chara_{model}_L00_M00").Create<Animator>(stage);
            figure.Object.Scale /= Portrait.SizeOf(figure);
            figure.Object.Rotation = Turn.Degrees(0, 166, 0);
            figure.Play(0, pose);
            Write(stage, word, new(0, 0.54f), SIDE / Studio.SIZE, word.Length > 7 ? 165 : 200);
        }, SIDE, new(0, 1.02f));
    }

    static void Write(SceneObject stage, string words, Vector2 at, float scale, float size)
    {
        var label = new SceneObject("Words", stage) { Position = new(at, 0), Scale = new(scale), Size = new(Studio.SIZE, 500) }.Add<Label>();
        (label.Text, label.Align, label.Color) = (words, Alignment.Centre, Color.Parse("fff3c8"));
        label.Style = new() { Face = TextFace.Heavy, Size = size, Outline = 0.24f, OutlineColor = Color.Parse("123b4a") };
    }
}
