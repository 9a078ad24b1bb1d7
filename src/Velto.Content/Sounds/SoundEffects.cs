/*
 * Lists sound effects as content items, each rendered from a short recipe of synthesised layers.
 * All walks three sources: the recipes, the variants that replay a recipe with other settings, and
 * the stronger levels of the elemental hits, which Stronger layers from the base hit. Item wraps
 * each in a delegate, so listing renders nothing. When the delegate runs, Make sets up a Bench,
 * lets the recipe fill it, finishes it to the wanted levels and returns a Recording, which is then
 * encoded and packed. Each rendering has a Bench of its own, and the tables are only read.
 */
namespace Velto.Content;

/// <summary>Every sound effect by its name.</summary>
/// <remarks>Menus speak in A, D and E, which lie in the key of every piece of music.</remarks>
static class SoundEffects
{
    /// <param name="Loudest">Loudness of its loudest moment.</param>
    sealed record Recipe(double Seconds, double Loudest, double Peak, Action<Bench> Make, bool Loops = false);

    /// <summary>
    /// Each entry holds a length, two target levels and a chain of calls that runs only when the
    /// sound is rendered. The calls reach the bench from left to right; where a chain uses Room it
    /// comes last, so a new layer goes before it. The numbers describe the plain sound, since
    /// variants change pitch and length through the Bench. An id given twice does not fail: the
    /// later entry silently replaces the earlier one. Before renaming an id, look for it in
    /// Variants, and keep the elemental hits named as All spells them.
    /// </summary>
    static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["se_cmn_tap_00_embed"] = new(0.35, -27, -9, static b => b.Body(0, 880, 0.5, 0, 1, 0.7, 0.035, 2, 0.25, 0.02, 3.93, 0.18, 0.01).Air(0, 4200, 3000, 0.012, 0.12, 1, 0.0005, 0.003)),
        ["se_cmn_tap_02_embed"] = new(0.4, -27, -9, static b => b.Body(0, 1174.66, 0.45, 0, 1, 0.6, 0.04, 2, 0.2, 0.02).Body(0.035, 1318.5, 0.35, 0, 1, 0.6, 0.05, 2, 0.15, 0.02)),
        ["se_cmn_tap_03_embed"] = new(1, -23, -7, static b => b.Hit(0, "celesta", 81, 0.55, 0.4, 0.7).Hit(0.07, "celesta", 86, 0.7, 0.6, 0.8).Hit(0.07, "glock", 98, 0.12, 0.5, 0.5).Air(0, 3000, 7000, 0.16, 0.05, 1, 0.04, 0.05).Room(0.9, 0.25)),
        ["se_cmn_tap_01_embed"] = new(0.6, -25, -8, static b => b.Hit(0, "marimba", 81, 0.55, 0.3, 0.6).Hit(0.075, "marimba", 74, 0.6, 0.3, 0.6).Room(0.5, 0.12)),
        ["se_cmn_slide_00_embed"] = new(0.4, -28, -10, static b => b.Air(0, 1400, 4200, 0.2, 0.3, 1.3, 0, 0, -0.4, 0.4, 1, 0.8).Body(0.13, 1760, 0.07, 0.3, 1, 0.6, 0.03)),
        ["se_ga_07"] = new(0.8, -23, -7, static b => b.Air(0, 700, 3600, 0.28, 0.22, 1.1, 0, 0, 0, 0, 1, 0.7).Hit(0.06, "celesta", 74, 0.3, 0.3, 0.5).Hit(0.11, "celesta", 76, 0.3, 0.3, 0.5).Hit(0.16, "celesta", 81, 0.4, 0.4, 0.6).Room(0.8, 0.2)),
        ["se_mission_00_embed"] = new(2.2, -20, -5, static b => b.Run(0, 0.09, "celesta", 0.4, 0.6, 0.7, 81, 86, 88, 93).Run(0, 0.09, "harp", 0.4, 0.8, 0.7, 69, 74, 76, 81).Hit(0.36, "harp", 86, 0.4, 1, 0.7).Hit(0.36, "glock", 98, 0.2, 0.8, 0.6).Grains(0.36, 0.7, 18, 3500, 8000, 0.03, 0.05).Room(1.6, 0.35)),
        ["se_mission_01"] = new(1.6, -21, -6, static b => b.Run(0, 0.055, "starbell", 0.42, 0.6, 0.7, 74, 76, 81, 86).Grains(0.2, 0.5, 14, 4000, 9000, 0.03, 0.04).Room(1.3, 0.3)),
        ["se_cmn_levelup_00"] = new(2.6, -18, -4, static b => b.Run(0, 0.085, "trumpet", 0.20, 0.08, 0.75, 62, 69, 74, 76).Hit(0.34, "trumpet", 81, 0.20, 0.9, 0.75).Run(0, 0.085, "celesta", 0.4, 0.5, 0.8, 74, 81, 86, 88, 93).Run(0.34, 0, "horn", 0.13, 0.9, 0.75, 62, 69, 74, 76).Air(0, 600, 7000, 0.42, 0.16, 1, 0.38, 0.05).Grains(0.36, 1.1, 26, 3500, 9000, 0.03, 0.06).Room(1.8, 0.3)),
        ["se_cmn_gauge_00"] = new(0.9, -27, -10, static b => b.Tone(0, 520, 1240, 0.75, 0.22, 0.03, 0, 3, 1.8, 0, 1.2, 0.012, 18).Air(0, 2200, 6200, 0.75, 0.05, 2, 0.05)),
        ["se_battle_dropitem_00"] = new(0.9, -23, -6, static b => b.Coin(0, 2350, 0.30, 0).Coin(0.07, 2773, 0.26, -0.3).Coin(0.12, 3196, 0.22, 0.3).Coin(0.2, 2561, 0.18, -0.3).Coin(0.31, 2984, 0.14, 0).Room(0.5, 0.1)),
        ["se_battle_dropitem_01"] = new(1.2, -20, -5, static b => b.Thump(0, 120, 0.5, 0.05).Body(0, 210, 0.5, 0, 1, 0.5, 0.05, 2.3, 0.4, 0.03, 3.9, 0.25, 0.02).Air(0, 900, 500, 0.08, 0.3, 1, 0.001, 0.02).Body(0.16, 230, 0.22, 0, 1, 0.5, 0.04, 2.3, 0.3, 0.02).Hit(0.22, "celesta", 81, 0.22, 0.4, 0.6).Hit(0.28, "celesta", 88, 0.25, 0.5, 0.6).Room(0.8, 0.2)),
        ["se_page"] = new(0.6, -28, -10, static b => b.Air(0, 1700, 5200, 0.24, 0.26, 0.8, 0, 0, 0.3, -0.4, 0.8, 0.6, 1.2, 60).Air(0.2, 3200, 1400, 0.1, 0.3, 0.9, 0.002, 0.02)),
        ["se_stamp"] = new(0.7, -20, -5, static b => b.Thump(0, 115, 0.5, 0.035, 1.5).Air(0, 1600, 600, 0.07, 0.8, 0.8, 0.0008, 0.014).Body(0, 320, 0.25, 0, 1, 0.4, 0.03, 2.7, 0.2, 0.015).Room(0.4, 0.12)),
        ["se_un_hit_fire_00"] = new(1.1, -16, -2, static b => b.Blow(1).Air(0, 420, 1500, 0.5, 0.55, 0.7, 0.012, 0.13, 0, 0, 0.5, 0, 0.7, 30).Air(0.02, 2400, 5200, 0.35, 0.16, 0.8, 0.01, 0.09).Crackle(0.04, 0.5, 60, 0.35).Room(0.9, 0.14)),
        ["se_un_hit_water_00"] = new(1.1, -17, -2, static b => b.Blow(0.8).Air(0, 3800, 900, 0.4, 0.55, 0.8, 0.004, 0.08).Grains(0.03, 0.45, 26, 500, 1900, 0.13, 0.022, 1.1, 1.3).Room(0.8, 0.16)),
        ["se_un_hit_wind_00"] = new(1, -17, -2, static b => b.Thump(0, 95, 0.35, 0.05).Air(0, 5200, 1500, 0.3, 0.6, 2.2, 0.003, 0.07, -0.6, 0.6).Air(0.07, 1600, 4600, 0.3, 0.4, 2.6, 0, 0, 0.6, -0.6, 1, 0.7).Air(0.16, 2600, 900, 0.35, 0.25, 2, 0.02, 0.09).Room(0.8, 0.15)),
        ["se_un_hit_ground_00"] = new(1.2, -16, -2, static b => b.Thump(0, 74, 0.6, 0.08, 1.5).Air(0, 1500, 420, 0.35, 1.1, 0.7, 0.001, 0.05).Body(0, 190, 0.35, 0, 1, 0.5, 0.05, 2.2, 0.35, 0.03, 3.7, 0.25, 0.02).Crackle(0.04, 0.5, 30, 0.8, 900).Grains(0.04, 0.5, 14, 240, 860, 0.2, 0.014).Room(0.8, 0.14)),
        ["se_un_hit_light_00"] = new(1.5, -17, -2, static b => b.Blow(0.6).Run(0, 0.02, "starbell", 0.3, 0.5, 0.9, 86, 93, 98, 100).Air(0, 5000, 9500, 0.35, 0.22, 0.9, 0.004, 0.09).Grains(0.05, 0.6, 22, 4200, 9500, 0.05, 0.05).Room(1.5, 0.28)),
        ["se_un_hit_dark_00"] = new(1.4, -16, -2, static b => b.Tone(0, 240, 62, 0.6, 0.5, 0.004, 0.14, 6, 1.2, 0, 0.6, 0.03, 17).Air(0, 2100, 240, 0.5, 0.6, 1.6, 0.004, 0.12, 0.4, -0.4, 0.5).Tone(0.02, 311, 146, 0.5, 0.16, 0.02, 0.15, 4, 1.2, 0.3, 0.6).Tone(0.02, 294, 139, 0.5, 0.16, 0.02, 0.15, 4, 1.2, -0.3, 0.6).Below(5200).Room(1.4, 0.25)),
        ["se_hit_metal_00"] = new(1.1, -17, -2, static b => b.Air(0, 5200, 2600, 0.05, 0.6, 0.8, 0.0006, 0.01).Thump(0, 150, 0.35, 0.03).Body(0, 1130, 0.4, 0, 1, 0.4, 0.1, 1.47, 0.35, 0.14, 2.09, 0.35, 0.09, 2.93, 0.25, 0.07, 4.11, 0.2, 0.05, 5.43, 0.14, 0.03).Room(0.8, 0.15)),
        ["se_punch_00"] = new(0.6, -17, -2, static b => b.Thump(0, 96, 0.7, 0.035, 1.8).Air(0, 1700, 600, 0.1, 1.2, 0.8, 0.0008, 0.018).Body(0, 240, 0.3, 0, 1, 0.5, 0.025, 2.1, 0.3, 0.015).Air(0, 3600, 2000, 0.03, 0.25, 1, 0.0005, 0.006).Drive(1.5)),
        ["se_shake_stick_00"] = new(0.5, -21, -4, static b => b.Air(0, 900, 3400, 0.24, 0.8, 2.2, 0, 0, -0.5, 0.5, 0.8, 1.4).Air(0.03, 3800, 7800, 0.2, 0.22, 2, 0, 0, -0.5, 0.5, 1, 1.3)),
        ["se_slash_00"] = new(0.8, -18, -3, static b => b.Air(0, 1300, 5200, 0.17, 0.8, 1.8, 0, 0, -0.6, 0.5, 0.7, 1.5).Air(0.12, 7200, 2800, 0.25, 0.45, 1.2, 0.002, 0.05, 0.5, 0.2).Body(0.12, 2640, 0.12, 0.3, 1, 0.5, 0.13, 1.51, 0.4, 0.1, 2.27, 0.3, 0.07).Room(0.8, 0.16)),
        ["se_fly_arrow_00"] = new(0.7, -22, -4, static b => b.Hit(0, "pizz", 50, 0.5, 0.1, 0.9).Air(0.02, 3600, 1500, 0.36, 0.55, 3.2, 0.01, 0.1, -0.6, 0.7, 1).Air(0.02, 7000, 4200, 0.3, 0.14, 2, 0.01, 0.08, -0.6, 0.7)),
        ["se_un_guard_00"] = new(1, -18, -3, static b => b.Thump(0, 130, 0.55, 0.045).Body(0, 620, 0.4, 0, 1, 0.5, 0.13, 1.5, 0.4, 0.1, 2, 0.4, 0.12, 2.76, 0.25, 0.06, 4.1, 0.15, 0.03).Air(0, 3400, 1800, 0.05, 0.35, 0.9, 0.0007, 0.01).Air(0.02, 2400, 5200, 0.25, 0.1, 1.5, 0.02, 0.07).Room(1, 0.2)),
        ["se_un_reflect_00"] = new(1, -19, -3, static b => b.Tone(0, 700, 2300, 0.2, 0.3, 0.002, 0.08, 2, 1.6, -0.3, 0.5).Body(0, 1318.5, 0.3, 0, 1, 0.5, 0.18, 2, 0.3, 0.12, 3.01, 0.25, 0.08).Air(0, 2000, 7600, 0.3, 0.2, 1.5, 0.004, 0.08, -0.5, 0.7).Room(1, 0.22)),
        ["se_un_heal_00"] = new(2.2, -20, -5, static b => b.Run(0, 0.10, "harp", 0.42, 1, 0.55, 69, 74, 76, 81, 86).Run(0, 0, "ooh", 0.16, 1.1, 0.5, 62, 69, 74).Air(0, 1800, 5200, 1.2, 0.08, 1.2, 0, 0, -0.3, 0.3, 1, 0.8).Grains(0.3, 1, 22, 3000, 7000, 0.028, 0.06, 0.1).Room(2, 0.35)),
        ["se_status_up_00"] = new(1.4, -20, -4, static b => b.Tone(0, 294, 880, 0.45, 0.2, 0.03, 0, 5, 1.6, 0, 1.3).Air(0, 700, 5200, 0.5, 0.3, 1.5, 0, 0, 0, 0, 1, 1.3).Hit(0.36, "starbell", 81, 0.4, 0.5, 0.8).Hit(0.4, "starbell", 88, 0.35, 0.5, 0.8).Room(1.2, 0.25)),
        ["se_un_status_but_00"] = new(1.3, -20, -4, static b => b.Tone(0, 622, 207, 0.65, 0.24, 0.02, 0.35, 5, 1.5, -0.2, 0.8, 0.02, 7).Tone(0.05, 587, 196, 0.65, 0.2, 0.02, 0.35, 5, 1.5, 0.2, 0.8, 0.02, 6).Air(0, 2600, 350, 0.7, 0.3, 1.6, 0.05, 0.25, 0, 0, 0.8).Below(3800).Room(1.2, 0.22)),
        ["se_un_dead_00"] = new(1.9, -19, -4, static b => b.Thump(0, 70, 0.45, 0.09).Air(0, 500, 4200, 1, 0.35, 1, 0.05, 0.35, 0, 0, 0.8).Grains(0.08, 1.2, 44, 1800, 7500, 0.06, 0.05, 0.25, 0.8).Run(0, 0.12, "celesta", 0.22, 0.5, 0.5, 76, 74, 69).Room(1.8, 0.32)),
        ["se_beast_01"] = new(1.2, -19, -3, static b => b.Growl(0, 0.95, 92, 118, 78, 0.55, 1.05, 27, 0.35)),
        ["se_beast_11"] = new(0.8, -20, -4, static b => b.Growl(0, 0.42, 420, 760, 380, 0.8, 1.55, 45, 0.12)),
        ["se_beast_21"] = new(2.2, -16, -2, static b => b.Growl(0, 1.6, 52, 70, 44, 1, 0.72, 19, 0.5).Air(0, 140, 90, 1.5, 0.5, 1, 0.15, 0.6).Thump(0, 42, 0.4, 0.3, 0.3).Drive(1.3).Room(1.8, 0.22)),
        ["se_beast_frog_00"] = new(0.7, -21, -4, static b => b.Growl(0, 0.2, 190, 250, 170, 0.8, 0.95, 62, 0.1).Growl(0.23, 0.26, 200, 290, 150, 0.9, 1, 62, 0.1)),
        ["se_beast_robo_00"] = new(1.3, -19, -3, static b => b.Growl(0, 0.9, 74, 98, 62, 0.6, 0.8, 31, 0.15).Body(0, 310, 0.3, 0, 1, 0.5, 0.3, 1.41, 0.4, 0.25, 2.13, 0.3, 0.2, 3.27, 0.2, 0.1).Tone(0.05, 180, 420, 0.5, 0.12, 0.05, 0, 8, 0.8, 0, 1, 0.02, 24).Room(1, 0.18)),
        ["se_adv_run-human_01"] = new(1.2, -27, -8, static b => b.Step(0.02, 1).Step(0.32, 1.1).Step(0.62, 0.94).Step(0.92, 1.06), Loops: true),
        ["se_wind_pass_00"] = new(2.4, -25, -6, static b => b.Air(0, 340, 720, 2.3, 0.8, 1.6, 0, 0, -0.7, 0.7, 1, 1, 0.5, 5).Air(0.2, 900, 1900, 2, 0.25, 2.6, 0, 0, -0.7, 0.7, 1, 1.1, 0.8, 7)),
        ["se_sp_start_aura_00"] = new(2.2, -19, -3, static b => b.Tone(0, 110, 220, 1.9, 0.3, 0.5, 0, 6, 1.5, -0.3, 1.4, 0.006, 9).Tone(0, 110.8, 221.5, 1.9, 0.3, 0.5, 0, 6, 1.5, 0.3, 1.4, 0.006, 8).Air(0, 380, 5200, 1.95, 0.4, 2.2, 0, 0, -0.5, 0.5, 1.2, 1.9).Run(0, 0.17, "starbell", 0.10, 0.3, 0.7, 69, 74, 76, 81, 86, 88, 93).Run(1.2, 0.09, "starbell", 0.18, 0.3, 0.7, 69, 74, 76, 81, 86, 88, 93).Room(1.4, 0.22)),
        ["se_boss_sp_cutin"] = new(2.8, -13.5, -1.5, static b => b.Air(0, 600, 7500, 0.22, 0.35, 1, 0.2, 0.02).Thump(0.2, 46, 1.1, 0.22, 1.8).Air(0.2, 5200, 300, 1.2, 1.1, 0.6, 0.002, 0.2, 0, 0, 0.45).Air(0.2, 8000, 5000, 0.8, 0.3, 0.8, 0.002, 0.16).Run(0.2, 0, "trombone", 0.11, 0.9, 0.95, 50, 57).Run(0.2, 0, "horn", 0.11, 0.9, 0.95, 62, 69, 74, 76).Hit(0.2, "crash", 60, 0.7, 1, 1).Hit(0.2, "taiko", 60, 0.9, 1, 1).Grains(0.35, 1.3, 30, 2500, 9000, 0.045, 0.06).Drive(0.9).Room(2, 0.24)),
        ["se_ga_01"] = new(2.4, -20, -4, static b => b.Tone(0, 3100, 700, 1, 0.13, 0.05, 0, 2, 2, -0.7, 1.2, 0.01, 13).Air(0, 7800, 1600, 1.05, 0.22, 2.4, 0, 0, -0.8, 0.3, 1.2, 1.6).Run(0, 0.12, "celesta", 0.09, 0.3, 0.6, 105, 100, 98, 93, 88, 86, 81, 76, 74).Run(1.06, 0, "starbell", 0.4, 1, 0.9, 81, 86, 93).Thump(1.06, 92, 0.3, 0.1).Grains(1.1, 0.8, 20, 3500, 9000, 0.03, 0.07).Room(2.4, 0.38)),
        ["se_sp_ready"] = new(1.4, -20, -4, static b => b.Run(0, 0.06, "starbell", 0.42, 0.6, 0.85, 81, 86, 93).Air(0, 2000, 8000, 0.3, 0.18, 1.4, 0.1, 0.08).Room(1.3, 0.3)),
        ["se_jump_00"] = new(0.5, -23, -5, static b => b.Air(0, 600, 1900, 0.22, 0.5, 1.6, 0, 0, 0, 0, 1, 0.7).Tone(0, 210, 430, 0.15, 0.14, 0.01, 0.07, 3, 2)),
        ["se_tick_00"] = new(0.12, -32, -10, static b => b.Body(0, 1760, 0.5, 0, 1, 0.6, 0.01, 2.6, 0.3, 0.005)),
        ["se_un_smoke_00"] = new(0.8, -22, -5, static b => b.Thump(0, 130, 0.3, 0.04).Air(0, 1500, 420, 0.45, 0.8, 0.7, 0.006, 0.11, 0, 0, 0.6)),
    };

    /// <summary>A recipe with other pitch, length and loudness. Melodic ones move a fourth up or a fifth down: they still fit every key.</summary>
    static readonly Dictionary<string, (string Of, double Higher, double Longer, double Louder)> Variants = new()
    {
        ["se_beast_02"] = ("se_beast_01", 1.18, 0.62, 1), ["se_beast_03"] = ("se_beast_01", 0.88, 0.8, -1), ["se_beast_12"] = ("se_beast_11", 0.86, 0.8, 1), ["se_beast_13"] = ("se_beast_11", 1.2, 1.2, -1),
        ["se_beast_22"] = ("se_beast_21", 1.2, 0.6, 0), ["se_beast_23"] = ("se_beast_21", 0.84, 0.8, -2), ["se_shake_stick_01"] = ("se_shake_stick_00", 0.9, 1.1, 0), ["se_shake_stick_02"] = ("se_shake_stick_00", 0.8, 1.25, 0.5),
        ["se_shake_stick_03"] = ("se_shake_stick_00", 0.7, 1.4, 1), ["se_shake_stick_04"] = ("se_shake_stick_00", 0.6, 1.6, 1.5), ["se_shake_metal_stick_00"] = ("se_slash_00", 0.85, 1.1, -1),
        ["se_miss_00"] = ("se_shake_stick_00", 0.62, 0.9, -3), ["se_wind_pass_01"] = ("se_wind_pass_00", 1.3, 0.6, 1), ["se_wind_pass_02"] = ("se_wind_pass_00", 0.8, 0.8, 2), ["se_cloth_rubbing_00"] = ("se_page", 0.55, 0.9, -2),
        ["se_cloth_rubbing_01"] = ("se_page", 0.48, 1.1, -2), ["se_cloth_rubbing_02"] = ("se_page", 0.62, 0.7, -2), ["se_cloth_rubbing_03"] = ("se_page", 0.42, 1.3, -1), ["se_cloth_rubbing_04"] = ("se_page", 0.7, 1, -2),
        ["se_tear_00"] = ("se_page", 1.25, 0.8, 4), ["se_tear_01"] = ("se_page", 1, 1.3, 5), ["se_punch_01"] = ("se_punch_00", 0.88, 1.15, 0.5), ["se_punch_02"] = ("se_punch_00", 0.76, 1.35, 1),
        ["se_beast_robo_punch_00"] = ("se_un_guard_00", 0.7, 0.8, 1), ["se_beast_robo_punch_01"] = ("se_un_guard_00", 0.55, 1, 1.5), ["se_damaged_00"] = ("se_punch_00", 1.15, 0.9, -1),
        ["se_hit_metal_01"] = ("se_hit_metal_00", 0.78, 1.2, 0.5), ["se_fly_arrow_01"] = ("se_fly_arrow_00", 0.8, 1.25, 1), ["se_sling_00"] = ("se_fly_arrow_00", 0.62, 0.8, 0),
        ["se_shine_00"] = ("se_sp_ready", 0.667, 0.7, -3), ["se_shine_10"] = ("se_sp_ready", 1, 0.85, -2), ["se_shine_20"] = ("se_sp_ready", 1.335, 1.1, -1), ["se_shine_30"] = ("se_mission_01", 1.335, 1.2, 1),
        ["se_en_00"] = ("se_sp_start_aura_00", 1.335, 0.55, -2), ["se_en_01"] = ("se_hit_metal_00", 1.2, 0.9, -2), ["se_en_02"] = ("se_status_up_00", 0.667, 1, 0), ["se_en_03"] = ("se_sp_ready", 1.335, 1, 0),
        ["se_en_04"] = ("se_mission_01", 0.667, 1.1, 1), ["se_en_05"] = ("se_cmn_levelup_00", 1, 1, 0), ["se_li_11"] = ("se_sp_start_aura_00", 1, 0.9, -1), ["se_li_12"] = ("se_un_hit_light_00", 0.667, 1.3, -1),
        ["se_li_13"] = ("se_boss_sp_cutin", 1.2, 0.8, -2), ["se_li_14"] = ("se_mission_00_embed", 1.335, 1.1, 1), ["se_ga_02"] = ("se_sp_start_aura_00", 1.335, 1, -1), ["se_ga_03"] = ("se_ga_01", 0.667, 0.8, 0),
        ["se_ga_04"] = ("se_un_hit_light_00", 1, 1.1, -2), ["se_ga_05"] = ("se_un_hit_light_00", 1.335, 1.3, -1), ["se_ga_06"] = ("se_un_hit_light_00", 0.667, 1.6, 0),
        ["se_ga_08"] = ("se_sp_ready", 0.667, 1.3, 0), ["se_map_town_00"] = ("se_mission_01", 0.667, 1, -1), ["se_map_road_00"] = ("se_cmn_gauge_00", 0.75, 1.2, 0), ["se_step_into_00"] = ("se_jump_00", 0.8, 1.2, 0),
        ["se_race_ready_01"] = ("se_cmn_levelup_00", 0.667, 0.8, 0), ["se_race_result_01"] = ("se_cmn_gauge_00", 1.25, 1.3, 1), ["se_labyrinth_01"] = ("se_boss_sp_cutin", 1.33, 0.7, -3),
        ["se_labyrinth_02"] = ("se_slash_00", 0.75, 1.3, -1), ["se_labyrinth_03"] = ("se_stamp", 1.2, 1, -1), ["se_labyrinth_05"] = ("se_ga_07", 0.667, 1.2, -1), ["se_labyrinth_06"] = ("se_cmn_slide_00_embed", 0.75, 1.3, 1),
        ["se_shockwave_00"] = ("se_un_hit_ground_00", 0.8, 1.6, 0.5), ["se_extent_00"] = ("se_status_up_00", 0.667, 1.2, -1), ["se_store_sp_aura_00"] = ("se_sp_start_aura_00", 0.667, 0.8, -3),
        ["se_un_charachange_00"] = ("se_un_smoke_00", 1.3, 1.2, 1), ["se_un_smoke_01"] = ("se_un_smoke_00", 0.8, 1.2, 0), ["se_un_smoke_02"] = ("se_un_smoke_00", 0.65, 1.5, 0.5),
        ["se_un_status_but_01"] = ("se_un_status_but_00", 0.84, 1.1, 0), ["se_un_status_but_02"] = ("se_un_status_but_00", 1.19, 0.9, 0), ["se_un_status_but_03"] = ("se_un_status_but_00", 0.71, 1.2, 0),
        ["se_un_status_but_04"] = ("se_un_status_but_00", 1.33, 0.8, 0), ["se_un_status_but_05"] = ("se_un_status_but_00", 0.63, 1.3, 0), ["se_un_status_clear_00"] = ("se_status_up_00", 1.335, 0.8, -1),
        ["se_un_heal_02"] = ("se_un_heal_00", 1.335, 1.1, 0),
        ["se_skilltree_00"] = ("se_cmn_tap_02_embed", 1.335, 1.2, 1), ["se_skilltree_01"] = ("se_cmn_gauge_00", 1.335, 0.7, 1), ["se_skilltree_03"] = ("se_sp_ready", 1.335, 0.8, -1), ["se_skilltree_04"] = ("se_mission_00_embed", 0.667, 1, 0),
    };

    /// <summary>
    /// All builds the key of the base recipe from each name, se_un_hit_fire_00 for the first, so a
    /// new name needs such a recipe or the listing itself throws.
    /// </summary>
    static readonly string[] Elements = ["fire", "water", "wind", "ground", "light", "dark"];

    /// <summary>
    /// An iterator: the work is done as the caller walks it, and each walk makes new items. Ids are
    /// not compared between the three sources, so one that stood in two of them would come out
    /// twice.
    /// </summary>
    public static IEnumerable<ContentItem> All()
    {
        // The plain recipe: factors of 1 for pitch and length, and 0 added to the loudness. A
        // foreach has new variables on each round, so every delegate keeps its own pair.
        foreach (var (id, recipe) in Recipes) yield return Item(id, () => Make(id, recipe, 1, 1, 0));
        // The source is looked up in Recipes alone, so a variant cannot build on another variant.
        // The lookup sits inside the delegate, so a wrong name throws only when that sound is
        // rendered. A variant differs from its source by its three numbers and by its seed, which
        // comes from its own id: se_miss_00 is se_shake_stick_00 at 0.62 of the pitch and 0.9 of
        // the length, with 3 taken off the loudness.
        foreach (var (id, (of, higher, longer, louder)) in Variants) yield return Item(id, () => Make(id, Recipes[of], higher, longer, louder));
        // Wind gets levels 1 to 3 and the other five get 1 and 2, which makes 13 items. The count
        // starts at 1 because the base hit, ending in _00, is already listed as a recipe.
        foreach (var element in Elements)
            for (var level = 1; level <= (element == "wind" ? 3 : 2); level++)
            {
                var id = $"se_un_hit_{element}_0{level}";
                var recipe = Recipes[$"se_un_hit_{element}_00"];
                // A for loop has one variable for all its rounds, and the delegate may run much
                // later. Without this copy it would then see the value that ended the loop, 3 or
                // for wind 4, instead of its own level.
                var more = level;
                // The with expression makes a changed copy, and the inner lambda calls the Make of
                // the base recipe, so levels do not pile up on one another and the table stays as
                // it is. Fire at level 2 gets 1.1 + 0.35 * 2 = 1.8 seconds, which makes time for
                // the repeats, and 1.5 * 2 = 3 more loudness, from -16 to -13.
                yield return Item(id, () => Make(id, recipe with { Make = bench => Stronger(bench, recipe.Make, more), Seconds = recipe.Seconds + 0.35 * more }, 1, 1, 1.5 * more));
            }
    }

    // The same blow again a moment later, with a deeper knock.
    static void Stronger(Bench bench, Action<Bench> blow, int level)
    {
        blow(bench);
        // One repeat for each level, so level 2 has three blows in all, at 0, 0.055 and 0.11
        // seconds.
        for (var i = 1; i <= level; i++)
        {
            // A recipe places its layers from time 0, so a repeat is made on a separate Bench and
            // then moved. The seed depends only on i, 7919 for the first repeat and 15838 for the
            // second, so the repeats are seeded differently but alike at each rendering. Pitch and
            // length factors are not passed on, which fits the 1 and 1 that All gives these
            // sounds.
            var again = new Bench(1.2, (uint)(i * 7919));
            blow(again);
            // The repeat is mixed in at three quarters of its strength, near sample 2425 for the
            // first and 4851 for the second. It is taken without Finish, so that Make sets the
            // level once for the blow and its repeats together. What runs past the end of the
            // bench's sound is dropped by Add.
            bench.Sound.Add(again.Sound, 0.75, (int)(0.055 * i * Recording.RATE));
        }
        // Added once and not with each repeat, growing with the level instead: level 1 passes 0.35
        // and 0.22, level 3 passes 1.05 and 0.66. This shifts the balance towards the knock, while
        // the higher loudness itself is asked for in All.
        bench.Thump(0, 62, 0.35 * level, 0.10).Air(0.01, 900, 300, 0.5, 0.22 * level, 0.7, 0.004, 0.14);
    }

    /// <summary>
    /// Rendering, encoding and packing all sit in the delegate, so a failing recipe shows only when
    /// the bytes are asked for. Nothing is kept between calls: asking twice renders twice. The item
    /// and the sound inside its bundle get the same id.
    /// </summary>
    static ContentItem Item(string id, Func<Recording> make) => new(id, ["Sounds"], () => new BundleWriter().Sound(id, make().Ogg()).ToArray());

    static Recording Make(string id, Recipe recipe, double higher, double longer, double louder)
    {
        // The seed is made from the id alone, so a sound does not depend on which others were
        // rendered before it, but renaming it can change its noise. The two factors go to the
        // Bench and not into the recipe, which is how one recipe serves many variants.
        var bench = new Bench(recipe.Seconds, Noise.Seed(id), higher, longer);
        recipe.Make(bench);
        // Vorbis overshoots peaks and smears a blow backwards: it needs room above and before, or the sound clips and begins with a click.
        const int LEAD = 320;
        // A change in loudness counts in full for the loudest moment but by half for the peak, and
        // the peak is never set above -3. se_tear_01 is se_page with 5 more: -28 + 5 = -23 and -10
        // + 2.5 = -7.5. se_boss_sp_cutin has -1.5 in the table and gets -3. For a sound already
        // held at -3, a higher Peak in its recipe changes nothing; its loudness or its layers have
        // to change.
        var sound = bench.Finish(recipe.Loudest + louder, Math.Min(-3, recipe.Peak + louder / 2), recipe.Loops);
        // A looping sound goes without the lead, since 320 samples, about 7 milliseconds of
        // silence, would come round as a gap on each pass. The looping recipe has its steps 0.3
        // seconds apart, from 0.02 to 0.92, so a loop of 1.2 seconds brings the next first step
        // after the same 0.3. Other recordings grow by LEAD, so that nothing is cut from their
        // end.
        return recipe.Loops ? sound : new Recording(sound.Length + LEAD).Add(sound, 1, LEAD);
    }
}
