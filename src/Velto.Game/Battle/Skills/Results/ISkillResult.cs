namespace Velto;

/// <summary>What one effect of a skill does to one target.</summary>
public interface ISkillResult
{
    BattleTargetType TargetType { get; }
    EffectRange EffectRange { get; }
    string TargetId { get; }
    SkillEffectType SkillEffectType { get; }
    bool IsReflection { get; }
    bool IsAbsorption { get; }

    /// <summary>Damage is negative.</summary>
    int ConversionHp { get; }
    int ConversionKp { get; }
    int ConversionSp { get; }
    int AddComboCount { get; }
    int AddBreakPoint { get; }
    IBuffStatus[] AddActiveSkillBuffStatus { get; }
    SkillEffectData? AddPassiveSkillBuffStatus { get; }
    SkillEffectType[] MinusBuffStatus { get; }
    BattleBuffSource BattleBuffSource { get; }
    SkillType SkillType { get; }
    bool IsMiss { get; }
    bool IsCritical { get; }
    bool IsDefense { get; }
    ISkillCooldownChangeResult[]? SkillCooldownReduceResultList { get; }
    ISkillCooldownChangeResult[]? SkillCooldownIncreaseResultList { get; }
    AttributeEffectResult AttributeEffectResult { get; }
    string? AttackUserId { get; }

    /// <summary>A passive skill lets this charge skill follow.</summary>
    string? ExecutePassiveChargeSkillId { get; }
    int DebuffIncreaseSec { get; }
    bool IsBreak { get; }
    bool IsBurnDamage { get; }

    /// <summary>After it has been applied: a healing shows what it really healed.</summary>
    void SetApplyResultRealValue(int beforeHp, int afterHp, bool isBreak);
    bool IsTargetEnemy();
}
