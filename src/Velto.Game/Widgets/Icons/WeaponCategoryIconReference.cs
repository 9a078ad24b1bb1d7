namespace Velto;

/// <summary>The sprite of each weapon category.</summary>
public sealed class WeaponCategoryIconReference : DataAsset
{
    public static readonly WeaponCategoryIconReference Default = new();

    /// <summary>None for a number that is no category.</summary>
    public Sprite? ResolveWeaponCategoryIcon(WeaponCategory category) =>
        category == WeaponCategory.NONE ? Sprite.Named("icon_null")
        : Enum.IsDefined(category) ? Sprite.Named($"kind_{category.ToString().ToLowerInvariant()}")
        : null;
}
