namespace Velto;

/// <summary>A weapon that the player owns.</summary>
public interface IUserWeaponData : IUserSortData, IWeaponData, IUserWeaponOptionalData
{
    string UserWeaponId { get; }
    int MaxLevel { get; }
    int Exp { get; }
    float ExpPercentage { get; }
    int MaxExp { get; }
    int TotalExp { get; }
    int Evolution { get; }
    List<IUserWeaponSkillData>? ChainSkillList { get; }
    List<IUserWeaponSkillData>? ChargeSkillList { get; }
    IUserWeaponSkillData? PassiveSkill { get; }
    IUserWeaponSkillData? SkillFlash { get; }
    bool IsLock { get; }
    bool IsInstalled { get; }
    long UpdateTime { get; }
    int[]? SkillTreeIds { get; }
    int Liberation { get; }
    new int BookNumber { get; }
    string Name { get; }
    int MaxTotalExp { get; set; }
    List<IUserWeaponSkillData> UserWeaponSkillList { get; }
}
