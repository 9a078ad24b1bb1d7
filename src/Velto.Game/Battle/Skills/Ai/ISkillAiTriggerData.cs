namespace Velto;

/// <summary>What makes the computer use a skill.</summary>
public interface ISkillAiTriggerData
{
    NpcAiTrigger Type { get; }
    TriggerTarget Target { get; }
    double Value { get; }
    SkillEffectType BattleStatus { get; }
}
