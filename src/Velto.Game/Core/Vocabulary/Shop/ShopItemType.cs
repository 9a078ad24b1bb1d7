namespace Velto;

/// <summary>What the shop sells.</summary>
public enum ShopItemType
{
    STONE = 0,
    HAPPY_BOX = 10,
}
