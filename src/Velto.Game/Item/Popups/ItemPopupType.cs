namespace Velto;

/// <summary>Popups about items.</summary>
public enum ItemPopupType
{
    ITEM_SELL,
    ITEM_QUEST,
    ITEM_USE_CONFIRM,
}
