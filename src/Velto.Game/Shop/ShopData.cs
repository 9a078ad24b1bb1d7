namespace Velto;

/// <inheritdoc cref="IShopData"/>
public class ShopData : IShopData
{
    public string ShopItemId { get; set; } = "";
    public string ProductId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public Rarity Rarity { get; set; }
    public int Order { get; set; }
    public int Bonus { get; set; }
    public ITermData? Term { get; set; }
    public ShopLabelType LabelType { get; set; }
    public ShopItemType ItemType { get; set; }
    public string HappyBoxId { get; set; } = "";

    public override string ToString() =>
        $"[ShopData: ShopItemId={ShopItemId}, ProductId={ProductId}, AssetId={AssetId}, Rarity={Rarity}, "
        + $"Order={Order}, Bonus={Bonus}, Term={Term}, LabelType={LabelType}, ItemType={ItemType}]";
}
