namespace Velto;

/// <summary>What the modes of battle see differently: whom an effect reaches, how surely it harms, and how much SP it brings.</summary>
public interface IBattleSkillUtils
{
    /// <summary>None when nobody is left to aim at.</summary>
    List<BattleCharacter>? GetTargetBattleCharacters(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeCharacter,
        BattleRandom random
    );
    BattleCharacter? GetReviveTargetBattleCharacter(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    );
    List<BattleCharacter> GetHealTargetBattleCharacters(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    );

    /// <summary>None for ranges that lasting effects don't have.</summary>
    List<BattleCharacter>? GetBuffPassiveTargetBattleCharacters(
        ISkillEffectData execSkillEffect,
        BattleCharacter executeCharacter,
        BattleRandom random
    );

    /// <summary>In percent. Who has suffered it often is harder to hit.</summary>
    int GetHitRateForNegativeSkill(int defaultHit, int becomeCount, int resist, BattleCharacter targetCharacter);
    int GetGainSpForSkill(ISkillData execSkill, BattleCharacter executeCharacter);
    int GetGainSpForDamage(BattleCharacter targetCharacter, int damage, double specialRegeneration);
}
