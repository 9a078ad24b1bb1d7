/*
 * Extends the shared skill data with the level, times and origin of a weapon's skill, copied from
 * another instance or left at their defaults.
 */
namespace Velto;

/// <inheritdoc cref="IUserWeaponSkillData"/>
public class UserWeaponSkillData : SkillData, IUserWeaponSkillData
{
    public int Level { get; set; }
    public int MaxLevel { get; set; }
    public long CreateTime { get; set; }
    public long UpdateTime { get; set; }
    public SkillFromType FromType { get; set; }

    public UserWeaponSkillData() { }

    public UserWeaponSkillData(ISkillData source)
        : base(source) { }

    public UserWeaponSkillData(IUserWeaponSkillData? source)
        : base(source)
    {
        // The base constructor has already run with the null; the values below then keep their
        // defaults.
        if (source is null)
            return;
        Level = source.Level;
        MaxLevel = source.MaxLevel;
        CreateTime = source.CreateTime;
        UpdateTime = source.UpdateTime;
        FromType = source.FromType;
    }

    /// <summary>
    /// Passive level 3 gives "Lv.3" after the name; other types count the steps above level 1, so
    /// level 3 gives "+2" and level 1 the bare name.
    /// </summary>
    public override string NameWithLevel =>
        SkillType == SkillType.PASSIVE ? $"{Name} Lv.{Level}"
        : Level == 1 ? Name
        : $"{Name}+{Level - 1}";
}
