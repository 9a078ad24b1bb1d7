namespace Velto.Content;

/// <summary>All effects by the names under which the game asks for them.</summary>
static class EffectList
{
    static readonly string[] Words = ["none", "fire", "water", "wind", "ground", "light", "dark"];

    public static IEnumerable<(string Id, Func<EffectPlan> Make)> All()
    {
        for (var i = 0; i < Words.Length; i++)
        {
            var a = i;
            for (var k = 0; k < 3; k++)
            {
                var level = k;
                yield return ($"ef_un_hit_{Words[a]}_0{level}", () => Effects.Hit(a, level));
                yield return ($"ef_un_hit_{a}{level}", () => Effects.Hit(a, level));
                yield return ($"ef_un_bossaura_{a}{level}", () => Effects.Aura(a, level));
            }
            yield return ($"ef_un_human_bossaura_{a}0", () => Effects.Aura(a, 1));
            yield return ($"ef_un_monster_skillmove_{a}0", () => Effects.MagicCircle(a));
            yield return ($"ef_ui_interfacebreak_{a}0", () => Effects.Hit(a, 2));
            yield return ($"ef_ui_interfacebreak_{a}1", () => Effects.Hit(a, 2));
            foreach (var weapon in (string[])["sword", "axe", "lance", "bow", "sling", "wand", "glove"]) yield return ($"ef_pr_aura_{weapon}_{a}0", () => Effects.Aura(a, 0));
        }
        foreach (var (make, names) in Single)
            foreach (var name in names.Split(' ')) yield return (name, make);
    }

    static readonly (Func<EffectPlan> Make, string Names)[] Single =
    [
        (static () => Effects.Hit(0, 1), "ef_un_break_00 ef_un_guard_00 ef_un_guard_01 ef_un_guard_10 ef_un_reflect_00 ef_un_reflect_01 ef_ui_break_00 ef_ui_guard_00 ef_ui_reflect_00 ef_un_monster_bite ef_ga_impact_00 ef_ga_impact_10"),
        (static () => Effects.Hit(5, 2), "ef_ga_impact_11 ef_ga_impact_12 ef_ga_chrinpact_00 ef_ui_win_00 ef_ui_finalslash_01"),
        (static () => Effects.Status(up: true), "ef_un_status_up_20 ef_un_status_up_21 ef_un_modechange_00"),
        (static () => Effects.Status(up: false), "ef_un_status_down_20 ef_un_status_down_21 ef_un_modechange_01 ef_un_status_but_00 ef_un_status_but_01 ef_un_status_but_02 ef_un_status_but_03 ef_un_status_but_04 ef_un_status_but_05 ef_un_status_but_06 ef_un_status_but_07 ef_un_status_but_08 ef_un_status_but_09 ef_un_status_but_10 ef_un_status_but_11"),
        (static () => Effects.Heal(), "ef_un_heal_00 ef_un_heal_01 ef_un_heal_02 ef_un_status_clear_00 ef_un_modechange_02"),
        (static () => Effects.Pillar(5), "ef_un_alive_00 ef_un_charachange_00 ef_ad_warp_00 ef_ad_light_00 ef_ui_levelup_00 ef_ga_getlight_10 ef_ga_getlight_11 ef_ga_stonelight_00 ef_en_inlight_00"),
        (static () => Effects.Pillar(2), "ef_ga_getlight_00 ef_ga_getlight_01 ef_ga_stonemove_00"),
        (static () => Effects.Pillar(6), "ef_ga_getlight_20 ef_ga_getlight_21 ef_ga_colorchenge_00"),
        (static () => Effects.Smoke(), "ef_un_dead_00 ef_un_smoke_00 ef_un_smoke_01 ef_un_smoke_02 ef_un_smoke_03 ef_un_monster_move_00 ef_un_monster_moveline_00 ef_ui_dead_01"),
        (static () => Effects.Slash(5), "ef_un_finalslash_00 ef_sp_spattack_05 ef_sp_spattack_15 ef_sp_sword ef_sp_lance ef_pr_attack_sword ef_pr_attack_lance ef_un_monster_scratch"),
        (static () => Effects.MagicCircle(5), "ef_un_skillflash_00 ef_ui_skillflash_01 ef_un_skillmove_00 ef_un_skillmove_01 ef_un_skillmove_02 ef_un_skillmove_11 ef_sp_spspace_00 ef_sp_spspace_01 ef_cm_magicring_00 ef_sp_wand ef_sp_bow ef_sp_sling ef_sp_glove ef_pr_attack_bow ef_pr_attack_wand ef_pr_attack_glove"),
        (static () => Effects.Aura(6, 2), "ef_un_aura_00 ef_un_aura_01 ef_sp_boss_attacksp_00 ef_un_monster_roaring_00"),
        (static () => Effects.Aura(5, 0), "ef_ad_aura_10 ef_cm_auraF_00 ef_cm_auraP_00 ef_ga_chraura_00 ef_ga_stoneaura_00 ef_ui_zorv_00 ef_ui_zorv_01 ef_ui_bossgauge_00"),
        (static () => Effects.Aura(1, 1), "ef_ad_fire_00 ef_ad_fire_01"),
        (static () => Airs.Sparkles(5, loops: true), "ef_ui_kira_00 ef_ga_kira_00 ef_ga_kira_01 ef_ga_clystalkira_00 ef_ad_weapon_shining ef_ui_race_00"),
        (static () => Airs.Sparkles(5, loops: false), "ef_ui_drop_00 ef_ui_drop_01 ef_ui_drop_02 ef_ui_reword_00 ef_ui_reword_01 ef_cm_drop_00 ef_ui_popup_00"),
        (static () => Airs.Ripple(2), "ef_ui_tap_00 ef_ui_wave_00 ef_ui_wave_01 ef_ui_chargeconnect_00 ef_ui_chargeconnect_01 ef_ui_chargeconnect_s_00"),
        (static () => Airs.Ripple(5, 3), "ef_ui_circle_00 ef_ui_circle_01 ef_ui_circle_10 ef_ui_circle_11 ef_ui_chain_00 ef_ui_chain_01 ef_ui_chain_02"),
        (static () => Airs.Rays(5), "ef_ui_godlay_00 ef_ui_godlay_01 ef_ga_godlay_00 ef_cm_lightlay_00 ef_cm_sunlight_00 ef_ad_light_01 ef_ad_light_02"),
        (static () => Airs.Rain(), "ef_ad_rain_00"), (static () => Airs.Snow(much: false), "ef_ad_snow_00"), (static () => Airs.Snow(much: true), "ef_ad_snow_01"),
        (static () => Airs.Wind(), "ef_ad_wind_00 ef_un_wind_00"), (static () => Airs.Rush(), "ef_ad_line_00 ef_ad_line_01"), (static () => Airs.Lanterns(), "ef_cm_lantern_00"),
    ];
}
