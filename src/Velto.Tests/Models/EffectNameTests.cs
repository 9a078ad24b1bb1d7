/*
 * Checks how skill effects, rarity, enemy level, skeleton and weapon are turned into asset names.
 * The theories pin the single rules with literal expected names, so a change to a rule has to be
 * matched in their rows. The last test works from the other end: it takes the ids and setting
 * files that WantedEffects lists and looks each one up in Catalogue, so a name that the rules can
 * produce but nobody has made is caught there.
 */
using Velto.Content;
using Velto.Workshop;
using static Velto.EffectDefine;

namespace Velto.Tests;

public class EffectNameTests
{
    /// <summary>
    /// The names are joined before they are compared, so their order counts too. The level appears
    /// one lower in the name: LV_3 fire damage gives hit_fire_02 and hit_12, LV_2 earth damage
    /// gives hit_ground_01 and hit_41, where the tens digit goes with the attribute. The heal_00 of
    /// a drain stays at 00 even at LV_2, and GAIN_SP names nothing.
    /// </summary>
    [Theory]
    [InlineData(SkillEffectType.DAMAGE, Attribute.FIRE, EffectLv.LV_3, "hit_fire_02 hit_12")]
    [InlineData(SkillEffectType.DRAIN_ATTACK, Attribute.EARTH, EffectLv.LV_2, "hit_ground_01 hit_41 heal_00")]
    [InlineData(SkillEffectType.SPECIAL_SEAL, Attribute.NONE, EffectLv.LV_1, "status_but_06 status_but_05 status_up_20 status_down_20")]
    [InlineData(
        SkillEffectType.CHARGE_AND_SPECIAL_SEAL,
        Attribute.NONE,
        EffectLv.LV_1,
        "status_but_06 status_but_07 status_but_05 status_up_20 status_down_20"
    )]
    [InlineData(SkillEffectType.DIZZY, Attribute.NONE, EffectLv.LV_3, "status_up_21 status_down_21")]
    [InlineData(SkillEffectType.WIND_REFLECT_DAMAGE, Attribute.WIND, EffectLv.NONE, "reflect_01 reflect_00")]
    [InlineData(SkillEffectType.DARK_ABSORPTION_DAMAGE, Attribute.DARK, EffectLv.NONE, "heal_00")]
    [InlineData(SkillEffectType.HEAL, Attribute.WATER, EffectLv.LV_3, "heal_02")]
    [InlineData(SkillEffectType.REVIVE, Attribute.LIGHT, EffectLv.LV_1, "alive_00")]
    [InlineData(SkillEffectType.GAIN_SP, Attribute.LIGHT, EffectLv.LV_1, "")]
    public void WhatASkillDoesNamesItsEffects(SkillEffectType type, Attribute attribute, EffectLv level, string expected) =>
        Assert.Equal(
            expected,
            string.Join(
                ' ',
                SkillEffectLoaderBase
                    .ResolveSkillEffectAssetNameList(
                        new SkillEffectData { Effect = type, Dependence = SkillDependence.PHYSICAL_DEFENSE },
                        attribute,
                        level
                    )
                    .Select(static id => id["ef_un_".Length..])
            )
        );

    [Theory]
    // csharpier-ignore
    [InlineData(SkillType.CHAIN, 1, 1, 2), InlineData(SkillType.CHARGE, 1, 2, 3), InlineData(SkillType.SPECIAL, 2, 3, 3), InlineData(SkillType.PASSIVE, 1, 1, 1)]
    public void EffectsGrowWithRarityAndLevel(SkillType type, int low, int middle, int high)
    {
        // N yields 1 for each skill type, so the row holds only the other three ranks: CHARGE
        // reads 1, 1, 2, 3.
        Assert.Equal(
            [1, low, middle, high],
            ((Rarity[])[Rarity.N, Rarity.R, Rarity.SR, Rarity.SSR]).Select(rarity => (int)ResolvePlayerEffectLevel(type, rarity))
        );
        // These levels lie on both sides of the two thresholds, 40/41 and 60/61; CHARGE gives 1,
        // 2, 2, 3.
        Assert.Equal([low, middle, middle, high], ((int[])[40, 41, 60, 61]).Select(level => (int)ResolveEnemyEffectLevel(type, level)));
    }

    /// <summary>
    /// An SSR player and a human enemy are named after charaMasterId, and only the last row's own
    /// EffectAssetId wins; the SSR player's is passed over. The stem leaves the weapon out for
    /// enem001 and boss001.
    /// </summary>
    [Theory]
    [InlineData(false, "giant", Rarity.SR, null, "spsg_giant_axe_sp_attack_sr", "giant_axe")]
    [InlineData(false, "zoo", Rarity.SSR, "ignored", "spsg_who", "zoo_axe")]
    [InlineData(true, "human", Rarity.NONE, null, "spsg_who", "human_axe")]
    [InlineData(true, "enem001", Rarity.NONE, null, "spsg_enem001_sp_attack_1", "enem001")]
    [InlineData(true, "boss001", Rarity.NONE, "spsg_own", "spsg_own", "boss001")]
    public void BodyAndWeaponNameTheSettings(bool isEnemy, string skeleton, Rarity rarity, string? own, string special, string stem)
    {
        var info = new CharaCreateInfo
        {
            IsEnemy = isEnemy,
            skeletonType = skeleton,
            rarity = rarity,
            charaMasterId = "who",
            AttackWeaponCategory = WeaponCategory.AXE,
        };
        // The heal comes first on purpose: one damaging effect anywhere in the list is enough for
        // an attack name.
        var blow = new SkillData
        {
            EffectAssetId = own ?? "",
            SkillEffects = [new SkillEffectData { Effect = SkillEffectType.HEAL }, new SkillEffectData { Effect = SkillEffectType.DAMAGE }],
        };
        var help = new SkillData { SkillEffects = [new SkillEffectData { Effect = SkillEffectType.HEAL }] };
        Assert.Equal(special, CharaEffectUtil.ResolveSpsgName(blow, info));
        Assert.Equal($"chain_sg_{stem}", CharaEffectUtil.ResolveChainSgName(info));
        Assert.Equal(
            [$"charge_sg_{stem}_skill", $"charge_sg_{stem}_attack"],
            CharaEffectUtil.ResolveChargeSgNames([blow, new SkillData(), help], info)
        );
    }

    [Fact]
    public void AllThatTheRulesCanNameIsMade() =>
        Assert.DoesNotContain(
            WantedEffects
                .Ids.Select(ABInfoResolver.GetEffectName)
                .Concat("human irvanthe zoo giant enem001 boss001".Split(' ').SelectMany(WantedEffects.SettingFiles)),
            static file => Catalogue.Find(file!.Replace(".dat", "")) is null
        );
}
