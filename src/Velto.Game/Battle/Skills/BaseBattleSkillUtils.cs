/*
 * Chooses whom an effect reaches and reckons hit chance and SP gain. Target and range of the
 * effect select a group, from the character alone up to the whole party, and small helpers narrow
 * it to one by chance or by lowest health. The class keeps no state: chance comes from the
 * BattleRandom handed in, so the number and order of draws are part of the behaviour. Derived
 * rules override the virtual methods and reuse One, Weakest and StandingTarget.
 */
namespace Velto;

/// <summary>The rules of battles in which each player has one character in front.</summary>
public abstract class BaseBattleSkillUtils : IBattleSkillUtils
{
    /// <summary>
    /// Gives null when a single opponent is wanted and none is found; other groups without members,
    /// and unknown pairs, give an empty list. Callers must cope with both.
    /// </summary>
    public virtual List<BattleCharacter>? GetTargetBattleCharacters(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeCharacter,
        BattleRandom random
    )
    {
        var user = executeCharacter.BattleUser;
        var own = user.BattleParty;
        var other = user.BattleParty.GetOtherBattleParty();
        return (execSkillEffect.Target, execSkillEffect.Range) switch
        {
            (EffectTarget.SELF, EffectRange.ONE) => [executeCharacter],
            (EffectTarget.SELF, EffectRange.ONE_PARTY) => One(AliveInFront(own), random),
            (EffectTarget.SELF, EffectRange.PARTY) => AliveInFront(own),
            (EffectTarget.SELF, EffectRange.ALL) => [.. own.GetAliveCharacters()],
            (EffectTarget.SELF, EffectRange.ONE_DECK) => One(user.GetAliveCharacters(), random),
            (EffectTarget.SELF, EffectRange.DECK) => [.. user.GetAliveCharacters()],
            (EffectTarget.OTHER, EffectRange.ONE) => Opponent() is { } opponent ? [opponent.ActiveBattleCharacter] : null,
            (EffectTarget.OTHER, EffectRange.ONE_PARTY) => One(AliveInFront(other), random),
            (EffectTarget.OTHER, EffectRange.PARTY) => AliveInFront(other),
            (EffectTarget.OTHER, EffectRange.ALL) => [.. other.GetAliveCharacters()],
            (EffectTarget.OTHER, EffectRange.ONE_DECK) => One(Opponent()?.GetAliveCharacters(), random),
            (EffectTarget.OTHER, EffectRange.DECK) => [.. Opponent()?.GetAliveCharacters() ?? []],
            _ => [],
        };

        // An aimed-at player needs no draw. If his front character has fallen, the player of the
        // first one standing in front takes his place; if nobody stands, the aim remains. Without
        // an aim a living player is drawn.
        BattleUser? Opponent() =>
            user.TargettingBattleUser is { } aim
                ? StandingTarget(aim.ActiveBattleCharacter, AliveInFront(other)).BattleUser
                : BattleUtility.RandomSelect(other.GetAliveUsers(), random);
    }

    /// <summary>For one who has fallen meanwhile the first who stands. Not anyone: all effects of a skill must find the same.</summary>
    protected static BattleCharacter StandingTarget(BattleCharacter aim, IEnumerable<BattleCharacter> alive) =>
        aim.IsAlive() ? aim : alive.FirstOrDefault() ?? aim;

    /// <summary>
    /// When nothing is drawn the list is empty, so it never holds a null.
    /// </summary>
    protected static List<BattleCharacter> One(IEnumerable<BattleCharacter>? candidates, BattleRandom random) =>
        BattleUtility.RandomSelect(candidates, random) is { } chosen ? [chosen] : [];

    /// <summary>
    /// Keeps the order of the party, on which StandingTarget relies when it takes the first.
    /// </summary>
    static List<BattleCharacter> AliveInFront(BattleParty party)
    {
        var alive = new List<BattleCharacter>();
        foreach (var character in party.GetActiveBattleCharacters())
            if (character.IsAlive())
                alive.Add(character);
        return alive;
    }

    /// <summary>First a comrade of the same player, then somebody in front, then anybody.</summary>
    public virtual BattleCharacter? GetReviveTargetBattleCharacter(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    )
    {
        // The groups are tried in turn and not merged, so one draw is made, from the first group
        // that has any dead.
        var party = executeBattleCharacter.BattleUser.BattleParty;
        BattleCharacter[] dead = [.. executeBattleCharacter.BattleUser.GetDeadCharacters()];
        if (dead.Length == 0)
            dead = [.. party.GetActiveBattleCharacters().Where(static character => character.IsDead())];
        if (dead.Length == 0)
            dead = [.. party.GetDeadCharacters()];
        return BattleUtility.RandomSelect(dead, random);
    }

    /// <summary>
    /// Goes by range alone. Where one of several is to be healed, the weakest is taken instead of a
    /// random one, so nothing is drawn.
    /// </summary>
    public virtual List<BattleCharacter> GetHealTargetBattleCharacters(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    )
    {
        var user = executeBattleCharacter.BattleUser;
        return execSkillEffect.Range switch
        {
            EffectRange.ONE => [executeBattleCharacter],
            EffectRange.ALL => [.. user.BattleParty.GetAliveCharacters()],
            EffectRange.ONE_PARTY => Weakest(AliveInFront(user.BattleParty)),
            EffectRange.PARTY => AliveInFront(user.BattleParty),
            EffectRange.ONE_DECK => Weakest(user.GetAliveCharacters()),
            EffectRange.DECK => [.. user.GetAliveCharacters()],
            _ => [],
        };
    }

    /// <summary>Of equals the first one, for all members alike.</summary>
    protected static List<BattleCharacter> Weakest(IEnumerable<BattleCharacter> candidates) =>
        candidates.MinBy(static character => character.Hp / (double)character.Param.Hp) is { } weakest ? [weakest] : [];

    /// <summary>
    /// DECK means those of the player's characters who share the attribute of the executor, with no
    /// check whether they are alive. The wider ranges give null, unknown ones an empty list.
    /// </summary>
    public virtual List<BattleCharacter>? GetBuffPassiveTargetBattleCharacters(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeCharacter,
        BattleRandom random
    ) =>
        execSkillEffect.Range switch
        {
            EffectRange.ONE => [executeCharacter],
            EffectRange.DECK =>
            [
                .. executeCharacter.BattleUser.BattleCharacters.Where(character => character.Attribute == executeCharacter.Attribute),
            ],
            EffectRange.ONE_DECK or EffectRange.ONE_PARTY or EffectRange.PARTY or EffectRange.ALL => null,
            _ => [],
        };

    /// <summary>
    /// Resistance and the count times its setting are taken off as percent, then rounded up and
    /// capped at 100. With a count of 0, a hit of 50 against a resist of 25 gives 37.5, so 38.
    /// </summary>
    public virtual int GetHitRateForNegativeSkill(int defaultHit, int becomeCount, int resist, BattleCharacter targetCharacter) =>
        Math.Min(100, (int)Math.Ceiling(defaultHit * (double)(100 - resist - becomeCount * VeltoConfig.INGAME_RESIST_VALUE) / 100));

    public virtual int GetGainSpForSkill(ISkillData execSkill, BattleCharacter executeCharacter)
    {
        // Gains and delays are capped separately before they are set against each other, so a
        // surplus above one cap can't outweigh the other.
        var buffs = executeCharacter.Buff;
        var more = Math.Min(
            Sum(buffs.GetBuffStatus(execSkill.Category, null, SkillEffectType.SPECIAL_REGENERATION)),
            VeltoConfig.INGAME_BUFF_MAX_RATE
        );
        var less = Math.Min(Sum(buffs.GetActiveDebuffStatus(SkillEffectType.SPECIAL_DELAY)), VeltoConfig.INGAME_DEBUFF_MAX_RATE);
        var combo =
            (1 + Sum(buffs.GetBuffStatus(execSkill.Category, null, SkillEffectType.COMBO_DAMAGE_UP)))
            * executeCharacter.BattleUser.BattleParty.ComboSpRate;
        // The combo share is added to the base of 1. With GainSp 100, more 0.25, less 0 and combo
        // 0.5 this is 1.25 * 150 = 187.5, so 188.
        return (int)Math.Ceiling((1 + more - less) * (execSkill.GainSp * (combo + 1)));
    }

    static double Sum(IEnumerable<BuffStatus>? buffs) => buffs?.Sum(static buff => buff.ValueX) ?? 0;

    /// <summary>
    /// Grows with the share of Param.Hp that the damage makes up. The cast to double keeps that
    /// share from being cut to 0 by integer division.
    /// </summary>
    public virtual int GetGainSpForDamage(BattleCharacter targetCharacter, int damage, double specialRegeneration) =>
        (int)
            Math.Ceiling(
                VeltoConfig.INGAME_MAX_SP
                    * (
                        (1 + specialRegeneration)
                        * (VeltoConfig.INGAME_GAIN_SP_DAMAGE_BASE_RATE * (damage / (double)targetCharacter.Param.Hp))
                    )
            );
}
