namespace Velto;

/// <inheritdoc cref="ISkillEffectData"/>
public class SkillEffectData : ISkillEffectData
{
    public string SkillId { get; set; } = "";
    public int SkillLevel { get; set; }
    public int SkillEffectIndex { get; set; }
    public SkillEffectType Effect { get; set; }
    public ISKillEffectValue? TriggerTrueValue { get; set; }
    public ISKillEffectValue? TriggerFalseValue { get; set; }
    public SkillDependence Dependence { get; set; }
    public EffectRange Range { get; set; }
    public EffectTarget Target { get; set; }
    public int BreakPoint { get; set; }
    public ISkillTriggerData[]? Triggers { get; set; }
    public string? Id { get; set; }
    public string[]? Ids { get; set; }
    public bool Once { get; set; }
    public double[]? ValueXSkillScalePattern { get; set; }
    public double[]? ValueYSkillScalePattern { get; set; }
    public double[]? HitSkillScalePattern { get; set; }

    public SkillEffectData() { }

    public SkillEffectData(ISkillEffectData? source)
    {
        if (source is null)
            return;
        SkillId = source.SkillId;
        SkillLevel = source.SkillLevel;
        SkillEffectIndex = source.SkillEffectIndex;
        Effect = source.Effect;
        TriggerTrueValue = source.TriggerTrueValue;
        TriggerFalseValue = source.TriggerFalseValue;
        Dependence = source.Dependence;
        Range = source.Range;
        Target = source.Target;
        BreakPoint = source.BreakPoint;
        Triggers = source.Triggers is { Length: > 0 } ? [.. source.Triggers.Select(each => new SkillTriggerData(each))] : null;
        Id = source.Id;
        Ids = source.Ids;
        Once = source.Once;
        ValueXSkillScalePattern = source.ValueXSkillScalePattern;
        ValueYSkillScalePattern = source.ValueYSkillScalePattern;
        HitSkillScalePattern = source.HitSkillScalePattern;
    }
}
