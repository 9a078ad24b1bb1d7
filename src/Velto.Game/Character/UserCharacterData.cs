/*
 * Joins a character with the player's progress: level, experience, limit break, battle values and
 * learnt skills. Made from an ICharacterData it has no progress yet, and the maker sets it; made
 * from an IUserCharacterData it takes the progress over, too.
 */
namespace Velto;

/// <inheritdoc cref="IUserCharacterData"/>
public class UserCharacterData : CharacterData, IUserSortData, IUserCharacterData
{
    /// <summary>
    /// Null until the maker sets it, in spite of its type; only the copy of an IUserCharacterData
    /// fills it here.
    /// </summary>
    public IParameterData Param { get; set; } = null!;
    public int MaxLevel { get; set; }
    public int Exp { get; set; }
    public int MaxExp { get; set; }
    public int TotalExp { get; set; }
    public int LimitBreak { get; set; }
    public int Level { get; set; }
    public int TotalPower { get; set; }
    public long CreateTime { get; set; }
    public IUserCharacterSkillData? SpecialAttack { get; set; }
    public IUserCharacterSkillData? PassiveSkill { get; set; }
    public bool IsExpBoostCharacter { get; set; }

    public UserCharacterData() { }

    /// <summary>
    /// Chosen by the declared type: a variable of type ICharacterData ends here even when it holds
    /// a UserCharacterData, and the progress is left behind.
    /// </summary>
    public UserCharacterData(ICharacterData source)
        : base(source) { }

    public UserCharacterData(IUserCharacterData? source)
        : base(source)
    {
        if (source is null)
            return;
        // A copy of its own, so that AddData on one character doesn't change the other.
        Param = new ParameterData(source.Param);
        MaxLevel = source.MaxLevel;
        Exp = source.Exp;
        MaxExp = source.MaxExp;
        TotalExp = source.TotalExp;
        LimitBreak = source.LimitBreak;
        Level = source.Level;
        TotalPower = source.TotalPower;
        CreateTime = source.CreateTime;
        // Tested first, so that a missing skill stays null and doesn't become a record without
        // content.
        SpecialAttack = source.SpecialAttack is null ? null : new UserCharacterSkillData(source.SpecialAttack);
        PassiveSkill = source.PassiveSkill is null ? null : new UserCharacterSkillData(source.PassiveSkill);
        IsExpBoostCharacter = source.IsExpBoostCharacter;
    }

    public override string ToString() =>
        $"[UserCharacterData: {base.ToString()}, MaxLevel={MaxLevel}, Exp={Exp}, MaxExp={MaxExp}, "
        + $"TotalExp={TotalExp}, LimitBreak={LimitBreak}, Level={Level}, TotalPower={TotalPower}]";
}
