namespace Velto;

/// <summary>A condition under which a skill or one of its effects works.</summary>
public interface ISkillTriggerData : ICommonTriggerData
{
    SkillTriggerType Type { get; }
    double Value { get; }
}
