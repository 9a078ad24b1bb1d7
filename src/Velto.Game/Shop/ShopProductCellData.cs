using QVX.DTO;

namespace Velto;

/// <summary>An article of the shop with its price in the store.</summary>
public class ShopProductCellData
{
    public Product Product { get; set; } = null!;
    public IShopData? ShopData { get; set; }
}
