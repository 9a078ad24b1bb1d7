namespace Velto;

/// <summary>The sprite of each attribute, rarity, skill category and use.</summary>
public sealed class IconReference : DataAsset
{
    public static readonly IconReference Default = new();

    static readonly Remembered<string, Sprite> Attributes = new(static name => Sprite.Known($"attr_{name}") ?? Sprite.Named("icon_null"));

    public Sprite ResolveAttributeIcon(Attribute attr) => Attributes[GameShapes.NameOf(attr)];

    public Sprite ResolveRarityIcon(Rarity rare) => Rarities[("rare_plate_", rare)];

    public Sprite ResolveNoFrameRarityIcon(Rarity rare) => Rarities[("rare_", rare)];

    static readonly Remembered<(string Kind, Rarity Rare), Sprite> Rarities = new(static key =>
        Sprite.Named(key.Rare is >= Rarity.N and <= Rarity.SSR ? key.Kind + key.Rare.ToString().ToLowerInvariant() : "icon_null")
    );

    public Sprite ResolveSkillIcon(SkillCategory sc) =>
        SkillCategoryIconReference.Default.ResolveContentIcon(
            sc is >= SkillCategory.PHYSICAL_ATTACK and <= SkillCategory.DEFENSE ? sc : SkillCategory.PHYSICAL_ATTACK
        );

    public Sprite ResolveUseCategoryIcon(ItemType useCategoryType) =>
        Sprite.Named(
            useCategoryType switch
            {
                ItemType.ENHANCE or ItemType.SKILLUP => "kind_enhance",
                ItemType.EVOLVE => "kind_evolve",
                ItemType.LIMITBREAK => "kind_limitbreak",
                ItemType.EXCHANGE => "kind_exchange",
                ItemType.KEY => "kind_key",
                ItemType.FRAGMENT => "kind_fragment",
                ItemType.EVENT_GACHA_EXCHANGE => "kind_ticket",
                _ => "icon_null",
            }
        );

    public Sprite GetGold() => Sprite.Named("gold");

    public Sprite GetStone() => Sprite.Named("stone");
}
