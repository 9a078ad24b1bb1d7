/*
 * Adds up one fighter's buff statuses into a BuffResult for one skill; steps such as
 * IsCriticalDamage, GetAddBreakPoint and GetHealResult then read the totals. GetBuffResult walks
 * the statuses once: its switch sorts out those tied to an element, to a category or to neither,
 * and its default hands the rest to AddPowers, which decides by physical or magic dependence. The
 * local functions share sum and the arguments of the call, so nothing stays on the object between
 * calls. Several cases compare distances between enum members, which makes the order of those
 * enums part of the logic.
 */
namespace Velto;

public abstract partial class BaseSkill
{
    /// <summary>What a fighter's buffs add to one skill.</summary>
    /// <param name="executeCharacter">Whose buffs they are: the attacker or a target.</param>
    public BuffResult GetBuffResult(
        BattleBuff? battleBuff,
        BattleCharacter executeCharacter,
        SkillType skillType,
        SkillCategory category,
        SkillDependence dependence,
        Attribute attribute,
        int gear,
        BattleRandom random
    )
    {
        var sum = new BuffResult();
        // Without a BattleBuff there is nothing to walk, and the caller gets a fresh BuffResult,
        // not null.
        foreach (var status in battleBuff?.GetAllBuffStatus(category) ?? [])
        {
            var effect = status.Effect;
            var type = status.Type;
            var x = status.ValueX;
            switch (effect)
            {
                // Goes into attack and defence alike, whatever the dependence, unlike the
                // one-sided effects in AddPowers.
                case SkillEffectType.PARAMETER_DOWN:
                    sum.AddDefenseDebuff(x);
                    sum.AddAttackDebuff(x);
                    break;
                case SkillEffectType.PARAMETER_UP:
                    sum.AddDefenseBuff(type, x);
                    sum.AddAttackBuff(type, x);
                    break;

                // In a pattern "and" binds tighter than "or", so this means two single effects
                // plus the closed range from BLIND_RESIST_UP to BREAK_INCREASE_RESIST_UP. An enum
                // member put inside that range lands here too. Both resist cases take IntValueX,
                // not ValueX.
                case SkillEffectType.JAMMING_RESIST_DOWN
                or SkillEffectType.JAMMING_RESIST_UP
                or >= SkillEffectType.BLIND_RESIST_UP
                and <= SkillEffectType.BREAK_INCREASE_RESIST_UP:
                    sum.AddJammingResist(effect, status.IntValueX);
                    break;
                case SkillEffectType.DEBUFF_RESIST_DOWN or SkillEffectType.DEBUFF_RESIST_UP:
                    sum.AddDebuffResist(effect, status.IntValueX);
                    break;

                // Elements: only those of the skill count.
                case SkillEffectType.SELF_ATTRIBUTE_DOWN when attribute == executeCharacter.Attribute:
                    sum.AddAttributeAttackDeBuff(x);
                    break;
                // The effect names no element of its own: it counts if the skill has the same
                // element as the holder of the buff.
                case SkillEffectType.SELF_ATTRIBUTE_UP when attribute == executeCharacter.Attribute:
                    sum.AddAttributeAttackBuff(type, x);
                    break;
                // The range picks the family, Is picks the member for the skill's element. The
                // range also keeps out an attribute beyond DARK to WIND, whose distance could
                // otherwise point into a neighbouring family.
                case >= SkillEffectType.DARK_ATTRIBUTE_DOWN
                and <= SkillEffectType.WIND_ATTRIBUTE_DOWN when Is(SkillEffectType.DARK_ATTRIBUTE_DOWN):
                    sum.AddAttributeAttackDeBuff(x);
                    break;
                case >= SkillEffectType.DARK_RESIST_DOWN and <= SkillEffectType.WIND_RESIST_DOWN when Is(SkillEffectType.DARK_RESIST_DOWN):
                    sum.AddAttributeDefenseDeBuff(x);
                    break;
                case >= SkillEffectType.DARK_SKILL_DOWN and <= SkillEffectType.WIND_SKILL_DOWN when Is(SkillEffectType.DARK_SKILL_DOWN):
                    sum.AddSkillDebuff(x);
                    break;
                case >= SkillEffectType.DARK_SKILL_UP and <= SkillEffectType.WIND_SKILL_UP when Is(SkillEffectType.DARK_SKILL_UP):
                    sum.AddSkillBuff(type, x);
                    break;
                case >= SkillEffectType.DARK_ATTRIBUTE_UP
                and <= SkillEffectType.WIND_ATTRIBUTE_UP when Is(SkillEffectType.DARK_ATTRIBUTE_UP):
                    sum.AddAttributeAttackBuff(type, x);
                    break;
                case >= SkillEffectType.DARK_RESIST_UP and <= SkillEffectType.WIND_RESIST_UP when Is(SkillEffectType.DARK_RESIST_UP):
                    sum.AddAttributeDefenseBuff(type, x);
                    break;
                case >= SkillEffectType.DARK_REFLECT_DAMAGE
                and <= SkillEffectType.WIND_REFLECT_DAMAGE when Is(SkillEffectType.DARK_REFLECT_DAMAGE):
                    sum.AddDamageReflect(status);
                    break;
                // Passes no random, so nothing is drawn here, unlike DRAIN, which feeds the same
                // kind of total.
                case >= SkillEffectType.DARK_ABSORPTION_DAMAGE
                and <= SkillEffectType.WIND_ABSORPTION_DAMAGE when Is(SkillEffectType.DARK_ABSORPTION_DAMAGE):
                    sum.AddDamageAbsorption(x);
                    break;

                // The distance must be equal on both sides: PHYSICAL_ATTACK_SKILL_UP is at 0 and
                // fits only PHYSICAL_ATTACK, the effect two places on fits the category two places
                // on. Both enums have to keep the same order without gaps.
                case >= SkillEffectType.PHYSICAL_ATTACK_SKILL_UP
                and <= SkillEffectType.DEFENSE_SKILL_UP
                    when effect - SkillEffectType.PHYSICAL_ATTACK_SKILL_UP == category - SkillCategory.PHYSICAL_ATTACK:
                    sum.AddSkillBuff(type, x);
                    break;

                case SkillEffectType.SPECIAL_DELAY:
                    sum.AddSpecialDelay(x);
                    break;
                case SkillEffectType.SPECIAL_REGENERATION:
                    sum.AddSpecialRegeneration(x);
                    break;
                case SkillEffectType.CRITICAL_UP:
                    sum.AddCriticalUpBuff(x);
                    break;
                case SkillEffectType.COMBO_DAMAGE_UP:
                    sum.AddComboRateUp(x);
                    break;
                case SkillEffectType.BREAK_UP:
                    sum.AddBreakPointUpBuff(x);
                    break;
                case SkillEffectType.DAMAGE_RESIST_UP:
                    sum.AddDamageResist(x);
                    break;
                case SkillEffectType.REFLECT_DAMAGE:
                    sum.AddDamageReflect(status);
                    break;
                case SkillEffectType.DAMAGE_UP:
                    sum.AddDamageUpBuff(x);
                    break;
                // Ends in the same total as DAMAGE_UP, but is first weighted by the holder's Hp.
                case SkillEffectType.PROSPERITY_DAMAGE_UP:
                    sum.AddDamageUpBuff(Many(x));
                    break;
                case SkillEffectType.KP_CHARGE:
                    sum.AddKpUpValue(x);
                    break;

                // These draw, in this order for all members.
                case SkillEffectType.COMBO_UP:
                    // The draws follow the order in which GetAllBuffStatus yields the statuses,
                    // not the order of these cases. Walking them in another order would give the
                    // same random numbers to other buffs.
                    sum.AddComboCountUp(x, status.ValueY, random);
                    break;
                case SkillEffectType.PIERCING:
                    sum.AddPiercing(status.ValueY, random);
                    break;
                case SkillEffectType.DRAIN:
                    sum.AddDamageAbsorption(x, status.ValueY, random);
                    break;

                // Elemental and category effects whose guard failed come here as well. AddPowers
                // has no case for them, so they add nothing.
                default:
                    AddPowers(status);
                    break;
            }

            // Enum differences are plain numbers: the effect two places after dark matches the
            // attribute two places after DARK. Each family must therefore list its elements in the
            // order of Attribute.
            bool Is(SkillEffectType dark) => effect - dark == attribute - Attribute.DARK;
        }
        return sum;

        // Writes into the captured sum. A status that matches no label is dropped without an
        // error, so a new effect needs a case here or above to count.
        void AddPowers(BuffStatus status)
        {
            var type = status.Type;
            var x = status.ValueX;
            // Anything but the two PHYSICAL values counts as magic.
            var isPhysical = dependence is SkillDependence.PHYSICAL_ATTACK or SkillDependence.PHYSICAL_DEFENSE;
            switch (status.Effect)
            {
                // Each label has its own guard, so the pair shares a body without mixing: for a
                // MAGIC_DEFENSE skill, PHYSICAL_ATTACK_DOWN is ignored and MAGIC_ATTACK_DOWN
                // counts.
                case SkillEffectType.PHYSICAL_ATTACK_DOWN when isPhysical:
                case SkillEffectType.MAGIC_ATTACK_DOWN when !isPhysical:
                    sum.AddAttackDebuff(x);
                    break;
                case SkillEffectType.PHYSICAL_DEFENSE_DOWN when isPhysical:
                case SkillEffectType.MAGIC_DEFENSE_DOWN when !isPhysical:
                    sum.AddDefenseDebuff(x);
                    break;
                // Ups hand on their type, downs don't: GetHealResult reads DefenseBuff and
                // DefensePassiveBuff apart, but only one DefenseDebuff.
                case SkillEffectType.PHYSICAL_ATTACK_UP when isPhysical:
                case SkillEffectType.MAGIC_ATTACK_UP when !isPhysical:
                    sum.AddAttackBuff(type, x);
                    break;
                case SkillEffectType.PHYSICAL_DEFENSE_UP when isPhysical:
                case SkillEffectType.MAGIC_DEFENSE_UP when !isPhysical:
                    sum.AddDefenseBuff(type, x);
                    break;
                case SkillEffectType.PHYSICAL_DEPENDENCE_SKILL_UP when isPhysical:
                case SkillEffectType.MAGIC_DEPENDENCE_SKILL_UP when !isPhysical:
                    sum.AddDamageSkillBuff(type, x);
                    break;
                // Weighted by Hp at the time of this call, so a BuffResult kept while Hp changes
                // no longer fits.
                case SkillEffectType.ADVERSITY_PHYSICAL_ATTACK_UP when isPhysical:
                case SkillEffectType.ADVERSITY_MAGIC_ATTACK_UP when !isPhysical:
                    sum.AddAttackBuff(type, Little(x));
                    break;
                case SkillEffectType.ADVERSITY_PHYSICAL_DEFENSE_UP when isPhysical:
                case SkillEffectType.ADVERSITY_MAGIC_DEFENSE_UP when !isPhysical:
                    sum.AddDefenseBuff(type, Little(x));
                    break;
                case SkillEffectType.PROSPERITY_PHYSICAL_ATTACK_UP when isPhysical:
                case SkillEffectType.PROSPERITY_MAGIC_ATTACK_UP when !isPhysical:
                    sum.AddAttackBuff(type, Many(x));
                    break;
                case SkillEffectType.PROSPERITY_PHYSICAL_DEFENSE_UP when isPhysical:
                case SkillEffectType.PROSPERITY_MAGIC_DEFENSE_UP when !isPhysical:
                    sum.AddDefenseBuff(type, Many(x));
                    break;
            }
        }

        // Both read the health of executeCharacter, so that must be the holder of battleBuff, also
        // when the holder is the target.
        double Many(double rate) => BattleManyRateCalculator.Calculate(executeCharacter.Hp, executeCharacter.Param.Hp, rate);
        double Little(double rate) => BattleLittleRateCalculator.Calculate(executeCharacter.Hp, executeCharacter.Param.Hp, rate);
    }
}
