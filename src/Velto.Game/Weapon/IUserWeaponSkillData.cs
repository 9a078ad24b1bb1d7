namespace Velto;

/// <summary>A skill that an owned weapon carries.</summary>
public interface IUserWeaponSkillData : ISkillData
{
    int Level { get; }
    int MaxLevel { get; }
    long CreateTime { get; }
    long UpdateTime { get; }
    SkillFromType FromType { get; }
}
