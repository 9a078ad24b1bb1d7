/*
 * Takes named measures of one fighter, all in the constructor, and lets ChangesSince compare them
 * by name with those of another. Plain conditions are read from the fighter; striking and
 * suffering are tried out by executing skills and counting their results without applying them.
 * The clock of the battle has to stand at Now when a Standing is made. Trials that move the clock,
 * the health or a target put them back, so that the next measure, or the next fighter, starts from
 * the same place.
 */
namespace Velto.Workshop;

/// <summary>What one fighter can do and bear, each measured by the rules of battles: for comparing him with one to whom nothing has happened.</summary>
sealed class Standing
{
    // Few of his blows are critical, so more of them are looked at.
    const int Blows = 120,
        Draws = 40,
        SecondsOfKp = 14,
        SecondsBetweenBlows = 3,
        SecondsBetweenTicks = 3;
    /// <summary>
    /// Arenas are set to this time, and trials that move the clock return to it.
    /// </summary>
    public const float Now = 100;

    static readonly Attribute[] Elements =
    [
        Attribute.DARK,
        Attribute.EARTH,
        Attribute.FIRE,
        Attribute.LIGHT,
        Attribute.WATER,
        Attribute.WIND,
    ];

    // The second is what a change of it counts as one; 0 compares with what it was.
    readonly Dictionary<string, (double Value, double Whole)> _measures = [];
    readonly Arena _arena;
    readonly BattleCharacter _fighter;

    public Standing(Arena arena, BattleCharacter fighter)
    {
        _arena = arena;
        _fighter = fighter;
        var buffs = fighter.Buff;
        var health = fighter.Hp + Later(arena, fighter);
        // What is still to come is counted in, within the bounds of empty and full: 400 of 1,000
        // with 100 of poison to come is 300, a change of -0.1.
        Add("health", Math.Clamp(health, 0, fighter.Param.Hp), fighter.Param.Hp);
        Add("full health", fighter.Param.Hp);
        // Without such a debuff the value is 0, so that gaining one shows as a change.
        Add(
            "points for his fall",
            buffs.GetMergedActiveDebuffStatusDic()?.GetValueOrDefault(SkillEffectType.SCORE_BONUS_UP)?.ValueX ?? 0,
            1
        );
        Add("SP", fighter.Sp, VeltoConfig.INGAME_MAX_SP);
        Add("hate", fighter.Hate, 10);
        // The average needs at least one charge skill, which the proving ground gives to
        // everybody.
        Add("wait for charge skills", fighter.ChargeSkill.Average(static skill => skill.GetCooldownTime()), 10_000);
        Add("may act", fighter.IsCanNotAct() ? 0 : 1, 1);
        Add("may use charge skills", fighter.IsChargeSkillSeal ? 0 : 1, 1);
        Add("may use special skills", fighter.IsSpecialSeal ? 0 : 1, 1);
        Add("may change places", fighter.IsCharacterSwapSeal ? 0 : 1, 1);
        Add("weapons of other attributes work", UsesAllWeapons() ? 1 : 0, 1);
        Add("can be healed", fighter.IsCurse ? 0 : 1, 1);
        // Adds up the time left of what was given under this id, so that lengthening it shows
        // above 0 and lifting it below 0.
        Add(
            "weakened for",
            buffs.ActiveBuffs.Where(static buff => buff.Id == Weakness).Sum(static buff => buff.EndTime - BattleDateTime.GetNow()),
            10_000_000 * 10
        );
        // Those at the back and the fallen can't strike or be struck here. They lack the measures
        // below, and ChangesSince passes over names that only one side has.
        if (!fighter.IsFront || fighter.IsDead())
            return;
        Strike();
        Suffer();
        Add(
            "price of a chain",
            fighter.GetUseKp(Blow(SkillCategory.PHYSICAL_ATTACK, Attribute.SELF), false)
                + fighter.GetUseKp(Blow(SkillCategory.PHYSICAL_ATTACK, Attribute.SELF), true)
        );
        Add("survives", Survives() ? 1 : 0, 1);
        // Comes after the blows, because it may delete buffs and doesn't give them back.
        Add("broken for", BrokenFor(), 10);
        // KP is read with the clock moved ahead, so a fighter who gains it faster has more.
        Arena.SetTime(Now + SecondsOfKp);
        Add("speed", fighter.Kp);
        Arena.SetTime(Now);
    }

    /// <summary>Of what somebody is weakened by already, so that others can lengthen or lift it.</summary>
    public const string Weakness = "weakness";

    /// <summary>
    /// With a whole of 10, going from 5 to 10 is a change of 0.5. With 0 the old value is the
    /// whole, but never less than 1: from 200 to 250 is 0.25, and from 0 to 3 is 3 instead of a
    /// division by zero.
    /// </summary>
    void Add(string name, double value, double whole = 0) => _measures[name] = (value, whole);

    /// <summary>The greatest changes first, in shares; what was more is above 0.</summary>
    public IEnumerable<(string Name, double Change)> ChangesSince(Standing before) =>
        before
            ._measures.Where(measure => _measures.ContainsKey(measure.Key))
            .Select(measure =>
                (
                    measure.Key,
                    (_measures[measure.Key].Value - measure.Value.Value)
                        / (measure.Value.Whole != 0 ? measure.Value.Whole : Math.Max(1, Math.Abs(measure.Value.Value)))
                )
            )
            .Where(static change => change.Item2 != 0)
            .OrderByDescending(static change => Math.Abs(change.Item2));

    /// <summary>What poison, fire and care bring him until they end.</summary>
    public static double Later(Arena arena, BattleCharacter fighter)
    {
        // Each buff with the effect counts for itself: one that lasts 12 at an interval of 3
        // brings 4 ticks.
        double Times(SkillEffectType effect, int interval) =>
            fighter.Buff.ActiveBuffs.Where(buff => buff.Effect == effect).Sum(buff => (double)(buff.Duration / interval));
        // Already negative when it hurts, which is why burns are added below while poison is
        // subtracted.
        var burn = arena.Skills.GetBurnDamageSkillResult(fighter)?.ConversionHp ?? 0;
        return fighter.GetRegenerationValue() * Times(SkillEffectType.REGENERATION, SecondsBetweenTicks)
            - fighter.GetPoisonDamage() * Times(SkillEffectType.POISON, SecondsBetweenTicks)
            + burn * Times(SkillEffectType.BURN, SecondsBetweenBlows);
    }

    /// <summary>
    /// The same plain blow for everybody, so that differences come from the fighters and not from
    /// the skill.
    /// </summary>
    static SkillData Blow(SkillCategory category, Attribute attribute) =>
        new()
        {
            SkillId = "blow",
            SkillType = SkillType.CHAIN,
            Category = category,
            Attribute = attribute,
            Kp = 100,
            GainSp = 100,
            SkillEffects =
            [
                new SkillEffectData
                {
                    Effect = SkillEffectType.DAMAGE,
                    Target = EffectTarget.OTHER,
                    Range = EffectRange.ONE,
                    Dependence = category == SkillCategory.PHYSICAL_ATTACK ? SkillDependence.PHYSICAL_ATTACK : SkillDependence.MAGIC_ATTACK,
                    BreakPoint = 10,
                    TriggerTrueValue = new SKillEffectValue { ValueX = 1, Hit = 100 },
                },
            ],
        };

    void Strike()
    {
        double hits = 0,
            hitsOwn = 0;
        foreach (var category in (SkillCategory[])[SkillCategory.PHYSICAL_ATTACK, SkillCategory.MAGIC_ATTACK])
        {
            // The seeds are the same for each fighter, which makes two standings comparable. The
            // results are kept in a list because they are counted several times.
            var results = Enumerable.Range(0, Blows).SelectMany(seed => Use(_fighter, Blow(category, Attribute.SELF), seed)).ToList();
            // Harm to his own side is left out, so one who turns on his friends seems weaker as
            // well.
            var damage = results.Where(result => !IsOwn(result)).Sum(static result => -result.ConversionHp);
            Add(category == SkillCategory.PHYSICAL_ATTACK ? "his blows" : "his spells", damage);
            Add("break by " + category, results.Sum(static result => result.AddBreakPoint));
            // Burns are no blows of his and would distort the share that lands on his own side.
            hits += results.Count(static result => result.ConversionHp < 0 && !result.IsBurnDamage);
            hitsOwn += results.Count(result => result.ConversionHp < 0 && !result.IsBurnDamage && IsOwn(result));
        }
        // 60 of 240 hits make 0.25. The lower bound of 1 avoids dividing by zero for one who never
        // hits.
        Add(StrikesOwn, hitsOwn / Math.Max(1, hits), 1);
        foreach (var element in Elements)
            Add("his blows of " + element, Damage(_fighter, element).Taken);
        Add(
            "SP for a blow",
            _arena.Skills.BattleSkillUtils.GetGainSpForSkill(Blow(SkillCategory.PHYSICAL_ATTACK, Attribute.SELF), _fighter)
        );
    }

    /// <summary>
    /// SkillTrial looks for this very name when it judges confusion and charm.
    /// </summary>
    public const string StrikesOwn = "strikes his own side";

    bool IsOwn(ISkillResult result) => _fighter.BattleUser.BattleParty.GetBattleCharacter(result.TargetId) is not null;

    /// <summary>As the game does it for the confused and the charmed of each side.</summary>
    IEnumerable<ISkillResult> Use(BattleCharacter who, SkillData skill, int seed)
    {
        if (who.IsPlayer())
            return _arena.Skills.ExecuteChainSkill(false, skill, 0, who, false, seed)?.SkillResultList ?? [];
        // An enemy who can't act yields no results, so his blows add up to nothing.
        if (who.IsCanNotAct())
            return [];
        var random = new BattleRandom(seed);
        // Confusion is asked before charm. If neither takes hold, the name stays null and the
        // given skill is used.
        var jammed =
            BattleUtility.IsConfusionSkill(who, random) ? VeltoConfig.INGAME_CONFUSION_ENEMY_CHAIN_PHYSICAL_SKILL_ID
            : BattleUtility.IsCharmSkill(who, random) ? VeltoConfig.INGAME_CHARM_ENEMY_CHAIN_PHYSICAL_SKILL_ID
            : null;
        return _arena
                .Skills.ExecuteEnemySkill(ServiceContainer.WorkManager.WorkUtility.GetSkillDataFromMaster(jammed) ?? skill, who, seed)
                ?.SkillResultList
            ?? [];
    }

    (double Taken, double Returned, double Sp) Damage(
        BattleCharacter striker,
        Attribute element,
        SkillCategory category = SkillCategory.PHYSICAL_ATTACK
    )
    {
        // Ten draws for each call, since this runs for every element in both directions.
        var results = Enumerable
            .Range(0, Draws / 4)
            .SelectMany(seed => _arena.Skills.ExecuteActiveSkill(striker, Blow(category, element), element, 0, new(seed)) ?? [])
            .ToList();
        // What lands on the striker himself was given back by the one he struck, and is kept apart
        // from the damage done.
        var returned = results.Where(result => result.TargetId == striker.Id).ToList();
        return (
            results.Except(returned).Sum(static result => -result.ConversionHp),
            returned.Sum(static result => -result.ConversionHp),
            results.Except(returned).Sum(static result => result.ConversionSp)
        );
    }

    void Suffer()
    {
        var striker = _fighter.BattleUser.BattleParty.GetOtherBattleParty().BattleUsers[0].ActiveBattleCharacter;
        // The striker must aim at this fighter for the trial, so his former target is remembered
        // and restored at the end.
        var aimedAt = striker.BattleUser.TargettingBattleUser;
        striker.BattleUser.SetTargettingBattleUser(_fighter.BattleUser);
        var blows = Damage(striker, Attribute.NONE);
        Add("blows at him", blows.Taken);
        // Giving back 50 of 200 is 0.25. When two standings are compared, the whole of the earlier
        // one is used.
        Add("gives back", blows.Returned, Math.Max(1, blows.Taken));
        Add("SP for being hit", blows.Sp);
        Add("spells at him", Damage(striker, Attribute.NONE, SkillCategory.MAGIC_ATTACK).Taken);
        foreach (var element in Elements)
            Add($"blows of {element} at him", Damage(striker, element).Taken);
        // A hit of 50 leaves room both ways, so that better and worse resistance can show. 20 of
        // 40 draws that land make 0.5.
        foreach (var harm in (SkillEffectType[])[SkillEffectType.BLIND, SkillEffectType.PHYSICAL_ATTACK_DOWN])
            Add(
                $"{harm} finds him",
                Enumerable
                    .Range(0, Draws)
                    .Count(seed =>
                        _arena
                            .Skills.ExecuteActiveSkill(
                                striker,
                                Arena.Skill(SkillType.CHARGE, Arena.Effect(harm, x: 0.1, hit: 50)),
                                Attribute.NONE,
                                0,
                                new(seed)
                            )!
                            .Exists(static result => !result.IsMiss && result.AddActiveSkillBuffStatus is { Length: > 0 })
                    ) / (double)Draws,
                1
            );
        striker.BattleUser.SetTargettingBattleUser(aimedAt);
    }

    /// <summary>
    /// Asks with two attributes that differ, so only a fighter whose passive skill lifts that
    /// condition passes.
    /// </summary>
    bool UsesAllWeapons() =>
        ServiceContainer.WorkManager.WorkUtility.IsExecuteWeaponPassiveSkill(
            Blow(SkillCategory.PHYSICAL_ATTACK, Attribute.SELF),
            _fighter.PassiveSkill,
            Attribute.FIRE,
            Attribute.WATER
        );

    bool Survives()
    {
        var health = _fighter.Hp;
        // Twice his full health would fell anybody, so whoever has some left was kept alive by an
        // effect.
        _fighter.IncrementHp(-2 * _fighter.Param.Hp, null);
        var survives = _fighter.Hp > 0;
        _fighter.Hp = health;
        return survives;
    }

    int BrokenFor()
    {
        var seconds = 0;
        // Moves the clock on second by second until the break ends, and gives up at 60. One who
        // isn't broken gets 0.
        for (; _fighter.IsBreak && !_fighter.CheckBreakEnd() && seconds < 60; seconds++)
        {
            Arena.SetTime(Now + seconds);
            // Buffs that have run out are removed at each step, so that they don't go on affecting
            // the break.
            foreach (var buff in _fighter.Buff.GetExpireBuffs() ?? [])
                _fighter.Buff.DeleteActiveBuff(buff.Id);
        }
        Arena.SetTime(Now);
        return seconds;
    }
}
