namespace Velto.Content;

/// <summary>A place with people and beasts in it, to be filmed or photographed. The camera usually stands at +z, so +x is on the picture's left.</summary>
sealed class Set
{
    public const string ARIA = "human_001",
        ROLF = "human_002",
        FENN = "human_003",
        VELA = "human_004",
        GARRIK = "human_005",
        MIKA = "human_006",
        TIBB = "irvanthe_007",
        AMBREL = "human_009",
        PELL = "human_011",
        HEFT = "giant_012",
        NAN = "npc_001",
        WISSA = "npc_004";
    public const string GARDEN = "battle_001_M00",
        TEMPLE = "battle_002_M00",
        VOLCANO = "battle_003_M00",
        PIER = "battle_004_M00",
        FLATS = "battle_005_M00",
        STOREROOMS = "battle_006_M00",
        SHALLOWS = "map_lysse";

    /// <summary>All that shapes a picture of a set.</summary>
    public static readonly string[] Makers = ["Geometry", "People", "Beasts", "Bestiary", "Weapons", "Stages", "Films"];

    readonly Func<string, Bundle> _open;

    public Set(SceneObject stage, string place, Func<string, Bundle> open)
    {
        Stage = stage;
        _open = open;
        Make($"stage_{place}", stage);
    }

    public SceneObject Stage { get; }

    /// <param name="turn">Degrees; 0 looks at the usual camera, 90 to its left.</param>
    /// <param name="motions">One after the other; with a weapon, "sword:idle_loop" is one of its own.</param>
    public Animator Person(string who, float x, float z, float turn, string motions, string? weapon = null)
    {
        var figure = Place($"chara/chara_{who}_L00_M00", new(x, 0, z), turn, 1);
        if (weapon is not null)
            Make($"{weapon.Split('_')[0]}/prop_{weapon}", figure.Object.Find("Skl_R_Weapon")!);
        Act(figure, motions);
        return figure;
    }

    public void Act(Animator person, string motions) =>
        person.Play(
            person.Line.Count > 0 ? 0.2f : 0,
            motions
                .Split(' ')
                .Select(motion =>
                    motion.Split(':') is [var kind, var name]
                        ? Motion($"mot_human_{kind}_clips", $"mot_human_{kind}_{name}")
                        : Motion($"mot_human_common_{motion}", $"mot_human_common_{motion}")
                )
        );

    /// <param name="kind">"enem001"; <paramref name="element"/> counts from 1.</param>
    public Animator Beast(string kind, int element, Vector3 at, float turn, float size = 1, string motions = "idle_loop", int number = 1)
    {
        var beast = Place($"chara/chara_{kind}_00{number}_M0{element}", at, turn, size);
        beast.Play(0, motions.Split(' ').Select(motion => Motion($"mot_{kind}_clips", $"mot_{kind}_{motion}")));
        return beast;
    }

    /// <summary>A weapon or an item that hangs in the air.</summary>
    public SceneObject Thing(string path, Vector3 at, Quaternion turn, float size)
    {
        var thing = Make(path, Stage);
        thing.Position = at;
        thing.Rotation = turn;
        thing.Scale *= size;
        return thing;
    }

    Animator Place(string model, Vector3 at, float turn, float size)
    {
        var figure = Make(model, Stage);
        figure.Position = at;
        figure.Rotation = Turn.Degrees(0, turn, 0);
        figure.Scale *= size;
        if (at.Y == 0)
            Make("CharacterShadow", figure);
        return figure.Get<Animator>()!;
    }

    SceneObject Make(string path, SceneObject parent) => _open(path).Get<Template>()!.Create(parent);

    Motion Motion(string path, string name) =>
        _open(path).Get<Motion>(name) ?? throw new KeyNotFoundException($"'{path}' has no motion '{name}'.");
}
