namespace Velto;

/// <summary>An article of the shop.</summary>
public interface IShopData
{
    string ShopItemId { get; }
    string ProductId { get; }
    string AssetId { get; }
    Rarity Rarity { get; }
    int Order { get; }
    int Bonus { get; }
    ITermData? Term { get; }
    ShopLabelType LabelType { get; }
    ShopItemType ItemType { get; }
    string HappyBoxId { get; }
}
