namespace Velto;

/// <summary>Shelf of an item in the inventory.</summary>
public enum ItemCategory
{
    OTHER = -1,
    EXCHANGE,
    MATERIAL,
    FRAGMENT,
    INSTANT,
}
