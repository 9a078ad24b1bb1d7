namespace Velto;

/// <summary>The parameters of a character and the weapons that suit it.</summary>
public class CharacterParameterContainer : ParameterContainer
{
    [Scene]
    SceneObject _weaponCategoryIconAnchor1,
        _weaponCategoryIconAnchor2;
    WeaponCategoryIcon? _weaponCategoryIcon1,
        _weaponCategoryIcon2;
    WeaponCategoryIcon.Size _weaponCategoryIconSize;

    protected override void OnWake() => MakeIcons();

    void MakeIcons()
    {
        if (_weaponCategoryIcon1.Live is null)
            _weaponCategoryIcon1 = CommonUIFactory.Instance.CreateWeaponCategoryIcon(
                WeaponCategory.NONE,
                _weaponCategoryIconSize,
                _weaponCategoryIconAnchor1
            );
        if (_weaponCategoryIcon2.Live is null)
            _weaponCategoryIcon2 = CommonUIFactory.Instance.CreateWeaponCategoryIcon(
                WeaponCategory.NONE,
                _weaponCategoryIconSize,
                _weaponCategoryIconAnchor2
            );
    }

    public void UpdateData(IUserCharacterData? data) => UpdateData(data, data?.Param);

    /// <param name="data">May be an empty chair, which has no values rather than zeros.</param>
    public void UpdateData(IUserDeckCharacterData? data) =>
        UpdateData(data, string.IsNullOrEmpty(data?.CharacterId) ? null : data.EquippedParam);

    public void UpdateData(ICharacterData? character, IParameterData? parameters)
    {
        MakeIcons();
        var isKnown = character is not null && parameters is not null;
        _weaponCategoryIcon1!.Object.Active = _weaponCategoryIcon2!.Object.Active = isKnown;
        ShowValues(isKnown ? parameters : null);
        if (isKnown)
            ShowWeapons(character!);
    }

    void ShowWeapons(ICharacterData character)
    {
        _weaponCategoryIcon1.Live?.UpdateIcon(character.AttackSpecialtyWeapon);
        _weaponCategoryIcon2.Live?.UpdateIcon(character.DefenseSpecialtyWeapon);
    }

    public void UpdateWeaponCategoryIconSize(WeaponCategoryIcon.Size size)
    {
        _weaponCategoryIconSize = size;
        _weaponCategoryIcon1.Live?.SetSize(size);
        _weaponCategoryIcon2.Live?.SetSize(size);
    }

    public void RefleshForComparison(IUserCharacterData newData, IUserCharacterData baseData)
    {
        Compare(newData.Param, baseData.Param, ParameterText.TextViewType.Blink);
        ShowWeapons(newData);
    }

    public void RefleshFadeOutForComparison(IUserCharacterData newData, IUserCharacterData baseData) =>
        RefleshFadeOutForComparison(newData, newData.Param, baseData.Param);

    public void RefleshFadeOutForComparison(IUserDeckCharacterEditData newData, IUserDeckCharacterEditData baseData) =>
        RefleshFadeOutForComparison(newData, newData.EquippedParam, baseData.EquippedParam);

    public void RefleshFadeOutForComparison(ICharacterData newData, IParameterData newParam, IParameterData baseParam)
    {
        Compare(newParam, baseParam, ParameterText.TextViewType.FadeOut);
        ShowWeapons(newData);
    }
}
