namespace Velto;

/// <summary>Name and kind of what an event shows off.</summary>
public class EventTopFeatureDetail : Component
{
    const float Seconds = 0.25f,
        Way = 100;

    [Scene]
    Label _labelText,
        _nameTxt,
        _descTxt;

    [Scene]
    RarityIcon _rarityIcon;

    [Scene]
    AttributeIcon _attrIcon;

    Vector2 _defalutPosition;

    public void Setup()
    {
        _defalutPosition = Object.Offset;
        Hide();
    }

    public void UpdateData(EventTopFeaturedData entry)
    {
        _labelText.Text = entry.Featured.Label ?? "";
        if (entry.Featured.FeaturedCharacter is { } character)
            UpdateData(character);
        else if (entry.Featured.FeaturedWeapon is { } weapon)
            UpdateData(weapon);
        else if (entry.Featured.FeaturedItem is { } item)
            UpdateData(item);
    }

    public void UpdateData(IFeaturedCharacterData character)
    {
        SetName(character.Name);
        SetDesc(I18nHelper.Get("CV", character.CV));
        SetRarityIcon(character.Rarity);
        SetAttributeIcon(character.Attribute);
    }

    public void UpdateData(IFeaturedWeaponData weapon)
    {
        SetName(weapon.Name);
        SetDesc(Kind(WeaponCategoryUtil.GetTypeByCategory(weapon.Category), WeaponCategoryUtil.GetCategoryString(weapon.Category)));
        SetRarityIcon(weapon.Rarity);
        SetAttributeIcon(weapon.Attribute);
    }

    public void UpdateData(IItemData item)
    {
        SetName(item.Name);
        SetDesc(Kind(I18nHelper.Get("ITEM"), I18nHelper.Get($"ITEM_TYPE_{item.Type}")));
        SetRarityIcon(item.Rarity);
        SetAttributeIcon(item.Attribute);
    }

    static string Kind(string? group, string? kind) => I18nHelper.Get("EVENT_GOODS_TYPE", group ?? "", kind ?? "");

    public void SetName(string name) => _nameTxt.Text = name;

    public void SetDesc(string description) => _descTxt.Text = description;

    public void SetRarityIcon(Rarity rarity) => _rarityIcon.UpdateIcon(rarity);

    public void SetAttributeIcon(Attribute attribute) => _attrIcon.UpdateIcon(attribute);

    public void Show()
    {
        Tween.Stop(Object);
        Object.Offset = _defalutPosition + new Vector2(Way, 0);
        Object.MoveTo(_defalutPosition, Seconds, Ease.OutQuint);
        Object.FadeTo(1, Seconds, Ease.Linear);
    }

    public void Hide()
    {
        Tween.Stop(Object);
        Object.Alpha = 0;
    }
}
