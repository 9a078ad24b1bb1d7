#nullable disable

namespace Velto;

/// <summary>Shows an item's details, from where it can be sold or used.</summary>
public class ItemPopupEvent
{
    public IUserItemData itemData;
    public Action OnCompleteSell;
    public Action OnCompleteUse;
    public ItemDetailPopupType DetailPopupType;
}
