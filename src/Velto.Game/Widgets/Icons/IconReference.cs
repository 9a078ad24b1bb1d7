namespace Velto;

/// <summary>The sprite of each attribute, rarity, skill category and use.</summary>
public sealed class IconReference : DataAsset
{
    public static readonly IconReference Default = new();

    public Sprite ResolveAttributeIcon(Attribute attr) => Sprite.Named(attr switch
    {
        Attribute.DARK => "attr_dark", Attribute.EARTH => "attr_earth", Attribute.FIRE => "attr_fire",
        Attribute.LIGHT => "attr_light", Attribute.WATER => "attr_water", Attribute.WIND => "attr_wind", _ => "attr_null"
    });

    public Sprite ResolveRarityIcon(Rarity rare) => Rare("rare_plate_", rare);
    public Sprite ResolveNoFrameRarityIcon(Rarity rare) => Rare("rare_", rare);

    static Sprite Rare(string kind, Rarity rare) => Sprite.Named(rare is Rarity.N or Rarity.R or Rarity.SR or Rarity.SSR ? kind + rare.ToString().ToLowerInvariant() : "icon_null");

    public Sprite ResolveSkillIcon(SkillCategory sc) => SkillCategoryIconReference.Default.ResolveContentIcon(sc == SkillCategory.NONE ? SkillCategory.PHYSICAL_ATTACK : sc);

    public Sprite ResolveUseCategoryIcon(ItemType useCategoryType) => Sprite.Named(useCategoryType switch
    {
        ItemType.ENHANCE or ItemType.SKILLUP => "kind_enhance", ItemType.EVOLVE => "kind_evolve", ItemType.LIMITBREAK => "kind_limitbreak",
        ItemType.EXCHANGE => "kind_exchange", ItemType.KEY => "kind_key", ItemType.FRAGMENT => "kind_fragment",
        ItemType.EVENT_GACHA_EXCHANGE => "kind_ticket", _ => "icon_null"
    });

    public Sprite GetGold() => Sprite.Named("gold");
    public Sprite GetStone() => Sprite.Named("stone");
}
