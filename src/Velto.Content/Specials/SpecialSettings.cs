/*
 * Builds the settings of special skills from their names. Items takes a name apart and defers the
 * work to a function, which fills a Staging through a chain of calls and bundles it; a name that
 * fits no pattern gives no items. Anybodys stages people by weapon and drives a camera film, while
 * Beasts reads its timing from a clip and hands over to Enemys, which has no film. Times are
 * seconds and hang on the last blow of the motion: effects leave then and land FLIGHT later. The
 * duration is set near the end, so whatever reads it must come after.
 */
using static Velto.CharacterDefine;
using static Velto.Content.Staging;

namespace Velto.Content;

/// <summary>The stagings of special skills by the names under which the game asks for them. Those of single people are in <see cref="Signatures"/>.</summary>
static class SpecialSettings
{
    static readonly string[] From = ["Specials", "People/Motions", "Beasts", nameof(Properties)];
    /// <summary>
    /// The blow goes towards +z, so -4 puts the halo at the performer's back.
    /// </summary>
    public static readonly Vector3 Behind = new(0, 1.2f, -4);
    /// <summary>
    /// Forwards tips an effect that is built to point up over to +z, where the enemy is.
    /// </summary>
    static readonly Vector3 Forwards = new(90, 0, 0), Ahead = new(0, 1.1f, 6);

    // What leaves each weapon, and how it sounds.
    static readonly Dictionary<string, (string Effect, string Sound)> Weapons = new()
    {
        [WEAPON_SWORD] = (Finishers.WAVE, "se_slash_00"), [WEAPON_AXE] = (Finishers.QUAKE, "se_shake_stick_04"), [WEAPON_LANCE] = (Finishers.DRILL, "se_shake_stick_02"), [WEAPON_GLOVE] = (Finishers.COMET, "se_punch_01"),
        [WEAPON_BOW] = (Finishers.VOLLEY, "se_fly_arrow_00"), [WEAPON_SLING] = (Finishers.HAIL, "se_sling_00"), [WEAPON_WAND] = (Finishers.RAY, "se_shine_20"),
    };

    /// <summary>Those that stand in for any other.</summary>
    public static IEnumerable<ContentItem> Packaged() => ((string[])[SKELETON_HUMAN, SKELETON_IRVANTHE, SKELETON_ZOO, SKELETON_GIANT]).Select(static skeleton => $"spsg_{skeleton}_sword_sp_attack_r")
        .Append("spsg_boss999_sp_attack_1").SelectMany(Items).Select(static item => item with { Path = $"SpecialSkill/{Path.GetFileName(item.Path)}" });

    public static IEnumerable<ContentItem> Items(string name)
    {
        // The number of parts counts as much as the words: two for a signature, six for a weapon
        // with its grade, five for a beast. The test against Weapons also keeps the lookup in
        // Anybodys from throwing on an unknown weapon.
        Func<byte[]>? make = name.Split('_') switch
        {
            [_, var id] when Signatures.All.TryGetValue(id, out var own) => () => own().Bundle(name, 0),
            [_, var skeleton, var weapon, "sp", var use, var grade] when IsHumanoidSkeleton(skeleton) && Weapons.ContainsKey(weapon) =>
                () => Anybodys(skeleton, weapon, use == CharaEffectUtil.ATTACK, grade == "sr").Bundle(name, SpecialSkillAttachCameraUtil.GetPivotHeight(skeleton, Rarity.R) ?? 0),
            [_, var skeleton, "sp", var use, _] when IsBeastSkeleton(skeleton) => () => Beasts(new(), skeleton, use == CharaEffectUtil.ATTACK).Bundle(name, 0),
            _ => null,
        };
        // Only the function is handed on; the staging is not built until it is called.
        return make is null ? [] : [new($"spsg/{name}", From, make)];
    }

    /// <summary>
    /// First throws if the weapon has no motion of that name, so each weapon needs both: SPATTACK1
    /// to strike, SPATTACK2 to help.
    /// </summary>
    public static Performance PerformanceOf(string weapon, bool strikes = true) =>
        new(WeaponMotions.Of(ResolveWeaponName(weapon)).First(script => script.Name == (strikes ? CharacterAnimDefine.CLIP_TYPE_SPATTACK1 : CharacterAnimDefine.CLIP_TYPE_SPATTACK2)));

    /// <summary>Light gathers, a look, a shout: how every player's special skill begins.</summary>
    public static Staging Opening(SpecialSkillSetting setting, Performance motion, float size)
    {
        // The aura ends with the last blow, when the power leaves the performer.
        setting.endPlayerAura = motion.Last;
        setting.playerAuraScale = size;
        setting.isAuraFollowTarget = true;
        return new Staging(setting) { Film = new(motion, size) }.Hear(0.1f, "se_store_sp_aura_00").Shout(0.15f, SpecialSkillVoice.ATTACK_STRONG_0).Shout(motion.Last - 0.15f, SpecialSkillVoice.ATTACK_STRONG_2);
    }

    static Staging Anybodys(string skeleton, string weapon, bool strikes, bool isRare)
    {
        var motion = PerformanceOf(weapon, strikes);
        var size = Properties.SizeOf(skeleton);
        var staging = Opening(new() { faceType = strikes ? Face.ANGRY : Face.SMILE }, motion, size).Show(0.1f, Finishers.GATHER, follows: SKL_WAIST).Show(0, Finishers.HALO, Behind);
        var film = staging.Film!;
        var release = motion.Last - 0.1f;
        // The cut from the first body shot to the second. With the last blow at 2 s it falls at
        // 1.32 s for a rare one, which has a face shot to fit in before, and at 1.1 s otherwise.
        var turn = motion.Last * (isRare ? 0.66f : 0.55f);
        // From the left, where no weapon is in the way. Whoever has a wand has a tall hat.
        var hat = weapon == WEAPON_WAND ? new Vector3(0, 0.14f, 0) : default;
        if (isRare) film.Face(motion.Last * 0.25f, new(48, 1.6f + hat.Y * 2, -0.15f, 40, -9, hat), new(26, 1.3f + hat.Y * 2, -0.05f, 38, -4, hat));
        film.Body(turn, new(isRare ? -50 : 65, 3.3f, -0.5f, 50, -7, new(0, 0.25f, 0)), new(isRare ? -10 : 22, 2.7f, -0.15f, 50, 3, new(0, 0.2f, 0)));
        film.Body(release, new(isRare ? 50 : -50, 3.2f, 0.7f, 52, 6), new(isRare ? 22 : -25, 2.8f, -0.2f, 54, -4, new(0, 0.15f, 0)));
        if (!strikes)
        {
            // Nothing flies to an enemy here, so Finish is not called and the duration has to be
            // set by hand, at least 1.4 s after the release.
            staging.Show(release, Finishers.BLESSING, scale: 1 / size).Hear(release, "se_shine_30").Setting.duration = staging.Setting.camDuration = MathF.Max(motion.Length, release + 1.4f);
            // Added to the list directly, since Hits would shake the camera as a blow does.
            staging.Setting.hitEffectList.Add(new() { assetId = EffectDefine.EF_HEAL, efLv = EffectDefine.EffectLv.LV_3, delay = release + 0.5f });
            film.Field(staging.Setting.duration, new(10, 4, 1, 54, 0, new(0, 1, 0)), new(-25, 6, 3.4f, 54, 0, new(0, 1.2f, 0)));
            return staging;
        }

        var (effect, sound) = Weapons[weapon];
        Swings(staging, motion, sound, weapon is WEAPON_BOW or WEAPON_SLING or WEAPON_GLOVE ? Finishers.SHOT : Finishers.SWING);
        // A rare one has small blows at 0, 0.11, 0.22 and 0.33 s after this and the finish at 0.5;
        // the others have two and finish at 0.3. The finish must stay behind the last small blow.
        var lands = motion.Last + FLIGHT;
        // Dividing by size undoes the growth with the skeleton. Effects that point up are laid
        // forward and lifted to 1 m, the rest start at the feet.
        staging.Show(motion.Last, effect, scale: 1 / size, turn: Finishers.PointsUp(effect) ? Forwards : default, at: Finishers.PointsUp(effect) ? new(0, 1, 0.7f) : default)
            .Hits(lands, isRare ? 4 : 2).Finish(lands + (isRare ? 0.5f : 0.3f), Finishers.BURST, motion.Length);
        // Reads the duration that Finish has just set, so it cannot move above it.
        film.Field(staging.Setting.duration, new(146, 3.3f, 1.3f, 64, -6, new(0, 1.1f, 1.6f)), isRare ? new(167, 4.6f, 2.8f, 56, 3, Ahead) : new(168, 4.4f, 2.3f, 58, 0, Ahead));
        return staging;
    }

    /// <summary>Each blow is heard; those before the last show a small effect each.</summary>
    public static void Swings(Staging staging, Performance motion, string sound, string effect)
    {
        foreach (var (i, blow) in motion.Blows.Index())
        {
            staging.Hear(blow - 0.05f, sound);
            // The last blow gets only its sound, because the caller gives it the weapon's own
            // effect. The tilt changes between 35 and 200 degrees, so that swings cross.
            if (blow < motion.Last) staging.Show(blow - 0.1f, effect, turn: new(0, 0, i % 2 == 0 ? 35 : 200), follows: SKL_WAIST).Hits(blow + FLIGHT, 1);
        }
    }

    /// <summary>A beast gathers itself and lets the ground carry its blow. Its effects grow with it.</summary>
    public static Staging Beasts(SpecialSkillSetting setting, string skeleton, bool strikes)
    {
        // A skeleton without a kind of its own borrows the clips of boss001, read for its own
        // name. A clip that lacks the motion or a hit mark throws here.
        var clip = Bundle.Read(Catalogue.All[$"mot_{(BeastFile.Kinds.ContainsKey(skeleton) ? skeleton : "boss001")}_clips"].Make(), skeleton).All.OfType<Motion>()
            .First(motion => motion.Name.EndsWith(strikes ? CharacterAnimDefine.CLIP_TYPE_SPATTACK1 : CharacterAnimDefine.CLIP_TYPE_SPATTACK2, StringComparison.Ordinal));
        return Enemys(setting, clip.Marks.Last(static mark => mark.Text == ANIM_TIMING_HIT).Time, clip.Length, strikes, "se_beast_21");
    }

    public static Staging Enemys(SpecialSkillSetting setting, float blow, float length, bool strikes, string sound, float scale = 1)
    {
        setting.endPlayerAura = blow;
        // The second gathering starts 1.1 s before the blow, or at once if the blow comes sooner.
        var staging = new Staging(setting).Show(0, Finishers.GATHER, scale: 0.6f * scale, follows: SKL_WAIST).Show(MathF.Max(0, blow - 1.1f), Finishers.GATHER, scale: 0.45f * scale, follows: SKL_WAIST)
            .Show(0, Finishers.HALO, new Vector3(0, 0.7f, -0.6f) * scale, 0.2f * scale).Hear(0, "se_boss_sp_cutin").Hear(blow - 0.2f, sound);
        // With the blow at 2 s the small hits fall at 2.36, 2.50 and 2.64 s and the finish at 2.81
        // s.
        if (strikes) return staging.Show(blow, Finishers.ROAR, scale: scale).Hits(blow + FLIGHT, 3, 0.14f).Finish(blow + FLIGHT + 0.45f, Finishers.SMITE, length);
        setting.duration = setting.camDuration = MathF.Max(length, blow + 1);
        setting.hitEffectList.Add(new() { assetId = EffectDefine.EF_HEAL, efLv = EffectDefine.EffectLv.LV_3, delay = blow + 0.3f });
        return staging.Show(blow, Finishers.BLESSING, scale: 0.4f * scale);
    }
}
