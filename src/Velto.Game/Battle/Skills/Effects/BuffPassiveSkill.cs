/*
 * Turns a passive skill effect into results that carry the effect data itself; no condition, hit
 * chance or value is worked out here. Execute picks the targets and its local Result builds each
 * entry, which SetSkillResult completes.
 */
namespace Velto;

/// <summary>What passive skills of characters and weapons give for the whole battle.</summary>
public class BuffPassiveSkill : BaseSkill
{
    public List<SkillResult> Execute(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        bool isWeaponSkill,
        BattleRandom random
    )
    {
        // Both ranges give a single result addressed to the executer's own party, not one for each
        // member.
        if (execSkillEffect.Range is EffectRange.PARTY or EffectRange.ALL)
            return [Result(BattleTargetType.BATTLE_PARTY, executeBattleCharacter.BattleUser.BattleParty.Id)];
        // Random serves only the choice of targets. If that yields null, the list is empty.
        return
        [
            .. (BattleSkillUtils.GetBuffPassiveTargetBattleCharacters(execSkillEffect, executeBattleCharacter, random) ?? []).Select(
                target => Result(BattleTargetType.BATTLE_CHARACTR, target.Id)
            ),
        ];

        SkillResult Result(BattleTargetType type, string id)
        {
            var result = new SkillResult
            {
                TargetType = type,
                TargetId = id,
                EffectRange = execSkillEffect.Range,
            };
            SetSkillResult(result, executeBattleCharacter, execSkillEffect, isWeaponSkill);
            return result;
        }
    }

    /// <summary>
    /// Leaves TargetType, TargetId and EffectRange alone, so the caller has to set them.
    /// </summary>
    public void SetSkillResult(
        SkillResult result,
        BattleCharacter executeBattleCharacter,
        ISkillEffectData execSkillEffect,
        bool isWeaponSkill
    )
    {
        result.BattleBuffSource = isWeaponSkill ? BattleBuffSource.WEAPON_PASSIVE : BattleBuffSource.CHARACTER_PASSIVE;
        result.SkillType = SkillType.PASSIVE;
        result.AddPassiveSkillBuffStatus = new SkillEffectData(execSkillEffect);
        result.SkillEffectType = execSkillEffect.Effect;
    }
}
