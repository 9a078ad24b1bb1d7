/*
 * Stages the special skills that belong to a single character or enemy, found by id in All. The
 * five characters' methods follow one course: Begin gives staging, film and motion, then effects
 * and sounds are placed around the motion's last blow, then hits and finish, and at the end the
 * camera shots. The two enemies' methods start from the general enemy or beast staging instead and
 * add to it. Times are in seconds from the start of the skill, and almost everything after the
 * blow hangs on motion.Last.
 */
using static Velto.CharacterDefine;
using static Velto.Content.Staging;

namespace Velto.Content;

/// <summary>The special skills that are staged for one person alone, by that person's id in the game's data.</summary>
static class Signatures
{
    /// <summary>
    /// Holds methods and not stagings, so each call builds a new one that the caller may change.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Func<Staging>> All = new Dictionary<string, Func<Staging>>
    {
        ["character-aria"] = HighWater, ["character-vela"] = NinthHour, ["character-garrik"] = NobodyPasses, ["character-stint"] = FinalDemand, ["character-heft"] = LetGo,
        ["enemy-forewoman-heft"] = Forewoman, ["enemy-final-notice"] = Forfeit,
    };

    /// <summary>
    /// The weapon's name must match a member of the enum, in any case of letters, or the parse
    /// throws.
    /// </summary>
    static SSRSpecialSkillSetting With(string weapon, Face face = Face.ANGRY) =>
        new() { weaponCategory = Enum.Parse<EffectDefine.SpecialAttackWeaponCategory>(weapon, ignoreCase: true), isShowWeaponAura = true, startWeaponAura = 0.3f, faceType = face };

    /// <summary>
    /// Gives the three parts that a character's staging is built on. The swings are already in it,
    /// so callers add only what is their own. The skeleton decides the size used for the opening
    /// and its film.
    /// </summary>
    static (Staging Staging, Film Film, Performance Motion) Begin(string who, string weapon, string sound, Face face = Face.ANGRY, string skeleton = SKELETON_HUMAN)
    {
        var motion = new Performance(SpecialMotions.Of(who));
        var staging = SpecialSettings.Opening(With(weapon, face), motion, Properties.SizeOf(skeleton));
        // A lance thrusts and gets the shot; each other weapon gets the curved swing.
        SpecialSettings.Swings(staging, motion, sound, weapon == WEAPON_LANCE ? Finishers.SHOT : Finishers.SWING);
        // Opening has to supply a film for these settings, since callers use it without a check.
        return (staging, staging.Film!, motion);
    }

    // The water climbs around her, the camera with it; then the tide goes in as one wave.
    static Staging HighWater()
    {
        var (staging, film, motion) = Begin("aria", WEAPON_SWORD, "se_slash_00");
        // The wave starts with the last blow and needs 0.7 seconds to arrive. Hits and finish
        // count from here, so a change of the delay moves them together.
        var lands = motion.Last + 0.7f;
        staging.Show(0, Finishers.HALO, SpecialSettings.Behind).Show(0.15f, Wonders.WHIRLPOOL).Hear(0.2f, "se_un_hit_water_00").Show(motion.Last, Wonders.TIDE).Hear(motion.Last, "se_wind_pass_02", "se_un_hit_water_02")
            .Hits(lands, 4).Finish(lands + 0.55f, Wonders.GEYSER, motion.Length, isColored: false);
        // The end times of the shots must rise, as Film cuts when one has passed and divides by
        // the shot's length. The last shot views from behind: at 193 degrees the cosine is about
        // -0.97, so the eye lies on negative z and looks at a point 6 ahead. The duration is
        // copied into the shot, so changing it later would not reach the film.
        film.Face(0.5f, new(48, 1.4f, 0.1f, 36, -8), new(30, 1.25f, -0.04f, 36, -2))
            .Body(1.45f, new(-85, 3.6f, -0.6f, 54, 8, new(0, 0.2f, 0)), new(-15, 3.2f, 0.5f, 54, -3, new(0, 0.3f, 0)))
            .Body(motion.Last + 0.02f, new(50, 3.2f, -0.5f, 56, -9, new(0, 0.2f, 0)), new(15, 3.4f, -0.7f, 58, 4, new(0, 0.2f, 0)))
            .Field(staging.Setting.duration, new(193, 3.8f, 1.2f, 68, 5, new(0, 2.1f, 6)), new(192, 4.8f, 3.2f, 60, -2, new(0, 1.6f, 7)));
        return staging;
    }

    // A clock of nine lamps stands behind her. They go out one by one, and then the stars come down.
    static Staging NinthHour()
    {
        var (staging, film, motion) = Begin("vela", WEAPON_WAND, "se_shine_30", Face.NORMAL);
        var lands = motion.Last + 0.55f;
        // The clock starts early enough to run out exactly at the last blow, but not before 0. If
        // the motion were shorter than the clock, the clock would end late.
        staging.Show(MathF.Max(0, motion.Last - Wonders.CLOCK_RUNS), Wonders.CLOCK, new(0, 1.75f, -0.7f), turn: new(90, 0, 0)).Show(motion.Last, Wonders.STARFALL).Hear(motion.Last, "se_wind_pass_01")
            .Hits(lands, 6, 0.1f).Finish(lands + 0.7f, Wonders.ECLIPSE, motion.Length, isColored: false);
        // Counts backwards from the blow: lamp 1 is the last tick and lamp 9 the first. Ticks that
        // would fall before the start are moved to 0 and sound together.
        for (var lamp = 1; lamp <= 9; lamp++) staging.Hear(MathF.Max(0, motion.Last - lamp * Wonders.TICK), "se_tick_00");
        film.Body(0.5f, new(20, 1.2f, 4.2f, 50, 25), new(-20, 1.6f, 3.2f, 50, -5))
            .Face(1, new(30, 1.45f, -0.1f, 34, -5), new(20, 1.25f, -0.06f, 34, 3))
            .Body(motion.Last + 0.05f, new(0, 2.6f, -0.1f, 50, 0, new(0, 0.45f, 0)), new(0, 5.2f, -0.4f, 56, 0, new(0, 0.6f, 0)))
            .Field(staging.Setting.duration, new(163, 3.4f, 1.2f, 68, -5, new(0, 4.2f, 6)), new(167, 4.8f, 2.9f, 60, 2, new(0, 2, 7)));
        return staging;
    }

    // Seen from below, a gate of light rises bar by bar; his blow sends it down the field.
    static Staging NobodyPasses()
    {
        var (staging, film, motion) = Begin("garrik", WEAPON_SWORD, "se_shake_metal_stick_00");
        var lands = motion.Last + 0.6f;
        // The gate stands 1.1 behind him from 0.2 seconds on; the ram starts only with the blow
        // and has 0.6 seconds to arrive.
        staging.Show(0.2f, Wonders.GATE, new(0, 0, -1.1f)).Hear(0.3f, "se_shine_10").Show(motion.Last, Wonders.RAM).Hear(motion.Last, "se_hit_metal_01")
            .Hits(lands, 2, 0.16f).Finish(lands + 0.4f, Wonders.BOLT, motion.Length, isColored: false);
        // Field looks from the fixed starting place, so the low eye does not bob with his body
        // while the aim climbs from 0.6 to 1.7 with the gate. The body shot ends 0.1 before the
        // blow, which puts the blow itself in the wide view.
        film.Field(0.85f, new(8, 3, 0.2f, 52, 0, new(0, 0.6f, 0)), new(0, 4.6f, 0.25f, 62, 0, new(0, 1.7f, 0)))
            .Face(1.3f, new(-30, 1.4f, -0.3f, 38, 6), new(-18, 1.2f, -0.2f, 36, 2))
            .Body(motion.Last - 0.1f, new(-48, 3.8f, -0.4f, 54, 5, new(0, 0.2f, 0)), new(-20, 3.6f, -0.6f, 56, -3, new(0, 0.3f, 0)))
            .Field(staging.Setting.duration, new(168, 3.6f, 1.2f, 66, 0, new(0, 1.8f, 6)), new(172, 5, 2.7f, 60, 0, new(0, 1.7f, 7)));
        return staging;
    }

    // Every unpaid bill circles him as a blade. All fall due at once, and what they take comes back.
    static Staging FinalDemand()
    {
        var (staging, film, motion) = Begin("stint", WEAPON_LANCE, "se_shake_stick_02", Face.NORMAL);
        // The shortest flight of the five: the blades are already in the air when the blow falls.
        var lands = motion.Last + 0.25f;
        // The stamp and its sound share lands + 0.7, so move both together. The payment follows
        // 0.1 later, after the finish.
        staging.Show(0.3f, Finishers.HALO, SpecialSettings.Behind).Show(0.1f, Wonders.BILLS).Hear(0.2f, "se_page").Hear(0.6f, "se_tear_00").Show(motion.Last, Wonders.SUMMONS, new(0, 1, 0.5f), turn: new(90, 0, 0)).Show(lands + 0.8f, Wonders.PAYMENT)
            .Hits(lands, 6, 0.09f).Finish(lands + 0.7f, Wonders.STAMP, motion.Length, isColored: false).Hear(lands + 0.7f, "se_stamp");
        film.Body(0.4f, new(175, 2.8f, 0.5f, 50, 14, new(0, 0.2f, 0)), new(70, 3, 0.1f, 52, 8, new(0, 0.2f, 0)))
            .Face(0.85f, new(20, 2, -0.3f, 36, -10, new(0, 0.08f, 0.08f)), new(8, 1.8f, -0.25f, 36, -6, new(0, 0.08f, 0.08f)))
            .Body(motion.Last - 0.05f, new(-12, 4, -0.3f, 44, 10, new(0, 0.2f, 0)), new(-20, 2.5f, -0.35f, 62, -6, new(0, 0.15f, 0)))
            .Field(staging.Setting.duration, new(199, 3.2f, 2.1f, 60, 12, new(0, 0.8f, 6)), new(193, 4.4f, 2.9f, 56, -4, new(0, 0.9f, 7)));
        return staging;
    }

    // The ground rises about her like cargo on a chain, and nine loads come down over there.
    static Staging LetGo()
    {
        var (staging, film, motion) = Begin("heft", WEAPON_AXE, "se_shake_stick_04", skeleton: SKELETON_GIANT);
        var lands = motion.Last + 0.5f;
        // The same skeleton as given to Begin; the two have to agree, or the effects would not
        // match the film's scale.
        var size = Properties.SizeOf(SKELETON_GIANT);
        // Divided by her size, these two effects do not grow with her, as the enemies' distance
        // does not either. For a size of 2 the scales would be 0.4 and 0.5. The hoist is about her
        // own body and keeps its scale. Eight hits and the finish make the nine loads.
        staging.Show(0, Finishers.HALO, SpecialSettings.Behind).Show(0.1f, Wonders.HOIST).Hear(0.2f, "se_un_hit_ground_00").Show(motion.Last, Finishers.QUAKE, scale: 0.8f / size).Show(motion.Last, Wonders.SACKS, scale: 1 / size).Hear(motion.Last, "se_un_hit_ground_02")
            .Hits(lands, 8, 0.1f).Finish(lands + 0.95f, Wonders.HOOK, motion.Length, isColored: false);
        // Shakes become marks in the camera clip, which Bake sorts by time, so their order here is
        // free.
        film.Shake(0.15f, 2);
        film.Shake(motion.Last, 3);
        film.Field(0.45f, new(40, 2.4f, 0.15f, 58, 8, new(0, 0.8f, 0)), new(20, 2.8f, 0.2f, 60, 4, new(0, 1.2f, 0)))
            .Face(0.95f, new(20, 1.3f, -0.35f, 38, -6), new(8, 1.15f, -0.25f, 38, -2))
            .Body(motion.Last + 0.05f, new(60, 3.4f, 1.4f, 54, -6), new(22, 3.4f, -0.5f, 58, 5, new(0, 0.2f, 0)))
            .Field(staging.Setting.duration, new(162, 3.4f, 0.9f, 70, -6, new(0, 3.2f, 5)), new(165, 4.6f, 2.2f, 60, 2, new(0, 1.6f, 6)));
        return staging;
    }

    /// <summary>
    /// Uses the general axe performance and has no film of its own here; only the hoist is added to
    /// the usual enemy staging.
    /// </summary>
    static Staging Forewoman()
    {
        var motion = SpecialSettings.PerformanceOf(WEAPON_AXE);
        return SpecialSettings.Enemys(With(WEAPON_AXE), motion.Last, motion.Length, strikes: true, "se_shake_stick_04", scale: 2).Show(0.1f, Wonders.HOIST);
    }

    // The one who is too great for the screen. Its skill names this staging as its effect.
    static Staging Forfeit()
    {
        var setting = new ExBossSpecialSkillSetting { spReserveSetting = new() { followTargetTFName = "Skl_Root", changeTimes = [0, 0.35f, 0.7f] } };
        var staging = SpecialSettings.Beasts(setting, "boss001", strikes: true);
        // Must come after Beasts, as it reads the hits from the setting that was passed in. The
        // first and the last hit break the interface; with a single hit both times are the same.
        setting.interfaceBreakTiming = [setting.hitEffectList[0].delay, setting.hitEffectList[^1].delay];
        // One shake for each break, the second stronger: 0.12 and then 0.26 in position, 1 and
        // then 2 in rotation.
        setting.camShakeInfoList = [.. setting.interfaceBreakTiming.Select(static (time, i) => new ShakeInfo { delay = time, posStrength = 0.12f + 0.14f * i, rotStrength = 1 + i, posVibrato = 30, rotVibrato = 24 })];
        return staging;
    }
}
