namespace Velto;

/// <summary>A weapon as the game knows it, owned or not.</summary>
public interface IWeaponData : IUserNarrowingData
{
    string BaseName { get; }
    string? EvolutionName { get; }
    WeaponCategory Category { get; }
    string Description { get; }
    string WeaponId { get; }
    WeaponPosition Position { get; }
    string[]? ActiveSkillAcquirements { get; }
    string PassiveSkillAcquirement { get; }
    int BookNumber { get; }
    string? EvolutionUserConsumptionSetId { get; }
    ISkillTree[]? SkillTree { get; }
    string AssetId { get; }
    string SkillTreeModelId { get; }
    string DefaultActiveSkill { get; }
    string? LiberateName { get; }
    string? LiberateUserConsumptionSetId { get; }
}
