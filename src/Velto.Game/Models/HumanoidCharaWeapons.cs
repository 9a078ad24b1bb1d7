namespace Velto;

/// <summary>Puts weapons into a person's hands, one for daily use and one for special skills.</summary>
public class HumanoidCharaWeapons : Component
{
    public const string WEAPON_R_NAME = "Skl_R_Weapon",
        WEAPON_L_NAME = "Skl_L_Weapon";
    const string Root = "Skl_Root",
        Left = "L_model";

    SceneObject? _weaponRTF,
        _weaponLTF;
    readonly Dictionary<EquipWeaponType, CharacterWeaponData> _weaponDic = [];

    public SceneObject? WeaponRTF => _weaponRTF = _weaponRTF.Live ?? Object.SearchRecursively(WEAPON_R_NAME, isActive: true);
    public SceneObject? WeaponLTF => _weaponLTF = _weaponLTF.Live ?? Object.SearchRecursively(WEAPON_L_NAME, isActive: true);

    /// <param name="template">Built once for each hand that holds a part of it.</param>
    public SceneObject? AddWeapon(Template? template, string? skeletonType, EquipWeaponType equipType)
    {
        if (template is null)
        {
            Log.Error($"{this}: there is no weapon to hold.");
            return null;
        }
        if (WeaponRTF is not { } rightHand || WeaponLTF is not { } leftHand)
            return null;
        var right = template.Create(rightHand);
        var left = IsDualWield(right) ? template.Create(leftHand) : null;
        var isGlove = IsGloveWeapon(right);
        Dress(right, isLeftHand: false, isGlove);
        if (left is not null)
            Dress(left, isLeftHand: true, isGlove);
        SetupWeaponSize(right, left, skeletonType);
        RegisterWeapon(equipType, new(right, left));
        if (equipType == EquipWeaponType.MAIN)
            Equipment(EquipWeaponType.MAIN);
        else
            _weaponDic[equipType].SetActive(false);
        return right;
    }

    // A pair is one model with parts for both hands; each hand shows its own.
    static void Dress(SceneObject weapon, bool isLeftHand, bool isGlove)
    {
        foreach (var part in weapon.Children)
            if (part.Name.Contains(Root, StringComparison.Ordinal))
            {
                if (isGlove)
                    AdjustGlovePosition(part);
            }
            else if (IsLeftPart(part) != isLeftHand)
                part.Active = false;
    }

    static bool IsLeftPart(SceneObject part) => part.Name.EndsWith(Left, StringComparison.Ordinal);

    public static bool IsDualWield(SceneObject weapon) =>
        weapon.Children.Any(static part => !part.Name.Contains(Root, StringComparison.Ordinal) && IsLeftPart(part));

    public static bool IsGloveWeapon(SceneObject weaponObj) => weaponObj.Name.Contains("glove", StringComparison.Ordinal);

    public static void AdjustGlovePosition(SceneObject tf)
    {
        foreach (var child in tf.Children)
            child.Position = default;
    }

    public static void SetupWeaponSize(SceneObject weaponR, SceneObject? weaponL, string? skeletonType)
    {
        var isGlove = IsGloveWeapon(weaponR);
        var size = skeletonType switch
        {
            CharacterDefine.SKELETON_ZOO => isGlove ? 2.7f : 1.4f,
            CharacterDefine.SKELETON_IRVANTHE => isGlove ? 1.2f : 0.9f,
            _ => isGlove ? 1.5f : 1,
        };
        if (isGlove && weaponL is not null)
            weaponL.Scale *= size;
        weaponR.Scale *= size;
    }

    /// <summary>Shows that one and hides the others.</summary>
    public void Equipment(EquipWeaponType weaponType)
    {
        foreach (var (type, weapon) in _weaponDic)
            weapon.SetActive(type == weaponType);
    }

    public void ChangeUseWeapon(EquipWeaponType weaponType) => Equipment(weaponType);

    public bool HasWeapon(EquipWeaponType type) => _weaponDic.ContainsKey(type);

    public CharacterWeaponData? GetCharacterWeaponData(EquipWeaponType type) => _weaponDic.GetValueOrDefault(type);

    public void RegisterWeapon(EquipWeaponType weaponType, CharacterWeaponData weaponData) => _weaponDic[weaponType] = weaponData;

    public void RemoveAllEquip()
    {
        foreach (var weapon in _weaponDic.Values)
            weapon.DestroyWeapon();
        _weaponDic.Clear();
    }
}
