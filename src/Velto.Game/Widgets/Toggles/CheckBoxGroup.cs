namespace Velto;

/// <summary>The check boxes of a filter.</summary>
public class CheckBoxGroup : Component
{
    const string REFINE_WEAPON_POSITION_PREFIX = "WEAPON_";
    public List<CheckBoxButton> ButtonList { get; } = [];

    public void InitAttributeCheckGroup(List<Attribute> selected, Action<Attribute, bool>? onTapped) =>
        Add(
            [Attribute.FIRE, Attribute.WIND, Attribute.WATER, Attribute.EARTH, Attribute.LIGHT, Attribute.DARK],
            selected,
            onTapped,
            CheckBoxButton.ButtonWidth.WIDTH_294
        );

    public void InitRarityCheckGroup(List<Rarity> selected, Action<Rarity, bool>? onTapped) =>
        Add([Rarity.SSR, Rarity.SR, Rarity.R, Rarity.N], selected, onTapped, CheckBoxButton.ButtonWidth.WIDTH_212);

    public void InitWeaponPositionCheckGroup(List<WeaponPosition> selected, Action<WeaponPosition, bool>? onTapped) =>
        Add(
            [WeaponPosition.ATTACK, WeaponPosition.DEFENSE, WeaponPosition.ACCESSORY, WeaponPosition.BIO],
            selected,
            onTapped,
            CheckBoxButton.ButtonWidth.WIDTH_450,
            REFINE_WEAPON_POSITION_PREFIX
        );

    public void InitSpecialitySkillCheckGroup(List<SkillCategory> selected, Action<SkillCategory, bool>? onTapped) =>
        Add(
            [
                SkillCategory.PHYSICAL_ATTACK,
                SkillCategory.MAGIC_ATTACK,
                SkillCategory.JAMMING,
                SkillCategory.BUFF,
                SkillCategory.DEBUFF,
                SkillCategory.DEFENSE,
            ],
            selected,
            onTapped,
            CheckBoxButton.ButtonWidth.WIDTH_294
        );

    void Add<T>(T[] values, List<T> selected, Action<T, bool>? onTapped, CheckBoxButton.ButtonWidth width, string prefix = "")
        where T : struct, Enum
    {
        foreach (var value in values)
        {
            var attribute = value is Attribute own ? own : Attribute.NONE;
            var type = value is Attribute ? CheckBoxButton.ButtonType.ATTRIBUTE : CheckBoxButton.ButtonType.NORMAL;
            ButtonList.Add(
                CommonUIFactory.Instance.CreateCheckBoxButton(
                    type,
                    attribute,
                    Object,
                    value,
                    width,
                    I18nHelper.Get($"{prefix}{value}"),
                    selected.Contains(value),
                    isOn => onTapped?.Invoke(value, isOn)
                )
            );
        }
    }

    public List<Enum> GetSelectedElement() =>
        [.. ButtonList.Where(static button => button.IsSelected).Select(static button => button.CheckBoxValueType!)];
}
