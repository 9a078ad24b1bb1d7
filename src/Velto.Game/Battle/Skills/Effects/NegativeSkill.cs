namespace Velto;

/// <summary>What harms the other side without staying on it.</summary>
public abstract class NegativeSkill : PlainSkill
{
    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        ISkillEffectData execSkillEffect,
        Attribute attribute,
        int gear,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    )
    {
        BuffResult? executerBuff = null;
        return ForEachTarget(
            execSkillEffect,
            executeBattleCharacter,
            random,
            target =>
            {
                // Also where nothing of it is used: its draws are part of the skill.
                executerBuff ??= BuffsOf(executeBattleCharacter, skillType, category, execSkillEffect, attribute, gear, random);
                var trigger = BattleUtility.CheckTrigger(execSkillEffect.Triggers, category, executeBattleCharacter, target, false);
                return GetSkillResult(
                    BattleTargetType.BATTLE_CHARACTR,
                    skillType,
                    executerBuff,
                    target,
                    execSkillEffect,
                    attribute,
                    gear,
                    trigger,
                    random
                );
            }
        );
    }

    /// <summary>None for a target that the effect passes by.</summary>
    public abstract SkillResult? GetSkillResult(
        BattleTargetType targetType,
        SkillType skillType,
        BuffResult executerBuff,
        BattleCharacter targetBattleCharacter,
        ISkillEffectData execSkillEffect,
        Attribute attribute,
        int gear,
        bool trigger,
        BattleRandom random
    );
}
