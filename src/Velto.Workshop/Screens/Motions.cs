using Velto.Content;

namespace Velto.Workshop;

/// <summary>Motions as strips of their frames, one below the other.</summary>
public sealed class Motions : ModelSheet
{
    const int MOMENTS = 8,
        ROWS = 8;

    /// <summary>The set of that one's weapon.</summary>
    public void Of(string who)
    {
        var row = Cast.First(row => row.character_id == $"character-{who}");
        Strips(
            ((string[])["attack1", "attack2", "attack3", "skill", "spAttack1", "spAttack2", "win_ready", "idle_loop"]).Select(key =>
                (key, Armed(WeaponOf(row), key), row.asset_id, (string?)WeaponOf(row))
            )
        );
    }

    public void Specials() =>
        Strips(
            Cast.Where(static row => row.rarity == nameof(Rarity.SSR))
                .Select(static row =>
                    (
                        row.name,
                        ContentStore.Read($"mot_{row.special_attack[0].skill_id}").Get<Motion>()!,
                        Awake(row.asset_id),
                        (string?)WeaponOf(row)
                    )
                )
        );

    public void Beast(string assetId) =>
        Strips(
            ((string[])["attack1", "attack2", "attack3", "skill", "appear", "damage", "dead", "run_loop"]).Select(key =>
                (key, Clip($"mot_{KindOf(assetId)}", key), assetId, (string?)null)
            )
        );

    /// <summary>Common motions by their keys.</summary>
    public void Named(params string[] keys) =>
        Strips(
            keys.Select(static key =>
                (
                    key,
                    Catalogue.Find($"mot_human_common_{key}") is null
                        ? throw new ArgumentException($"No common motion '{key}'.")
                        : Common(key),
                    Cast[1].asset_id,
                    (string?)null
                )
            )
        );

    /// <summary>One moment of each common motion.</summary>
    public void Overview(int from)
    {
        string[] keys =
        [
            .. Enum.GetNames<CommonAnimType>()
                .Skip(from)
                .Take(48)
                .Select(static name => name.ToLowerInvariant().Replace("_ready", "_loop", StringComparison.Ordinal)),
        ];
        Begin(MOMENTS, 6, keys.Select(static key => $"mot_human_common_{key}"));
        foreach (var key in keys)
            Stand(
                Cell(key.Replace("_loop", "", StringComparison.Ordinal)),
                Cast[1].asset_id,
                150,
                148,
                Common(key),
                key.EndsWith("_loop", StringComparison.Ordinal)
                    ? 0
                    : Common(key).Length * (key.StartsWith("dead", StringComparison.Ordinal) ? 1 : 0.4f)
            );
    }

    void Strips(IEnumerable<(string Name, Motion Motion, string Model, string? Weapon)> strips)
    {
        Begin(MOMENTS, ROWS, []);
        foreach (var (name, motion, model, weapon) in strips)
            for (var i = 0; i < MOMENTS; i++)
            {
                var time = motion.Length * (i + 0.6f) / (MOMENTS + 0.6f);
                Stand(
                    Cell(i == 0 ? name : $"{time:0.00} s"),
                    model,
                    96,
                    weapon is not null && KindOf(weapon) is "bow" or "sling" ? 235 : 125,
                    motion,
                    time,
                    weapon
                );
            }
    }
}

static class MotionsSamples
{
    [Sample]
    static void Sword(Motions sheet) => sheet.Of("aria");

    [Sample]
    static void Bow(Motions sheet) => sheet.Of("fenn");

    [Sample]
    static void Lance(Motions sheet) => sheet.Of("stint");

    [Sample]
    static void Sling(Motions sheet) => sheet.Of("tibb");

    [Sample]
    static void Wand(Motions sheet) => sheet.Of("vela");

    [Sample]
    static void Glove(Motions sheet) => sheet.Of("hepsa");

    [Sample]
    static void Specials(Motions sheet) => sheet.Specials();

    [Sample]
    static void Dun(Motions sheet) => sheet.Beast("chara_enem001_001_M04");

    [Sample]
    static void Fetch(Motions sheet) => sheet.Beast("chara_enem002_001_M03");

    [Sample]
    static void Stander(Motions sheet) => sheet.Beast("chara_enem003_001_M03");

    [Sample]
    static void Common(Motions sheet) => sheet.Overview(0);

    [Sample]
    static void MoreCommon(Motions sheet) => sheet.Overview(48);

    /// <summary>Any of them: ./velto screen Motions Named nod bow_ready</summary>
    [Sample]
    static void Named(Motions sheet, string[] keys) =>
        sheet.Named(keys is [] ? ["walk_loop", "run_loop", "jump", "damage", "dead", "dead2", "slip_ready", "falldown_ready"] : keys);
}
