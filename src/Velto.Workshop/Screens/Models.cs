using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every person, beast and weapon beside its name, page by page.</summary>
public sealed class Models : ModelSheet
{
    /// <summary>Six of the twelve before and after a limit break, with their weapons.</summary>
    public void People(int from, float turn)
    {
        var six = Cast.Skip(from).Take(6).ToArray();
        Begin(4, 3, six.SelectMany(static who => (string[])[$"chara/{who.asset_id}", $"chara/{Awake(who.asset_id)}"]));
        foreach (var who in six)
        foreach (var id in (string[])[who.asset_id, Awake(who.asset_id)])
            Stand(Cell(id == who.asset_id ? who.name : "limit broken"), id, 250, turn, Common("idle2_loop"), 0, WeaponOf(who));
    }

    /// <summary>People without a card, and those who stand in for each kind of skeleton.</summary>
    public void Others()
    {
        (string Name, string Id)[] all =
        [
            .. WithoutCards,
            .. ((string[])["human", "irvanthe", "zoo", "giant"]).Select(static kind => ($"stand-in: {kind}", $"chara_{kind}_999_L99_M99")),
        ];
        Begin(3, 3, all.Select(static one => $"chara/{one.Id}"));
        foreach (var (name, id) in all)
            Stand(Cell(name), id, 270, 166, Common("attend_loop"));
    }

    /// <summary>A row for each of the twelve, with a pose for each expression.</summary>
    public void Poses(int from)
    {
        string[] poses = ["idle_loop", "win_loop", "attack1", "worry_loop", "attack3", "shy_loop", "pray_loop"];
        Begin(poses.Length, 6, Cast.Select(static who => $"chara/{who.asset_id}"));
        foreach (var who in Cast.Skip(from).Take(6))
        foreach (var face in Enum.GetValues<CharacterDefine.Face>())
        {
            var isArmed = (int)face is < 3 or 4;
            var weapon = WeaponOf(who);
            var key = poses[(int)face];
            Express(
                Stand(
                    Cell(face == default ? who.name : $"{face}".ToLowerInvariant()),
                    who.asset_id,
                    140,
                    160,
                    isArmed ? Armed(weapon, key) : Common(key),
                    key == "attack3" ? 0.7f : 0.5f,
                    isArmed ? weapon : null
                ),
                face
            );
        }
    }

    /// <summary>The heads of three of them, two rows for each.</summary>
    public void Expressions(string[] names)
    {
        var three = Cast.Where(row => names.Any(name => row.character_id == $"character-{name}")).Take(3).ToArray();
        Begin(4, 6, three.SelectMany(static who => (string[])[$"chara/{who.asset_id}", $"chara/{who.asset_id}_thumb_face"]));
        foreach (var who in three)
        {
            Picture(who.name, $"chara/{who.asset_id}_thumb_face");
            foreach (var face in Enum.GetValues<CharacterDefine.Face>())
                Express(Head($"{face}".ToLowerInvariant(), who.asset_id, 520, 176), face);
        }
    }

    /// <summary>Everybody with the same face, turned by that many degrees.</summary>
    public void Heads(CharacterDefine.Face face, CharacterDefine.Mouth? mouth, float turn)
    {
        (string Name, string Id)[] all = [.. Cast.Select(static who => (who.name, who.asset_id)), .. WithoutCards];
        Begin(4, 5, all.Select(static one => $"chara/{one.Id}"));
        foreach (var (name, id) in all)
            Express(Head(name, id, 540, turn), face, mouth);
    }

    // The body shrinks to a dot under the chin.
    Animator Head(string name, string assetId, float size, float turn)
    {
        const float SHRUNK = 0.01f;
        var figure = Stand(Cell(name), assetId, size * SHRUNK, turn, Common("attend_loop"));
        figure.Object.Position = figure.Object.Position with { Y = -size / 7 };
        figure.Object.Index = 0;
        figure.Object.Find("Skl_Head")!.Scale = new(1 / SHRUNK);
        return figure;
    }

    static IEnumerable<(string Name, string Id)> WithoutCards =>
        Data.All<NpcMasterResponseData>()
            .Where(static row => row.asset_id.Contains("_npc_", StringComparison.Ordinal))
            .Select(static row => (row.name, row.asset_id))
            .DistinctBy(static one => one.asset_id);

    public void Beasts()
    {
        var all = Data.All<EnemyMasterResponseData>()
            .Where(static row => CharacterDefine.IsBeastSkeleton(row.skeleton_type))
            .DistinctBy(static row => row.asset_id)
            .ToArray();
        Begin(4, 6, all.Select(static row => $"chara/{row.asset_id}"));
        foreach (var row in all)
            Stand(
                Cell(row.name),
                row.asset_id,
                185,
                row.skeleton_type.EndsWith('2') ? 135 : 162,
                Clip($"mot_{row.skeleton_type}", "idle_loop")
            );
    }

    /// <summary>As their thumbnails show them.</summary>
    public void Weapons() =>
        Pictures(
            6,
            10,
            [
                .. Data.All<WeaponMasterResponseData>()
                    .DistinctBy(static row => row.asset_id)
                    .Select(static row => (row.name, $"{KindOf(row.asset_id)}/{row.asset_id}_thumb")),
            ]
        );

    public void Portraits(string ending) =>
        Pictures(
            4,
            6,
            [
                .. Cast.SelectMany(who =>
                    ((string, string)[])
                        [(who.name, $"chara/{who.asset_id}_{ending}"), ("limit broken", $"chara/{Awake(who.asset_id)}_{ending}")]
                ),
            ]
        );

    void Pictures(int columns, int rows, (string Name, string Path)[] all)
    {
        Begin(columns, rows, all.Select(static one => one.Path));
        foreach (var (name, path) in all)
            Picture(name, path);
    }
}

static class ModelsSamples
{
    [Sample]
    static void People(Models sheet) => sheet.People(0, 166);

    [Sample]
    static void MorePeople(Models sheet) => sheet.People(6, 166);

    [Sample]
    static void Backs(Models sheet) => sheet.People(0, 40);

    [Sample]
    static void MoreBacks(Models sheet) => sheet.People(6, 40);

    [Sample]
    static void Others(Models sheet) => sheet.Others();

    [Sample]
    static void Poses(Models sheet) => sheet.Poses(0);

    [Sample]
    static void MorePoses(Models sheet) => sheet.Poses(6);

    [Sample]
    static void Expressions(Models sheet, string[] names) => sheet.Expressions(names is [] ? ["rolf", "fenn", "stint"] : names);

    [Sample]
    static void Heads(Models sheet) => sheet.Heads(CharacterDefine.Face.NORMAL, null, 160);

    [Sample]
    static void Speaking(Models sheet) => sheet.Heads(CharacterDefine.Face.NORMAL, CharacterDefine.Mouth.LIP2, 215);

    [Sample]
    static void Beasts(Models sheet) => sheet.Beasts();

    [Sample]
    static void Weapons(Models sheet) => sheet.Weapons();

    [Sample]
    static void Illustrations(Models sheet) => sheet.Portraits("body_full");

    [Sample]
    static void Halves(Models sheet) => sheet.Portraits("body_half");

    [Sample]
    static void Busts(Models sheet) => sheet.Portraits("thumb_bust");

    [Sample]
    static void Faces(Models sheet) => sheet.Portraits("thumb_face");
}
