namespace Velto;

/// <summary>The picture of an item that a shop sells.</summary>
[Spare]
public class ShopItemThumb : VeltoRawImage
{
    /// <param name="rarity">Looks the same for each.</param>
    public void UpdateData(string assetId, Rarity rarity) => UpdateWeaponItemImage(assetId, null);
}
