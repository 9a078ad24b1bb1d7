using static Velto.GameState;

namespace Velto;

/// <summary>Joins the player's stock with the item it is of.</summary>
public class UserItemDtoConverter
{
    /// <summary>Null for one that an update has left out.</summary>
    public UserItemData? ConvertUserGetItemListResponse(UserGetItemListResponseData? row) =>
        row is not null && Works.ItemDataManager.GetData(row.item_id) is { } item ? new(item) { Quantity = row.quantity } : null;
}
