/*
 * Holds one restriction on the computer's use of a skill as settable values. The copying
 * constructor takes the five values over one by one, so later assignments here leave the source
 * unchanged.
 */
namespace Velto;

/// <inheritdoc cref="ISkillAiRestrictionData"/>
public class SkillAiRestrictionData : ISkillAiRestrictionData
{
    public AiRestriction Type { get; set; }
    public EffectTarget Target { get; set; }
    public EffectRange Range { get; set; }
    public double Value { get; set; }
    public SkillEffectType BattleStatus { get; set; }

    public SkillAiRestrictionData() { }

    public SkillAiRestrictionData(ISkillAiRestrictionData? source)
    {
        // Without a source the defaults stay.
        if (source is null)
            return;
        Type = source.Type;
        Target = source.Target;
        Range = source.Range;
        Value = source.Value;
        BattleStatus = source.BattleStatus;
    }
}
