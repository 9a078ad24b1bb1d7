namespace Velto;

/// <summary>What the conditions of skills and of enemies have in common.</summary>
public interface ICommonTriggerData
{
    TriggerTarget Target { get; }
    SkillEffectType BattleStatus { get; }
}
