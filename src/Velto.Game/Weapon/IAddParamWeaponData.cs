namespace Velto;

/// <summary>A weapon as it would be after the chosen enhancement.</summary>
public interface IAddParamWeaponData
{
    string Name { get; }
    IParameterData Param { get; }
    int Level { get; }
    int MaxLevel { get; }
    int Exp { get; }
    float ExpPercentage { get; }
    List<ISkillData>? ChangeSkillList { get; }
    int TotalPower { get; }
    int AddedExp { get; }
    int MaxExp { get; }
    int MaxTotalExp { get; }
    int TotalExp { get; }
}
