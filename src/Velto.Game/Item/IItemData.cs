namespace Velto;

/// <summary>An item as the game knows it, owned or not.</summary>
public interface IItemData
{
    string ItemId { get; }
    ItemCategory Category { get; }
    ItemType Type { get; }
    string Name { get; }
    Rarity Rarity { get; }
    string Description { get; }
    string[]? DropQuestOrder { get; }
    int Price { get; }
    ItemEffectType EffectType { get; }
    string AssetId { get; }
    Attribute Attribute { get; }
    string[]? QuestIdList { get; }
    int Exp { get; }
    int RestrictionQuantity { get; }
    long TermStart { get; }
    long TermEnd { get; }
    int Order { get; }
    SkillCategory SkillUpCategory { get; }
    SkillType SkillUpType { get; }
    IWeaponData? WeaponData { get; }
}
