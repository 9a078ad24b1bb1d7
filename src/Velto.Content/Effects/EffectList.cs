using static Velto.Content.EffectSeat;
using static Velto.Content.Glow;
using static Velto.EffectDefine;

namespace Velto.Content;

/// <summary>All effects but those that stage a special skill.</summary>
public static class EffectList
{
    static readonly string[] From = ["Effects"], Words = ["none", "fire", "water", "wind", "ground", "light", "dark"];

    // How each weapon strikes, and from where to where it shines how wide.
    static readonly (string Name, Func<Sparks, EffectPlan> Blow, float From, float To, float Wide)[] Weapons =
    [
        ("sword", Blows.Sword, 0.15f, 0.95f, 0.1f), ("axe", Blows.Axe, 0.45f, 0.75f, 0.2f), ("lance", Blows.Lance, 0.55f, 1.08f, 0.09f), ("bow", Blows.Bow, -0.5f, 0.5f, 0.09f),
        ("sling", Blows.Sling, 0.05f, 0.35f, 0.11f), ("wand", Blows.Wand, 0.5f, 0.72f, 0.16f), ("glove", Blows.Glove, -0.05f, 0.08f, 0.13f),
    ];

    public static IReadOnlyList<EffectRecipe> All { get; } = [.. Coloured(), .. OnFigures(), .. OfPlaces(), .. OnScreen()];

    /// <summary>What menus play without loading it, and what stands in for a missing effect, also comes with the client.</summary>
    internal static IEnumerable<ContentItem> Items()
    {
        yield return new("Effects/shapes", From, static () => new BundleWriter().Texture("shapes", EffectSheet.Make()).ToArray());
        foreach (var recipe in All)
        {
            yield return new($"ef/{recipe.Id}", From, () => recipe.Make().Bundle(recipe.Id));
            if (recipe.Id is FALLBACK_EF_HIT or FALLBACK_EF_HEAL or FALLBACK_EF_STATUS_UP or FALLBACK_EF_STATUS_DOWN || recipe.Id.StartsWith("ef_ui_", StringComparison.Ordinal) && !recipe.Id.StartsWith(EF_INTERFACE_BREAK, StringComparison.Ordinal))
                yield return new(GetPackagedPath(recipe.Id), From, () => recipe.Make().Bundle(recipe.Id));
        }
    }

    static EffectRecipe One(string id, EffectSeat seat, float moment, Glow glow, Func<Sparks, EffectPlan> make, string? sound = null) =>
        new(id, seat, moment, sound) { Make = () => sound is null ? make(new(glow)) : make(new(glow)).Heard(sound) };

    /// <param name="size">What reaches 1 from the middle reaches this far before the scale with which the game plays it.</param>
    static EffectRecipe Flat(string id, float size, float moment, Glow glow, Func<Sparks, EffectPlan> make) => One(id, EffectSeat.Screen, moment, glow, s => make(s).Sized(size));

    static IEnumerable<EffectRecipe> Coloured()
    {
        IEnumerable<EffectRecipe> Each(Func<int, string> id, EffectSeat seat, float moment, Func<Sparks, EffectPlan> make) => Of.Select((glow, digit) => One(id(digit), seat, moment, glow, make));
        IEnumerable<EffectRecipe> Levels(int count, Func<int, IEnumerable<EffectRecipe>> family) => Enumerable.Range(0, count).SelectMany(family);
        return
        [
            .. Levels(3, level => Each(d => $"{EF_HIT}_{Words[d]}_0{level}", Body, 0.22f, s => Blows.Spell(s, level))),
            .. Levels(3, level => Each(d => $"{EF_HIT}_{d}{level}", Body, 0.15f, s => Blows.Gash(s, level))),
            .. Weapons.SelectMany(weapon => Each(d => $"ef_pr_attack_{weapon.Name}_{d}0", Blow, 0.14f, weapon.Blow)),
            .. Each(static d => $"{EF_MONSTER_SCRATCH}_{d}0", Blow, 0.16f, Blows.Scratch), .. Each(static d => $"{EF_MONSTER_BITE}_{d}0", Blow, 0.1f, Blows.Bite),
            .. Weapons.SelectMany(weapon => Each(d => $"ef_pr_aura_{weapon.Name}_{d}0", EffectSeat.Weapon, 0.6f, s => Auras.OnWeapon(s, weapon.From, weapon.To, weapon.Wide))),
            .. Levels(3, level => Each(d => $"{EF_EXBOSS_SPRESERVE}_{d}{level}", Feet, 1.5f, s => Auras.Blaze(s, level))),
            .. Each(static d => $"{EF_HUMANBOSS_AURA}_{d}0", Feet, 1.5f, Auras.Mantle), .. Each(static d => $"{EF_MONSTER_SKILLMOVE}_{d}0", Feet, 0.6f, Auras.Spell),
            .. Levels(2, level => Each(d => $"{EF_INTERFACE_BREAK}_{d}{level}", EffectSeat.Screen, 0.3f, s => Flourishes.Shatter(s, level).Sized(0.75f))),
        ];
    }

    static IEnumerable<EffectRecipe> OnFigures() =>
    [
        One("ef_un_heal_00", Feet, 0.55f, Life, static s => Conditions.Heal(s, 0), "se_un_heal_00"), One("ef_un_heal_01", Feet, 0.55f, Life, static s => Conditions.Heal(s, 1), "se_un_heal_00"),
        One("ef_un_heal_02", Feet, 0.55f, Life, static s => Conditions.Heal(s, 2), "se_un_heal_02"),
        One("ef_un_status_up_20", Feet, 0.45f, Fire, static s => Conditions.Change(s, up: true, much: false), "se_status_up_00"),
        One("ef_un_status_up_21", Feet, 0.55f, Fire, static s => Conditions.Change(s, up: true, much: true), "se_status_up_00"),
        One("ef_un_status_down_20", Feet, 0.45f, Gloom, static s => Conditions.Change(s, up: false, much: false), "se_un_status_but_04"),
        One("ef_un_status_down_21", Feet, 0.55f, Gloom, static s => Conditions.Change(s, up: false, much: true), "se_un_status_but_04"),
        One(EF_STATUS_BUT_00, OverHead, 1.1f, Venom, Conditions.Poison, "se_un_status_but_00"), One(EF_STATUS_BUT_01, Body, 1, Gold, Conditions.Paralysis, "se_un_status_but_01"),
        One(EF_STATUS_BUT_02, OverHead, 1, Dark, Conditions.Blind, "se_un_status_but_02"), One(EF_STATUS_BUT_03, OverHead, 1, Wind, Conditions.Confusion, "se_un_status_but_03"),
        One(EF_STATUS_BUT_04, Body, 1.3f, Dark, Conditions.Curse, "se_un_status_but_04"), One(EF_STATUS_BUT_05, Body, 0.5f, Blood, Conditions.Sealing, "se_un_status_but_05"),
        One("ef_un_status_but_06", Body, 1, Rose, static s => Conditions.Sealed(s, 0.2f), "se_un_status_but_05"), One("ef_un_status_but_07", Body, 1, Sky, static s => Conditions.Sealed(s, -0.2f), "se_un_status_but_05"),
        One("ef_un_status_but_08", Body, 0.5f, Gold, Conditions.Faint, "se_un_status_but_03"), One("ef_un_status_but_09", Feet, 1.3f, Sky, Conditions.Frozen, "se_un_hit_water_00"),
        One("ef_un_status_but_10", Body, 1.3f, Fire, Conditions.Burn, "se_un_hit_fire_00"), One("ef_un_status_but_11", OverHead, 1.4f, Rose, Conditions.Charm, "se_shine_10"),
        One(EF_STATUS_CLEAR_00, OverHead, 0.45f, Sky, Conditions.Cleanse, "se_un_status_clear_00"), One(EF_ALIVE_00, Feet, 0.7f, Gold, Conditions.Revive, "se_un_heal_02"),
        One(EF_REFLECT, Body, 0.22f, Rose, Blows.Mirror, "se_un_reflect_00"), One(EF_REFLECT_LOOP, Body, 0.8f, Rose, Blows.Mirroring),
        // A failed guard and a break get their colour from the battle.
        One(EF_GUARD_00, Body, 0.2f, Sky, static s => Blows.Guard(s, holds: true)), One(EF_GUARD_01, Body, 1.6f, Sky, Blows.Guarding), One(EF_GUARD_10, Body, 0.2f, Steel, static s => Blows.Guard(s, holds: false)),
        One(EF_BREAK, Feet, 0.25f, Steel, Blows.Break), One(EF_DEAD_00, Ground, 0.55f, Gold, Conditions.Defeat, "se_un_dead_00"), One(EF_CHARACHANGE_00, Feet, 0.33f, Sky, Conditions.Swap, "se_un_charachange_00"),
        One(EF_STRATEGY_CHANGE_0, Feet, 0.45f, Fire, static s => Conditions.Stance(s, EffectShape.Blade), "se_status_up_00"),
        One(EF_STRATEGY_CHANGE_1, Feet, 0.45f, Water, static s => Conditions.Stance(s, EffectShape.Shield), "se_status_up_00"),
        One(EF_STRATEGY_CHANGE_2, Feet, 0.45f, Wind, static s => Conditions.Stance(s, EffectShape.Bolt), "se_status_up_00"),
        One(EF_SKILL_FLASH_KIRA, Ground, 0.3f, Gold, Conditions.Idea), One(EF_CHAIN_SKILL_FINAL, Feet, 0.3f, Gold, Blows.Finale),
        One(EF_SKILLMOVE_00, Feet, 0.45f, Fire, Auras.Charge), One(EF_SKILLMOVE_01, Feet, 0.6f, Sky, Auras.Spell), One(EF_SKILLMOVE_11, Feet, 0.6f, Blood, Auras.Spell), One(EF_SKILLMOVE_02, Body, 1.9f, Gold, Conditions.Recharging),
        One(EF_BOSS_AURA + "0", Feet, 1.4f, Blood, static s => Auras.Rage(s, 2)), One(EF_BOSS_AURA + "1", Feet, 1.4f, Venom, static s => Auras.Rage(s, 0)),
        One(EF_SPATTACK_00, Feet, 1.3f, Sky, static s => Auras.Resolve(s, 0)), One(EF_SPATTACK_10, Feet, 1.3f, Gold, static s => Auras.Resolve(s, 1)), One(EF_SPSPACE_01, Feet, 1.3f, Rose, static s => Auras.Resolve(s, 2)),
        // The weapon's own blow, grander and in gold whatever the attribute.
        .. Weapons.Where(static weapon => weapon.Name != "axe").Select(static weapon => One($"ef_sp_{weapon.Name}", Blow, 0.14f, Gold, s => weapon.Blow(s).Add(s.Disc(EffectShape.Sunburst, 0, 0.45f, 0.3f, 1.2f, 1.4f)).Sized(1.6f))),
        One(EF_SPSPACE_00, Ground, 1, Water, Auras.Realm), One(EF_BOSS_SP_HIT, Ground, 0.09f, Blood, Blows.Shockwave), One(EF_ROARING_00, Body, 0.45f, Blood, Blows.Roar),
        One(EF_MONSTER_MOVE, Ground, 0.35f, Blood, Conditions.Menace), One(EF_MONSTER_MOVELINE_00, Feet, 0.25f, Steel, Conditions.Dash), One(EF_WIND_00, Feet, 0.4f, Wind, Airs.Whirl),
        One(EF_SMOKE_00, Feet, 0.3f, Plain, static s => Conditions.Puff(s, 7, 0.18f)), One(EF_SMOKE_01, Feet, 0.3f, Plain, static s => Conditions.Puff(s, 9, 0.24f), "se_un_smoke_01"),
        One(EF_SMOKE_02, Feet, 0.3f, Plain, static s => Conditions.Puff(s, 12, 0.32f), "se_un_smoke_02"), One(EF_SMOKE_03, Feet, 0.3f, Plain, static s => Conditions.Puff(s, 16, 0.42f), "se_un_smoke_02"),
    ];

    static IEnumerable<EffectRecipe> OfPlaces() =>
    [
        One("ef_ad_rain_00", Place, 0.5f, Sky, Airs.Rain), One("ef_ad_snow_00", Place, 0.5f, Steel, static s => Airs.Snow(s, storm: false)), One("ef_ad_snow_01", Place, 0.5f, Steel, static s => Airs.Snow(s, storm: true)),
        One("ef_ad_wind_00", Place, 1, Wind, Airs.Gale), One("ef_ad_fire_00", Ground, 1, Fire, Airs.Bonfire), One("ef_ad_fire_01", Place, 1, Fire, Airs.Wildfire),
        One("ef_ad_warp_00", Feet, 0.6f, Sky, Airs.Warp), One("ef_ad_light_00", Body, 0.7f, Gold, Airs.Orb), One("ef_ad_light_01", Feet, 1, Gold, Airs.Beacon), One("ef_ad_light_02", Place, 1, Gold, Airs.Sunlight),
        One("ef_ad_weapon_shining", EffectSeat.Weapon, 0.6f, Gold, static s => Auras.OnWeapon(s, 0.1f, 0.9f, 0.14f)), One("ef_cm_sunlight_00", Place, 2, Earth, Airs.Sunlight), One(EF_EN_LANNTERN, Place, 1, Fire, Airs.Lanterns),
        One(EF_REWARD_COIN, Ground, 0.4f, Gold, Flourishes.Coins), One("ef_cm_auraF_00", Feet, 1.4f, Fire, static s => Auras.Blaze(s, 1)), One("ef_cm_auraP_00", Feet, 1.4f, Rose, static s => Auras.Blaze(s, 1)),
        One("ef_cm_lightlay_00", Feet, 1, Sky, Airs.Beacon),
        One("ef_ga_getlight_00", Ground, 0.5f, Water, static s => Flourishes.Arrival(s, 0)), One("ef_ga_getlight_10", Ground, 0.5f, Gold, static s => Flourishes.Arrival(s, 1)),
        One("ef_ga_getlight_20", Ground, 0.5f, Rose, static s => Flourishes.Arrival(s, 2)), One("ef_ga_stonemove_00", Body, 0.9f, Sky, static s => Flourishes.Twinkling(s, 5).Add(s.Rising(EffectShape.Star, 6, 0, 0.9f, 0.9f, 0.07f, 0.5f, 0.7f).At(0, -0.8f)).Endless()),
        One("ef_ga_stoneaura_00", Ground, 1.4f, Plain, static s => Auras.Blaze(s, 0).Lifted(-0.75f)), One("ef_ga_chraura_00", Feet, 1.3f, Gold, static s => Auras.Resolve(s, 2).Sized(0.45f)),
    ];

    static IEnumerable<EffectRecipe> OnScreen() =>
    [
        Flat(EF_TAP_00, 2, 0.15f, Sky, Flourishes.Tap), Flat(EF_KIRA_00, 1, 0.9f, Gold, static s => Flourishes.Twinkling(s, 8)),
        Flat(EF_CIRCLE_00, 1, 0.2f, Rose, Flourishes.Drawing), Flat(EF_CIRCLE_01, 1, 0.3f, Sky, static s => Flourishes.Closing(s, EffectShape.Ring)),
        Flat(EF_CIRCLE_10, 1, 0.3f, Gold, Flourishes.Brimming), Flat(EF_CIRCLE_11, 1, 0.3f, Gold, static s => Flourishes.Closing(s, EffectShape.BrokenRing)),
        Flat(EF_DROP_00, 8, 0.25f, Gold, static s => Flourishes.Prize(s, EffectShape.Star)), Flat(EF_DROP_01, 7, 0.25f, Fire, static s => Flourishes.Prize(s, EffectShape.FiveStar)),
        Flat(EF_DROP_02, 10, 0.25f, Rose, static s => Flourishes.Prize(s, EffectShape.Shard)), Flat(EF_POPUP_00, 1.2f, 0.3f, Gold, Flourishes.Cheer),
        Flat(EF_GODLAY_00, 3, 0.5f, Gold, Flourishes.Unveiling), Flat(EF_GODLAY_01, 1, 1, Gold, Flourishes.Glory), Flat(EF_WIN_00, 540, 2.5f, Gold, Flourishes.Victory), Flat(EF_LEVELUP_00, 0.6f, 0.35f, Gold, Flourishes.LevelUp),
        Flat(EF_WAVE_00, 0.8f, 0.4f, Sky, Flourishes.Banner), Flat(EF_WAVE_01, 0.8f, 0.35f, Blood, Flourishes.Alarm), Flat(EF_UI_RACE_00, 3, 1.55f, Fire, Flourishes.Start),
        Flat(EF_DROP_REWARD_TRAIL, 0.025f, 0.6f, Gold, Flourishes.Comet), Flat(EF_DROP_REWARD_FOOTER, 1, 0.25f, Gold, static s => Flourishes.Prize(s, EffectShape.Coin)),
        Flat(EF_UI_CHAIN_00, 1.6f, 0.18f, Sky, static s => Flourishes.Gear(s, 0)), Flat(EF_UI_CHAIN_01, 1.6f, 0.18f, Gold, static s => Flourishes.Gear(s, 1)), Flat(EF_UI_CHAIN_02, 1.6f, 0.18f, Fire, static s => Flourishes.Gear(s, 2)),
        Flat(EF_UI_FINAL_GEAR, 420, 0.24f, Fire, Flourishes.Cross), Flat(EF_UI_SKILLFLASH_01, 0.8f, 0.15f, Gold, Flourishes.Inspiration),
        Flat(EF_UI_ZORV_THUMB, 1.2f, 0.6f, Dark, Flourishes.Wreath), Flat(EF_UI_ZORV_BUTTON, 1.8f, 0.6f, Rose, Flourishes.Crossfire), Flat(EF_UI_BOSSGAUGE, 2.5f, 0.6f, Blood, Flourishes.Smoulder),
        Flat(EF_UI_BREAK, 0.45f, 0.3f, Gold, static s => Flourishes.Shatter(s, 1)), Flat(EF_UI_DEAD, 1.2f, 0.3f, Venom, Flourishes.Gone), Flat(EF_UI_GUARD, 0.7f, 0.2f, Sky, Flourishes.Parry), Flat(EF_UI_REFLECT_00, 1, 0.22f, Sky, Blows.Mirror),
        Flat(EF_CONNECT_SLOT_S, 1.2f, 0.3f, Sky, static s => Flourishes.Link(s, 3)), Flat(EF_CONNECT_SLOT_L, 1.6f, 0.3f, Gold, static s => Flourishes.Link(s, 5)), Flat(EF_CONNECT_LABEL, 3, 0.4f, Gold, Flourishes.Banner),
        Flat(EF_EN_INLIGHT, 2.4f, 0.35f, Sky, Flourishes.Infusion), Flat("ef_cm_magicring_00", 1, 1, Sky, Flourishes.Runes), Flat("ef_ad_aura_10", 1, 1, Plain, Airs.Miasma),
        // The second hangs 25 before the camera.
        Flat("ef_ad_line_00", 3, 0.5f, Plain, Airs.Rush), Flat(EF_CAMERA_LINE_01, 16, 0.5f, Steel, Airs.Rush),
        Flat("ef_ga_kira_00", 1, 0.9f, Sky, static s => Flourishes.Twinkling(s, 8)), Flat("ef_ga_kira_01", 1, 0.9f, Gold, static s => Flourishes.Twinkling(s, 16)), Flat("ef_ga_clystalkira_00", 1, 1.5f, Sky, Flourishes.Crystals),
        Flat("ef_ga_godlay_00", 2, 1, Sky, Flourishes.Glory), Flat("ef_ga_stonelight_00", 1, 0.35f, Gold, Flourishes.Infusion), Flat("ef_ga_colorchenge_00", 1.2f, 0.32f, Gold, Flourishes.Recolour),
        Flat("ef_ga_getlight_01", 1, 1, Water, static s => Flourishes.Waiting(s, 0)), Flat(EF_REWARD_BOX_SR, 1, 1, Gold, static s => Flourishes.Waiting(s, 1)), Flat(EF_REWARD_BOX_SSR, 1, 1, Rose, static s => Flourishes.Waiting(s, 2)),
        Flat("ef_ga_impact_00", 1.5f, 0.22f, Steel, static s => Flourishes.Impact(s, 0)), Flat("ef_ga_impact_10", 1.5f, 0.22f, Water, static s => Flourishes.Impact(s, 0)),
        Flat("ef_ga_impact_11", 1.5f, 0.28f, Gold, static s => Flourishes.Impact(s, 1)), Flat("ef_ga_impact_12", 1.5f, 0.32f, Rose, static s => Flourishes.Impact(s, 2)),
        Flat("ef_ga_chrinpact_00", 0.5f, 0.32f, Gold, static s => Flourishes.Impact(s, 2)),
    ];
}
