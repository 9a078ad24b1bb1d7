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

    public void UpdateData(IEventScheduleFeatureData feature)
    {
        (Object.Alpha, _labelText.Text) = (0, feature.Label ?? "");
        if (feature.FeaturedCharacter is { } character)
            Set(character.Name, I18nHelper.Get("CV", character.CV), character.Rarity, character.Attribute);
        else if (feature.FeaturedWeapon is { } weapon)
            Set(
                weapon.Name,
                Kind(WeaponCategoryUtil.GetTypeByCategory(weapon.Category), WeaponCategoryUtil.GetCategoryString(weapon.Category)),
                weapon.Rarity,
                weapon.Attribute
            );
        else if (feature.FeaturedItem is { } item)
            Set(item.Name, Kind(I18nHelper.Get("ITEM"), I18nHelper.Get($"ITEM_TYPE_{item.Type}")), item.Rarity, item.Attribute);

        static string Kind(string? group, string? kind) => I18nHelper.Get("EVENT_GOODS_TYPE", group ?? "", kind ?? "");
    }

    void Set(string name, string description, Rarity rarity, Attribute attribute)
    {
        (_nameTxt.Text, _descTxt.Text) = (name, description);
        _rarityIcon.UpdateIcon(rarity);
        _attrIcon.UpdateIcon(attribute);
    }

    public void Show()
    {
        var place = Object.Offset;
        Object.Offset = place + new Vector2(Way, 0);
        Object.MoveTo(place, Seconds, Ease.OutQuint);
        Object.FadeTo(1, Seconds, Ease.Linear);
    }
}
