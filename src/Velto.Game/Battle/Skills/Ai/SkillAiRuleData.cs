/*
 * Pairs a restriction with a trigger. The copying constructor shares both objects with its source
 * and leaves them null without one.
 */
namespace Velto;

/// <inheritdoc cref="ISkillAiRuleData"/>
public class SkillAiRuleData : ISkillAiRuleData
{
    public ISkillAiRestrictionData? Restriction { get; set; }
    public ISkillAiTriggerData? Trigger { get; set; }

    public SkillAiRuleData() { }

    public SkillAiRuleData(ISkillAiRuleData? source)
    {
        if (source is null)
            return;
        Restriction = source.Restriction;
        Trigger = source.Trigger;
    }
}
