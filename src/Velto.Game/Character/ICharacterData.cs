namespace Velto;

/// <summary>A character as the game knows it, owned or not.</summary>
public interface ICharacterData : ICharacterOptionalData
{
    string CharacterId { get; }
    string Name { get; }
    string Description { get; }
    Gender Gender { get; }
    Race Race { get; }
    Rarity Rarity { get; }
    Attribute Attribute { get; }
    int BookNumber { get; }
    string AssetId { get; }
    string VoiceId { get; }
    string SkeletonType { get; }
    int CharacterGroupId { get; }
    string CV { get; }
    string QuestGroupId { get; }
    SkillCategory SpecialtySkill { get; }
    WeaponCategory AttackSpecialtyWeapon { get; }
    WeaponCategory DefenseSpecialtyWeapon { get; }
    string[]? LimitBreakConsumptionSetId { get; }
    List<ICharacterSkillAcquirementData>? PassiveSkillAcquirements { get; }
    List<ICharacterSkillAcquirementData>? SpecialAttackAcquirements { get; }
}
