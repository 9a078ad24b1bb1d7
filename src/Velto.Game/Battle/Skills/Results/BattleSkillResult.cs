namespace Velto;

/// <inheritdoc cref="IBattleSkillResult"/>
public class BattleSkillResult : IBattleSkillResult
{
    public BattleCharacter ExecuteBattleCharacter { get; set; } = null!;
    public int UseKp { get; set; }
    public int UseSp { get; set; }
    public int GainSp { get; set; }
    public bool SkillFlash { get; set; }
    public bool Quick { get; set; }
    public bool ConfusionAttack { get; set; }
    public int Gear { get; set; }
    public bool IsPlayerAi { get; set; }
    public SkillType SkillType { get; set; }
    public ISkillData? ExecuteSkillData { get; set; }
    public ISkillResult[] SkillResultList { get; set; } = [];
    public bool IsDefneseExecute { get; set; }

    public BattleSkillResult() { }

    public BattleSkillResult(IBattleSkillResult? source)
    {
        if (source is null)
            return;
        ExecuteBattleCharacter = source.ExecuteBattleCharacter;
        UseKp = source.UseKp;
        UseSp = source.UseSp;
        GainSp = source.GainSp;
        SkillFlash = source.SkillFlash;
        Quick = source.Quick;
        ConfusionAttack = source.ConfusionAttack;
        Gear = source.Gear;
        IsPlayerAi = source.IsPlayerAi;
        SkillType = source.SkillType;
        ExecuteSkillData = source.ExecuteSkillData;
        IsDefneseExecute = source.IsDefneseExecute;
        if (source.SkillResultList is { Length: > 0 } results)
            SkillResultList = [.. results.Select(static result => new SkillResult(result))];
    }

    public IBattleSkillResult UnitDamageSkillResult()
    {
        if (SkillResultList is not { Length: > 0 } || !SkillResultList.Any(static result => result.ConversionHp < 0))
            return this;
        static bool IsDamage(ISkillResult result) => result.TargetType == BattleTargetType.BATTLE_CHARACTR && result.ConversionHp < 0;
        return new BattleSkillResult(this)
        {
            SkillResultList =
            [
                .. SkillResultList.Where(static result => !IsDamage(result)),
                .. SkillResultList.Where(IsDamage).GroupBy(static result => result.TargetId).Select(Join),
            ],
        };
    }

    static ISkillResult Join(IEnumerable<ISkillResult> sameTarget)
    {
        var hits = sameTarget.ToArray();
        var sum = new SkillResult(hits[0])
        {
            ConversionHp = hits.Sum(static hit => hit.ConversionHp),
            ConversionKp = hits.Sum(static hit => hit.ConversionKp),
            ConversionSp = hits.Sum(static hit => hit.ConversionSp),
            AddComboCount = hits.Sum(static hit => hit.AddComboCount),
            AddBreakPoint = hits.Sum(static hit => hit.AddBreakPoint),
            LastBlow = hits[^1] as SkillResult,
        };
        sum.AddActiveSkillBuffStatus = All(static hit => hit.AddActiveSkillBuffStatus) ?? sum.AddActiveSkillBuffStatus;
        sum.MinusBuffStatus = All(static hit => hit.MinusBuffStatus) ?? sum.MinusBuffStatus;
        sum.SkillCooldownReduceResultList = All(static hit => hit.SkillCooldownReduceResultList!) ?? sum.SkillCooldownReduceResultList;
        return sum;

        T[]? All<T>(Func<ISkillResult, T[]> list) => hits.SelectMany(hit => list(hit) ?? []).ToArray() is { Length: > 0 } all ? all : null;
    }
}
