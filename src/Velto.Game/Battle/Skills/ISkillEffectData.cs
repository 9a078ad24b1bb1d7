namespace Velto;

/// <summary>One thing that a skill does.</summary>
public interface ISkillEffectData
{
    string SkillId { get; }
    int SkillLevel { get; }
    int SkillEffectIndex { get; }
    SkillEffectType Effect { get; }

    /// <summary>None for effects without numbers, such as a passive one that lets a charge skill follow.</summary>
    ISKillEffectValue? TriggerTrueValue { get; }

    /// <summary>None when it does nothing unless its conditions are met.</summary>
    ISKillEffectValue? TriggerFalseValue { get; }
    SkillDependence Dependence { get; }
    EffectRange Range { get; }
    EffectTarget Target { get; }
    int BreakPoint { get; }
    ISkillTriggerData[]? Triggers { get; }
    string? Id { get; }
    string[]? Ids { get; }
    bool Once { get; }
    double[]? ValueXSkillScalePattern { get; }
    double[]? ValueYSkillScalePattern { get; }
    double[]? HitSkillScalePattern { get; }
}
