namespace Velto;

/// <summary>Shows an item's details, from where it can be sold or used.</summary>
public class ItemPopupEvent
{
    public required IUserItemData itemData;
    public Action? OnCompleteSell;
    public Action? OnCompleteUse;
    public ItemDetailPopupType DetailPopupType;
}
