/*
 * Adds up what single buffs contribute, one figure for each kind, through Add methods called buff
 * by buff. Active shares and debuffs are capped at each addition, while passive shares go into
 * fields of their own without a cap. Methods that take a hit chance draw from the given
 * BattleRandom, so the order of these calls decides which buff gets which draw. Nothing is ever
 * reset, so each computation needs a new instance. The setters are public, and a value written
 * through them bypasses the caps.
 */
namespace Velto;

/// <summary>All that a fighter's buffs add to one computation. What skills give is capped, what is lasting isn't.</summary>
public class BuffResult
{
    /// <summary>
    /// The active share only. It is kept apart from AttackPassiveBuff so that the cap doesn't touch
    /// the passive one.
    /// </summary>
    public double AttackBuff { get; set; }
    /// <summary>
    /// Grows upwards like the buffs and has its own cap; it isn't subtracted from AttackBuff here.
    /// </summary>
    public double AttackDebuff { get; set; }
    public double AttackPassiveBuff { get; set; }
    public double DefenseBuff { get; set; }
    public double DefenseDebuff { get; set; }
    public double DefensePassiveBuff { get; set; }
    public double SkillBuff { get; set; }
    public double SkillDebuff { get; set; }
    public double SkillPassiveBuff { get; set; }
    public double DamageSkillPassiveBuff { get; set; }
    public double DamageSkillBuff { get; set; }
    public double AttributeAttackBuff { get; set; }
    public double AttributeAttackDeBuff { get; set; }
    public double AttributeDefenseBuff { get; set; }
    public double AttributeDefenseDeBuff { get; set; }
    public double AttributeAttackPassvieBuff { get; set; }
    public double AttributeDefensePassvieBuff { get; set; }
    public double DamageResist { get; set; }
    public double DamageReflect { get; set; }
    public double DamageAbsorption { get; set; }
    public double SpecialRegeneration { get; set; }
    public double SpecialDelay { get; set; }
    /// <summary>
    /// Null until AddJammingResist is first called, so readers must allow for null. The same holds
    /// for DebuffResist and AddDebuffResist.
    /// </summary>
    public JammingResist? JammingResist { get; set; }
    public DebuffResist? DebuffResist { get; set; }
    public int KpUpValue { get; set; }
    /// <summary>
    /// Once true it stays true, whatever later draws bring.
    /// </summary>
    public bool IsPiercing { get; set; }
    /// <summary>
    /// Null until a once-only reflecting buff is added. It holds effect types, not ids, so two
    /// buffs of the same effect leave one entry.
    /// </summary>
    public HashSet<SkillEffectType>? OnceSkillEffectSet { get; set; }
    public double DamageUpBuff { get; set; }
    public double CriticalUpBuff { get; set; }
    public int BreakPointUp { get; set; }
    public double ComboRateUp { get; set; }
    public int ComboCountUp { get; set; }

    /// <summary>
    /// The type chooses between the capped and the uncapped field. Any type other than ACTIVE and
    /// PASSIVE is ignored without notice, here and in the methods built alike below.
    /// </summary>
    public void AddAttackBuff(BuffType type, double value)
    {
        if (type == BuffType.ACTIVE)
            AttackBuff = Buff(AttackBuff, value);
        else if (type == BuffType.PASSIVE)
            AttackPassiveBuff += value;
    }

    public void AddDefenseBuff(BuffType type, double value)
    {
        if (type == BuffType.ACTIVE)
            DefenseBuff = Buff(DefenseBuff, value);
        else if (type == BuffType.PASSIVE)
            DefensePassiveBuff += value;
    }

    public void AddSkillBuff(BuffType type, double value)
    {
        if (type == BuffType.ACTIVE)
            SkillBuff = Buff(SkillBuff, value);
        else if (type == BuffType.PASSIVE)
            SkillPassiveBuff += value;
    }

    /// <summary>
    /// Kept apart from AddSkillBuff, so each of the two has the full cap to itself.
    /// </summary>
    public void AddDamageSkillBuff(BuffType type, double value)
    {
        if (type == BuffType.ACTIVE)
            DamageSkillBuff = Buff(DamageSkillBuff, value);
        else if (type == BuffType.PASSIVE)
            DamageSkillPassiveBuff += value;
    }

    public void AddAttributeAttackBuff(BuffType type, double value)
    {
        if (type == BuffType.ACTIVE)
            AttributeAttackBuff = Buff(AttributeAttackBuff, value);
        else if (type == BuffType.PASSIVE)
            AttributeAttackPassvieBuff += value;
    }

    public void AddAttributeDefenseBuff(BuffType type, double value)
    {
        if (type == BuffType.ACTIVE)
            AttributeDefenseBuff = Buff(AttributeDefenseBuff, value);
        else if (type == BuffType.PASSIVE)
            AttributeDefensePassvieBuff += value;
    }

    /// <summary>
    /// Debuffs take no BuffType, as there is no passive field for them.
    /// </summary>
    public void AddAttackDebuff(double value) => AttackDebuff = Debuff(AttackDebuff, value);

    public void AddDefenseDebuff(double value) => DefenseDebuff = Debuff(DefenseDebuff, value);

    public void AddSkillDebuff(double value) => SkillDebuff = Debuff(SkillDebuff, value);

    public void AddAttributeAttackDeBuff(double value) => AttributeAttackDeBuff = Debuff(AttributeAttackDeBuff, value);

    public void AddAttributeDefenseDeBuff(double value) => AttributeDefenseDeBuff = Debuff(AttributeDefenseDeBuff, value);

    /// <summary>
    /// Capped by a limit of its own, not by the general one for buffs.
    /// </summary>
    public void AddDamageResist(double value) => DamageResist = Math.Min(DamageResist + value, VeltoConfig.INGAME_DAMAGE_RESIST_MAX_RATE);

    /// <summary>
    /// Adds without drawing. The overload that takes a hit chance draws first and then comes here.
    /// </summary>
    public void AddDamageAbsorption(double value) =>
        DamageAbsorption = Math.Min(DamageAbsorption + value, VeltoConfig.INGAME_DAMAGE_ABSORPTION_MAX_RATE);

    public void AddSpecialRegeneration(double value) => SpecialRegeneration = Buff(SpecialRegeneration, value);

    /// <summary>
    /// Counts as a debuff and so takes the debuff cap, while SpecialRegeneration takes the buff
    /// cap.
    /// </summary>
    public void AddSpecialDelay(double value) => SpecialDelay = Debuff(SpecialDelay, value);

    public void AddDamageUpBuff(double value) => DamageUpBuff = Buff(DamageUpBuff, value);

    public void AddCriticalUpBuff(double value) => CriticalUpBuff = Buff(CriticalUpBuff, value);

    /// <summary>
    /// Rounds up at each call, not at the end: 1.2 added twice gives 2 + 2 = 4, though the sum of
    /// 2.4 would round up to 3.
    /// </summary>
    public void AddKpUpValue(double value) => KpUpValue += (int)Math.Ceiling(value);

    /// <summary>
    /// Cuts off the fraction at each call: 1.9 added twice gives 2, not 3.
    /// </summary>
    public void AddBreakPointUpBuff(double value) => BreakPointUp += (int)value;

    /// <summary>
    /// Has no cap, though it isn't split by type.
    /// </summary>
    public void AddComboRateUp(double value) => ComboRateUp += value;

    /// <summary>Remembers a buff that is used up by reflecting.</summary>
    public void AddDamageReflect(BuffStatus buff)
    {
        // Always counts, without a draw.
        DamageReflect = Math.Min(DamageReflect + buff.ValueX, VeltoConfig.INGAME_DAMAGE_REFLECT_MAX_RATE);
        // Noted even if the cap left no room for its value, so such a buff is listed for use all
        // the same.
        if (buff.Once)
            (OnceSkillEffectSet ??= []).Add(buff.Effect);
    }

    // The following draw exactly once each, whatever the chance: all members must draw alike.

    public void AddDamageAbsorption(double value, double hit, BattleRandom random)
    {
        // The draw is made before anything else is looked at, so even an absorption already at its
        // cap uses up one.
        if (BattleUtility.IsOccurred(hit, random))
            AddDamageAbsorption(value);
    }

    /// <summary>
    /// The |= evaluates its right side even if IsPiercing is already true. With a short-circuiting
    /// || the draw would be skipped, and the draws after it would shift.
    /// </summary>
    public void AddPiercing(double hit, BattleRandom random) => IsPiercing |= BattleUtility.IsOccurred(hit, random);

    public void AddComboCountUp(double value, double hit, BattleRandom random)
    {
        // On a hit the fraction is cut off, so 1.9 adds 1 and 0.9 adds nothing.
        if (BattleUtility.IsOccurred(hit, random))
            ComboCountUp += (int)value;
    }

    public void AddJammingResist(SkillEffectType effectType, int value)
    {
        // Created at the first call, even if the effect has no case below; the set then stays as
        // EmptySet made it.
        var resist = JammingResist ??= JammingResist.EmptySet();
        switch (effectType)
        {
            // The value comes in positive and is negated here: 10 lowers the baseline by 10. The
            // other cases add it as it is.
            case SkillEffectType.JAMMING_RESIST_DOWN:
                resist.AddBaseline(-value);
                break;
            case SkillEffectType.JAMMING_RESIST_UP:
                resist.AddBaseline(value);
                break;
            // From here on each effect raises the resistance to one ailment only and leaves the
            // baseline alone.
            case SkillEffectType.BLIND_RESIST_UP:
                resist.AddBlind(value);
                break;
            case SkillEffectType.POISON_RESIST_UP:
                resist.AddPoison(value);
                break;
            case SkillEffectType.PARALYSIS_RESIST_UP:
                resist.AddParalysis(value);
                break;
            case SkillEffectType.CONFUSION_RESIST_UP:
                resist.AddConfusion(value);
                break;
            case SkillEffectType.CURSE_RESIST_UP:
                resist.AddCurse(value);
                break;
            case SkillEffectType.SPECIAL_SEAL_RESIST_UP:
                resist.AddSpecialSeal(value);
                break;
            case SkillEffectType.CHARGE_SKILL_SEAL_RESIST_UP:
                resist.AddChargeSkillSeal(value);
                break;
            case SkillEffectType.CHARGE_AND_SPECIAL_SEAL_RESIST_UP:
                resist.AddChargeAndSpecialSkillSeal(value);
                break;
            case SkillEffectType.FAINT_RESIST_UP:
                resist.AddFaint(value);
                break;
            case SkillEffectType.FROZEN_RESIST_UP:
                resist.AddFrozen(value);
                break;
            case SkillEffectType.DIZZY_RESIST_UP:
                resist.AddDizzy(value);
                break;
            case SkillEffectType.BURN_RESIST_UP:
                resist.AddBurn(value);
                break;
            case SkillEffectType.CHARM_RESIST_UP:
                resist.AddCharm(value);
                break;
            case SkillEffectType.DEATH_SENTENCE_RESIST_UP:
                resist.AddDeathSentence(value);
                break;
            case SkillEffectType.BREAK_INCREASE_RESIST_UP:
                resist.AddBreakIncrease(value);
                break;
        }
    }

    /// <summary>
    /// Only the baseline can move, up or down by the given value. Other effects change nothing, but
    /// the set is created all the same.
    /// </summary>
    public void AddDebuffResist(SkillEffectType effectType, int value)
    {
        var resist = DebuffResist ??= DebuffResist.EmptySet();
        if (effectType == SkillEffectType.DEBUFF_RESIST_UP)
            resist.AddBaseline(value);
        else if (effectType == SkillEffectType.DEBUFF_RESIST_DOWN)
            resist.AddBaseline(-value);
    }

    /// <summary>
    /// The cap applies at each step, so the order matters once a negative value is added. With a
    /// cap of 1, adding 0.8, 0.5 and -0.3 gives 0.7, because the second step stops at 1. There is
    /// no lower limit.
    /// </summary>
    static double Buff(double old, double added) => Math.Min(old + added, VeltoConfig.INGAME_BUFF_MAX_RATE);

    /// <summary>
    /// Works like Buff, with the separate limit for debuffs.
    /// </summary>
    static double Debuff(double old, double added) => Math.Min(old + added, VeltoConfig.INGAME_DEBUFF_MAX_RATE);
}
