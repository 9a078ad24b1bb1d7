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
        (static () => Effects.Hit(0, 1), "ef_un_break_00 ef_un_guard_00 ef_un_guard_01 ef_un_guard_10 ef_un_reflect_00 ef_un_reflect_01"),
        (static () => Effects.Status(up: true), "ef_un_status_up_20 ef_un_status_up_21"),
        (static () => Effects.Status(up: false), "ef_un_status_down_20 ef_un_status_down_21 ef_un_status_but_00 ef_un_status_but_01 ef_un_status_but_02 ef_un_status_but_03 ef_un_status_but_04 ef_un_status_but_05 ef_un_status_but_06 ef_un_status_but_07 ef_un_status_but_08 ef_un_status_but_09 ef_un_status_but_10 ef_un_status_but_11"),
        (static () => Effects.Heal(), "ef_un_heal_00 ef_un_heal_01 ef_un_heal_02 ef_un_status_clear_00"),
        (static () => Effects.Pillar(5), "ef_un_alive_00 ef_un_charachange_00 ef_ad_warp_00 ef_ad_light_00 ef_ui_levelup_00"),
        (static () => Effects.Smoke(), "ef_un_dead_00 ef_un_smoke_00 ef_un_monster_move_00"),
        (static () => Effects.Slash(5), "ef_un_finalslash_00 ef_sp_spattack_05 ef_sp_spattack_15"),
        (static () => Effects.MagicCircle(5), "ef_un_skillflash_00 ef_ui_skillflash_01 ef_un_skillmove_00 ef_un_skillmove_01 ef_un_skillmove_02 ef_un_skillmove_11 ef_sp_spspace_00 ef_sp_spspace_01 ef_cm_magicring_00"),
        (static () => Effects.Aura(6, 2), "ef_un_aura_00 ef_un_aura_01 ef_sp_boss_attacksp_00"),
        (static () => Effects.Aura(5, 0), "ef_ad_aura_10 ef_cm_auraF_00 ef_cm_auraP_00"),
        (static () => Effects.Aura(1, 1), "ef_ad_fire_00 ef_ad_fire_01"),
    ];
}
