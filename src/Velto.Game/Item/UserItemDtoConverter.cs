using static Velto.GameState;

namespace Velto;

/// <summary>Joins the player's stock with the item it is of.</summary>
public class UserItemDtoConverter
{
    public UserItemData? ConvertUserGetItemListResponse(UserGetItemListResponseData? row)
    {
        if (row is null)
            return null;
        if (Works.ItemDataManager.GetData(row.item_id) is { } item)
            return new(item) { Quantity = row.quantity };
        Log.Error($"[UserItemDtoConverter] itemMaster is null. item_id={row.item_id}");
        return null;
    }
}
