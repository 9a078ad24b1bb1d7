namespace Velto;

/// <summary>What keeps the computer from using a skill.</summary>
public interface ISkillAiRestrictionData
{
    AiRestriction Type { get; }
    EffectTarget Target { get; }
    EffectRange Range { get; }
    double Value { get; }
    SkillEffectType BattleStatus { get; }
}
