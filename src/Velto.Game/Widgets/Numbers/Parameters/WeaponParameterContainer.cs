namespace Velto;

/// <summary>The parameters of a weapon.</summary>
public class WeaponParameterContainer : ParameterContainer
{
    [Scene(Optional = true)]
    WeaponCategoryIcon? _weaponCategoryIcon;

    public void UpdateData(IUserWeaponData? data)
    {
        ShowValues(data?.Param);
        _weaponCategoryIcon.Live?.Object.Active = data?.Param is not null;
        if (data?.Param is not null)
            _weaponCategoryIcon.Live?.UpdateIcon(data.Category);
    }

    public void RefleshForComparison(IAddParamWeaponData addData, IUserWeaponData baseData) =>
        Compare(addData.Param, baseData.Param, ParameterText.TextViewType.Blink);

    public void RefleshForComparison(IUserWeaponData newData, IUserWeaponData baseData)
    {
        Compare(newData.Param, baseData.Param, ParameterText.TextViewType.Blink);
        _weaponCategoryIcon.Live?.UpdateIcon(newData.Category);
    }
}
