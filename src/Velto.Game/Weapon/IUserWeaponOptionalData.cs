namespace Velto;

/// <summary>What follows from an owned weapon's other values.</summary>
public interface IUserWeaponOptionalData
{
    bool CanEvolution { get; }
    bool CanLiberation { get; }
    List<ISkillTree>? SkillTreeNodes { get; }
}
