using System.Collections.Concurrent;
using static Velto.CharacterDefine;

namespace Velto.Content;

/// <summary>Which effects and sounds go with chain and charge skills, for every skeleton with every weapon. They are timed by the blows of the motions.</summary>
static class SkillSettings
{
    // An effect needs this long to be at its height when the blow lands.
    const float EARLY = 0.1f, QUICK = 0.15f;

    static readonly string[] From = ["Effects", "People/Motions", "Beasts"], MotionOfGear = ["attack1", "attack1", "attack2", "attack3"];
    static readonly ConcurrentDictionary<string, Lazy<Bundle>> Motions = [];

    static readonly Dictionary<string, string> Sounds = new()
    {
        [WEAPON_SWORD] = "se_slash_00", [WEAPON_AXE] = "se_shake_stick_04", [WEAPON_LANCE] = "se_shake_stick_02", [WEAPON_BOW] = "se_fly_arrow_00",
        [WEAPON_SLING] = "se_sling_00", [WEAPON_WAND] = "se_shine_10", [WEAPON_GLOVE] = "se_punch_01",
    };

    /// <param name="Set">The beginning of its motions' names.</param>
    /// <param name="Effects">Of a light blow and of a heavy one.</param>
    /// <param name="Middle">Height from which it strikes.</param>
    /// <param name="Weapon">None for beasts.</param>
    sealed record Fighter(string Name, string Set, (string Light, string Heavy) Effects, string Sound, float Middle, string? Weapon = null)
    {
        public IEnumerable<float> Blows(string motion) => Motions.GetOrAdd($"{Set}_clips", static path => new(() => Bundle.Read(Catalogue.All[path].Make(), path))).Value
            .Get<Motion>($"{Set}_{motion}")!.Marks.Where(static mark => mark.Text == ANIM_TIMING_HIT).Select(static mark => MathF.Max(0, mark.Time - EARLY));
    }

    public static IEnumerable<ContentItem> All() => Fighters().SelectMany(static who => (ContentItem[])
    [
        Item("chain_sg", who.Name, () => new ChainSkillSetting
        {
            mosg = [.. MotionOfGear.Select((motion, gear) => new MotionEffectSettings(Strike(who, motion, gear)))], quickShortTime = QUICK,
            motionSeGroupList = [.. MotionOfGear.Select(motion => new CoreSEDataGroup { seDataList = Heard(who, motion) })],
        }),
        Item("charge_sg", $"{who.Name}_{CharaEffectUtil.ATTACK}", () => new ChargeSkillSetting
        {
            mosg = Strike(who, ANIM_ATTACK2, 4), charaAuraScale = who.Weapon is null ? 0.7f : 1, motionSeDataList = [new() { seId = "se_store_sp_aura_00" }, .. Heard(who, ANIM_ATTACK2)],
        }),
        Item("charge_sg", $"{who.Name}_{CharaEffectUtil.SKILL}", () => new ChargeSkillSetting
        {
            mosg = [.. Shine(who, who.Blows(ANIM_SKILL).Last())], charaAuraScale = who.Weapon is null ? 0.5f : 0.7f, motionSeDataList = [new() { seId = "se_store_sp_aura_00" }],
        }),
    ]);

    static IEnumerable<Fighter> Fighters()
    {
        foreach (var skeleton in (string[])[SKELETON_HUMAN, SKELETON_IRVANTHE, SKELETON_ZOO, SKELETON_GIANT])
            foreach (var (weapon, sound) in Sounds)
                yield return new($"{skeleton}_{weapon}", $"mot_{CharacterAssetUtility.ConvertSkeletonGiantToHuman(skeleton)}_{ResolveWeaponName(weapon)}",
                    ($"ef_pr_attack_{weapon}", $"ef_pr_attack_{weapon}"), sound, 0.85f, weapon);
        foreach (var beast in BeastFile.Kinds.Keys)
            yield return new(beast, $"mot_{beast}", (EffectDefine.EF_MONSTER_SCRATCH, EffectDefine.EF_MONSTER_BITE), beast.EndsWith('1') ? "se_beast_21" : "se_beast_01", 0.5f);
    }

    // Each gear is larger than the one before, and swings come from another side; from the third on the weapon shines.
    static List<MotionEffectSetting> Strike(Fighter who, string motion, int force)
    {
        var swings = who.Weapon is WEAPON_SWORD or WEAPON_AXE;
        var blows = who.Blows(motion).Select((time, i) => new MotionEffectSetting
        {
            id = force < 2 ? who.Effects.Light : who.Effects.Heavy, isApplyAttributeColor = true, delay = time, scale = (0.9f + 0.1f * force) * (who.Weapon is null ? 0.65f : 1.25f), position = new(0, who.Middle, 0.1f),
            _rotation = swings ? new(-24, 0, (motion == ANIM_ATTACK1 ? 28 : motion == ANIM_ATTACK2 ? 200 : 55) + 110 * i) : default,
        }).ToList();
        return force < 2 ? blows : [.. Shine(who, blows[^1].delay), .. blows];
    }

    static IEnumerable<MotionEffectSetting> Shine(Fighter who, float until) => who.Weapon is null ? []
        : [new() { id = $"ef_pr_aura_{who.Weapon}", isApplyAttributeColor = true, isSklChild = true, followTargetTFName = who.Weapon == WEAPON_BOW ? "Skl_L_Weapon" : "Skl_R_Weapon", duration = until + 0.2f }];

    static List<CoreSEData> Heard(Fighter who, string motion) => [.. who.Blows(motion).Select(time => new CoreSEData { seId = who.Sound, delay = time })];

    static ContentItem Item<T>(string kind, string name, Func<T> make) =>
        new($"{kind}/{kind}_{name}", From, () => new BundleWriter().Data($"{kind}_{name}", typeof(T).Name, TemplateFile.Json(make()).ToJsonString()).ToArray());
}
