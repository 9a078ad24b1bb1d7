namespace Velto;

/// <summary>Base of all that a skill can do. It says what would happen and changes nothing; one object serves all fighters.</summary>
/// <remarks>Here: chances, healing and buffs. Damage: what becomes of a blow. Sums: what a fighter's buffs add up to.</remarks>
public abstract partial class BaseSkill
{
    public IBattleSkillUtils BattleSkillUtils { get; set; } = null!;

    public void SetBattleSkillUtils(IBattleSkillUtils battleSkillUtils) => BattleSkillUtils = battleSkillUtils;

    // ---- what an effect is worth now

    protected static int Up(double value) => (int)Math.Ceiling(value);

    protected static double Scale(int gear, double[]? pattern) => 1 + BattleUtility.GetPatternToIndex(gear, pattern);

    /// <summary>None for an effect that does nothing when its condition isn't met.</summary>
    protected static ISKillEffectValue? ValueOf(ISkillEffectData effect, bool trigger) =>
        trigger ? effect.TriggerTrueValue : effect.TriggerFalseValue;

    /// <summary>For the steps that follow once a target hasn't been passed by.</summary>
    protected static ISKillEffectValue KnownValueOf(ISkillEffectData effect, bool trigger) =>
        ValueOf(effect, trigger)
        ?? throw new ArgumentException($"Effect {effect.SkillEffectIndex} of {effect.SkillId} has no values for this case.");

    protected static int HitOf(ISkillEffectData effect, ISKillEffectValue value, int gear) =>
        Up(value.Hit * Scale(gear, effect.HitSkillScalePattern));

    // ---- chances

    /// <summary>Special skills don't even draw.</summary>
    public bool IsCriticalDamage(
        BattleCharacter executeBattleCharacter,
        BuffResult executerBuff,
        bool isSpecialSkill,
        BattleRandom random
    ) =>
        !isSpecialSkill && BattleUtility.IsOccurred(Math.Min(executeBattleCharacter.CriticalRate + executerBuff.CriticalUpBuff, 1), random);

    public int GetDamageHitRate(int baseHitRate, bool isBlind) =>
        isBlind ? Up(baseHitRate * VeltoConfig.INGAME_BLIND_HIT_CUT_RATE) : baseHitRate;

    /// <summary>Players are also safe while they show their special skill.</summary>
    public bool IsDefenseState(BattleCharacter targetCharacter) =>
        targetCharacter.ActionState == BattleActionState.DEFENSE
        || targetCharacter.IsPlayer() && targetCharacter.ActionState == BattleActionState.SPECIAL_SKILL;

    public int GetAddBreakPoint(ISkillEffectData skillEffect, BuffResult buff) =>
        skillEffect.BreakPoint == 0 ? 0 : skillEffect.BreakPoint + buff.BreakPointUp;

    public int GetAddSp(BattleCharacter targetCharacter, int damage, double specialRegeneration) =>
        BattleSkillUtils.GetGainSpForDamage(targetCharacter, damage, specialRegeneration);

    // ---- healing

    public int GetHealResult(
        BattleCharacter executeBattleCharacter,
        BattleCharacter targetBattleCharacter,
        BuffResult executerBuff,
        SkillCategory category,
        ISkillEffectData execSkillEffect,
        Attribute attribute,
        int gear,
        bool trigger,
        BattleRandom random
    )
    {
        var defense = execSkillEffect.Dependence switch
        {
            SkillDependence.PHYSICAL_DEFENSE => executeBattleCharacter.GetPhysicalDefensePower(),
            SkillDependence.MAGIC_DEFENSE => executeBattleCharacter.GetMagicDefensePower(),
            _ => 0,
        };
        return BattleHealCalculator.Calculate(
            BattleUtility.GetPatternToIndex(gear, execSkillEffect.ValueXSkillScalePattern),
            defense,
            executerBuff.DefenseBuff,
            executerBuff.DefensePassiveBuff,
            executerBuff.DefenseDebuff,
            KnownValueOf(execSkillEffect, trigger).ValueX,
            executerBuff.SkillBuff,
            executerBuff.SkillPassiveBuff,
            executerBuff.SkillDebuff,
            attribute == targetBattleCharacter.Attribute ? VeltoConfig.INGAME_ATTRIBUTE_STRONG_RATE : 0,
            random
        );
    }

    // ---- buffs

    public BuffStatus CreateBuffStatus(ISkillEffectData effect, bool trigger, BattleCharacter executeCharacter)
    {
        var value = KnownValueOf(effect, trigger);
        return new BuffStatus
        {
            Id = $"{executeCharacter.Id}_{executeCharacter.NextSequence()}",
            Effect = effect.Effect,
            Type = BuffType.ACTIVE,
            ValueX = value.ValueX,
            ValueY = value.ValueY,
            IntValueX = value.IntValueX,
            IntValueY = value.IntValueY,
            Duration = value.Duration,
            StartTime = BattleDateTime.GetNow(),
            EndTime = BattleDateTime.AddSeconds(value.Duration),
            BaseValueX = value.ValueX,
            BaseValueY = value.ValueY,
            BaseIntValueX = value.IntValueX,
            BaseIntValueY = value.IntValueY,
        };
    }
}
