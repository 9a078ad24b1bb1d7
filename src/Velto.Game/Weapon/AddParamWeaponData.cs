namespace Velto;

/// <inheritdoc cref="IAddParamWeaponData"/>
public class AddParamWeaponData : IAddParamWeaponData
{
    public string Name { get; set; } = "";
    public IParameterData Param { get; set; } = null!;
    public int Level { get; set; }
    public int MaxLevel { get; set; }
    public int Exp { get; set; }
    public float ExpPercentage { get; set; }
    public List<ISkillData>? ChangeSkillList { get; set; }
    public int TotalPower { get; set; }
    public int AddedExp { get; set; }
    public int MaxExp { get; set; }
    public int MaxTotalExp { get; set; }
    public int TotalExp { get; set; }

    public AddParamWeaponData() { }

    public AddParamWeaponData(IAddParamWeaponData? source)
    {
        if (source is null)
            return;
        Name = source.Name;
        Param = new ParameterData(source.Param);
        Level = source.Level;
        MaxLevel = source.MaxLevel;
        Exp = source.Exp;
        ExpPercentage = source.ExpPercentage;
        ChangeSkillList = source.ChangeSkillList is null ? null : [.. source.ChangeSkillList.Select(each => new SkillData(each))];
        TotalPower = source.TotalPower;
        AddedExp = source.AddedExp;
        MaxExp = source.MaxExp;
    }
}
