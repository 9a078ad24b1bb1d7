namespace Velto;

/// <summary>When the computer uses a skill.</summary>
public interface ISkillAiRuleData
{
    ISkillAiRestrictionData? Restriction { get; }
    ISkillAiTriggerData? Trigger { get; }
}
