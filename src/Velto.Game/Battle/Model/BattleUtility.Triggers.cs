/*
 * Decides whether the conditions attached to a skill or an effect hold at this moment.
 * CheckTrigger goes through the triggers, compares the kind of skill where one is asked for, and
 * then sends each trigger to the characters its target names. CheckSkillTrigger judges a single
 * character, and All extends that to the active users of a party. The first condition that fails
 * ends the search, and having no conditions counts as success.
 */
namespace Velto;

public static partial class BattleUtility
{
    /// <summary>Whether a skill or one of its effects works now. Without a target all of the other side must meet the condition.</summary>
    public static bool CheckTrigger(
        ISkillTriggerData[]? triggers,
        SkillCategory skillCategory,
        BattleCharacter executeCharacter,
        BattleCharacter? targetCharacter,
        bool isCritical
    )
    {
        foreach (var trigger in triggers ?? [])
        {
            // These types ask about the skill, not about a character, and are compared by number.
            // Their values must therefore stay equal to those of the matching SkillCategory.
            if (
                trigger.Type is >= SkillTriggerType.PHYSICAL_ATTACK_SKILL and <= SkillTriggerType.DEFENSE_SKILL
                && (int)trigger.Type != (int)skillCategory
            )
                return false;
            // The case for OTHER with a target must stand before the one without, which would
            // otherwise catch both. An unknown target does not hinder the skill.
            var holds = trigger.Target switch
            {
                TriggerTarget.OTHER when targetCharacter is not null => CheckSkillTrigger(trigger, targetCharacter, isCritical),
                TriggerTarget.OTHER => All(executeCharacter.BattleUser.BattleParty?.GetOtherBattleParty(), trigger, isCritical),
                TriggerTarget.SELF => CheckSkillTrigger(trigger, executeCharacter, isCritical),
                TriggerTarget.ALLY => All(executeCharacter.BattleUser.BattleParty, trigger, isCritical),
                _ => true,
            };
            if (!holds)
                return false;
        }
        return true;
    }

    static bool All(BattleParty? party, ISkillTriggerData trigger, bool isCritical)
    {
        // A missing party fails the condition, whereas a party without active users passes it,
        // since nobody there can break it.
        if (party is null)
            return false;
        foreach (var user in party.ActiveBattleUsers)
        foreach (var character in user.BattleCharacters ?? [])
            if (!CheckSkillTrigger(trigger, character, isCritical))
                return false;
        return true;
    }

    /// <summary>
    /// Lenient by design of its cases: no trigger, no character or a type without a case counts as
    /// met. FIRST_SKILL asks for gear 0, and the following types count up from there.
    /// </summary>
    public static bool CheckSkillTrigger(ISkillTriggerData? trigger, BattleCharacter? character, bool isCritical) =>
        trigger is null
        || character is null
        || trigger.Type switch
        {
            SkillTriggerType.DEFENSE => character.ActionState == BattleActionState.DEFENSE,
            SkillTriggerType.SKILL => character.ActionState
                is BattleActionState.CHAIN_SKILL
                    or BattleActionState.CHARGE_SKILL
                    or BattleActionState.SPECIAL_SKILL
                    or BattleActionState.CROSS_WAIT_PARENT,
            SkillTriggerType.FEW_HP => Percent(character.Hp, character.Param.Hp) <= trigger.Value,
            SkillTriggerType.MANY_HP => Percent(character.Hp, character.Param.Hp) >= trigger.Value,
            SkillTriggerType.HUMAN => character.Race == Race.HUMAN,
            SkillTriggerType.GIANT => character.Race == Race.GIANT,
            SkillTriggerType.ZOO => character.Race == Race.ZOO,
            SkillTriggerType.IRVANTHE => character.Race == Race.IRVANTHE,
            SkillTriggerType.FEW_KP => Percent(character.Kp, VeltoConfig.INGAME_DEFAULT_KP) <= trigger.Value,
            SkillTriggerType.MANY_KP => Percent(character.Kp, VeltoConfig.INGAME_DEFAULT_KP) >= trigger.Value,
            SkillTriggerType.COMBO => character.BattleUser.BattleParty.GetComboCount() >= trigger.Value,
            SkillTriggerType.BATTLE_STATUS => character.Buff.IsContainEffectType(trigger.BattleStatus),
            >= SkillTriggerType.FIRST_SKILL and <= SkillTriggerType.FOURTH_SKILL => character.CurrentSkillGear
                == trigger.Type - SkillTriggerType.FIRST_SKILL,
            SkillTriggerType.CRITICAL => isCritical,
            SkillTriggerType.DARK => character.Attribute == Attribute.DARK,
            SkillTriggerType.EARTH => character.Attribute == Attribute.EARTH,
            SkillTriggerType.FIRE => character.Attribute == Attribute.FIRE,
            SkillTriggerType.LIGHT => character.Attribute == Attribute.LIGHT,
            SkillTriggerType.WATER => character.Attribute == Attribute.WATER,
            SkillTriggerType.WIND => character.Attribute == Attribute.WIND,
            SkillTriggerType.BREAK_TIME => character.IsBreak,
            SkillTriggerType.JAMMING => character.Buff.GetActiveJammings() is { } jammings && jammings.Any(),
            _ => true,
        };

    /// <summary>
    /// Divides as double, since whole numbers would give 0 for anything below the maximum. Rounding
    /// up means 1 of 300 HP is 1 percent, not 0, and 151 of 300 is 51, which no longer meets FEW_HP
    /// with 50.
    /// </summary>
    static int Percent(int value, int of) => (int)Math.Ceiling((double)value / of * 100);
}
