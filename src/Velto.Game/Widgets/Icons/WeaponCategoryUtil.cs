namespace Velto;

/// <summary>Names of weapon categories in the player's language.</summary>
public static class WeaponCategoryUtil
{
    public static string? GetCategoryString(WeaponCategory category)
    {
        if (category != WeaponCategory.NONE && Enum.IsDefined(category))
            return I18nHelper.Get($"WEAPON_CATEGORY_{category}");
        Log.Error($"WeaponCategory{category}見つかりませんでした。");
        return null;
    }

    public static string? GetTypeByCategory(WeaponCategory category)
    {
        var key = category switch
        {
            >= WeaponCategory.WAND and <= WeaponCategory.SWORD => "TYPE_WEAPON",
            >= WeaponCategory.MANT and <= WeaponCategory.HOOD => "TYPE_PROTECTOR",
            >= WeaponCategory.EARRING and <= WeaponCategory.RING => "TYPE_ACCESSORY",
            WeaponCategory.BIO => "TYPE_BIO",
            _ => null,
        };
        if (key is not null)
            return I18nHelper.Get(key);
        Log.Error($"Type{category}見つかりませんでした。");
        return null;
    }
}
