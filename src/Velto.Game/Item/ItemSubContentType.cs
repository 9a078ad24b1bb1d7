namespace Velto;

/// <summary>Tabs of the item screen.</summary>
public enum ItemSubContentType
{
    ITEM_EXHANGABLE,
    ITEM_MATERIAL,
    ITEM_FRAGMENT,
    ITEM_OTHER,
}
