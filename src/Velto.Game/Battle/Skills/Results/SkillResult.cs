namespace Velto;

/// <inheritdoc cref="ISkillResult"/>
public class SkillResult : ISkillResult
{
    public BattleTargetType TargetType { get; set; }
    public EffectRange EffectRange { get; set; }
    public string TargetId { get; set; } = "";
    public SkillEffectType SkillEffectType { get; set; }
    public bool IsReflection { get; set; }
    public bool IsAbsorption { get; set; }
    public int ConversionHp { get; set; }
    public int ConversionKp { get; set; }
    public int ConversionSp { get; set; }
    public int AddComboCount { get; set; }
    public int AddBreakPoint { get; set; }
    public IBuffStatus[] AddActiveSkillBuffStatus { get; set; } = [];
    public SkillEffectData? AddPassiveSkillBuffStatus { get; set; }
    public SkillEffectType[] MinusBuffStatus { get; set; } = [];

    /// <summary>A buff of the target that works only once and did so now.</summary>
    public SkillEffectType MinusOnceBuffStatus { get; set; }
    public bool IsMiss { get; set; }
    public bool IsCritical { get; set; }
    public bool IsDefense { get; set; }
    public BattleBuffSource BattleBuffSource { get; set; }
    public SkillType SkillType { get; set; }
    public ISkillCooldownChangeResult[]? SkillCooldownReduceResultList { get; set; }
    public ISkillCooldownChangeResult[]? SkillCooldownIncreaseResultList { get; set; }
    public AttributeEffectResult AttributeEffectResult { get; set; }
    public string? AttackUserId { get; set; }
    public string? ExecutePassiveChargeSkillId { get; set; }
    public int DebuffIncreaseSec { get; set; }
    public bool IsBreak { get; set; }
    public bool IsBurnDamage { get; set; }

    /// <summary>The last of the blows that are applied as this one. They are shown, and it was by them that the target broke.</summary>
    public SkillResult? LastBlow { get; set; }

    public SkillResult() { }

    /// <summary>Combo and break points stay behind: they count once for a hit, however many it reaches.</summary>
    public SkillResult(ISkillResult? source)
    {
        if (source is null)
            return;
        TargetType = source.TargetType;
        EffectRange = source.EffectRange;
        TargetId = source.TargetId;
        SkillEffectType = source.SkillEffectType;
        IsReflection = source.IsReflection;
        IsAbsorption = source.IsAbsorption;
        ConversionHp = source.ConversionHp;
        ConversionKp = source.ConversionKp;
        ConversionSp = source.ConversionSp;
        IsMiss = source.IsMiss;
        IsCritical = source.IsCritical;
        IsDefense = source.IsDefense;
        BattleBuffSource = source.BattleBuffSource;
        SkillType = source.SkillType;
        AttributeEffectResult = source.AttributeEffectResult;
        AttackUserId = source.AttackUserId;
        ExecutePassiveChargeSkillId = source.ExecutePassiveChargeSkillId;
        DebuffIncreaseSec = source.DebuffIncreaseSec;
        IsBreak = source.IsBreak;
        IsBurnDamage = source.IsBurnDamage;
        AddPassiveSkillBuffStatus = source.AddPassiveSkillBuffStatus;
        MinusBuffStatus = [.. source.MinusBuffStatus ?? []];
        if (source.AddActiveSkillBuffStatus is { Length: > 0 } buffs)
            AddActiveSkillBuffStatus = [.. buffs.Select(static buff => new BuffStatus(buff))];
        SkillCooldownReduceResultList = Copy(source.SkillCooldownReduceResultList);
        SkillCooldownIncreaseResultList = Copy(source.SkillCooldownIncreaseResultList);

        static ISkillCooldownChangeResult[]? Copy(ISkillCooldownChangeResult[]? changes) =>
            changes is { Length: > 0 } ? [.. changes.Select(static change => new SkillCooldownChangeResult(change))] : null;
    }

    public void SetApplyResultRealValue(int beforeHp, int afterHp, bool isBreak)
    {
        IsBreak = isBreak;
        LastBlow?.IsBreak = isBreak;
        // A heal shows what it has really restored. A blow that is endured shows its strength, or it would seem to hit nobody.
        if (afterHp >= beforeHp && (ConversionHp > 0 || afterHp == 0))
            ConversionHp = afterHp - beforeHp;
    }

    public bool IsTargetEnemy() =>
        TargetType switch
        {
            BattleTargetType.BATTLE_CHARACTR => BattleUtility.IsEnemyCharacter(TargetId),
            BattleTargetType.BATTLE_USER => BattleUtility.IsEnemyUser(TargetId),
            BattleTargetType.BATTLE_PARTY => BattleUtility.IsEnemyParty(TargetId),
            _ => false,
        };
}
