namespace Velto;

/// <summary>A skill at one level.</summary>
public interface ISkillData
{
    string SkillId { get; }
    string Name { get; }
    string ShortName { get; }
    SkillCategory Category { get; }
    string? DescriptionFormat { get; }
    Attribute Attribute { get; }
    ISkillEffectData[]? SkillEffects { get; }
    SkillType SkillType { get; }
    int Priority { get; }
    string MotionAssetId { get; }
    string EffectAssetId { get; }
    int Kp { get; }
    int GainSp { get; }
    ISkillTriggerData[]? Triggers { get; }
    int CooldownTime { get; }
    ISkillAiRuleData? AiRuleData { get; }
    Rarity Rarity { get; }
    string NameWithLevel { get; }
    string Description { get; }
}
