/*
 * Holds one trigger for the computer's use of a skill as settable values. The copying constructor
 * takes the four values over singly, or keeps the defaults for null.
 */
namespace Velto;

/// <inheritdoc cref="ISkillAiTriggerData"/>
public class SkillAiTriggerData : ISkillAiTriggerData
{
    public NpcAiTrigger Type { get; set; }
    public TriggerTarget Target { get; set; }
    public double Value { get; set; }
    public SkillEffectType BattleStatus { get; set; }

    public SkillAiTriggerData() { }

    public SkillAiTriggerData(ISkillAiTriggerData? source)
    {
        if (source is null)
            return;
        Type = source.Type;
        Target = source.Target;
        Value = source.Value;
        BattleStatus = source.BattleStatus;
    }
}
