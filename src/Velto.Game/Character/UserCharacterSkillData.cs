/*
 * Adds two times to a skill; made from an ISkillData both are 0 until the maker sets them, and
 * only the copy of an IUserCharacterSkillData takes them over.
 */
namespace Velto;

/// <inheritdoc cref="IUserCharacterSkillData"/>
public class UserCharacterSkillData : SkillData, IUserCharacterSkillData
{
    public long CreateTime { get; set; }
    public long UpdateTime { get; set; }

    public UserCharacterSkillData() { }

    public UserCharacterSkillData(ISkillData source)
        : base(source) { }

    public UserCharacterSkillData(IUserCharacterSkillData? source)
        : base(source)
    {
        if (source is null)
            return;
        CreateTime = source.CreateTime;
        UpdateTime = source.UpdateTime;
    }
}
