namespace Velto;

/// <summary>An item in a list, with the number chosen.</summary>
public class ItemListItemData
{
    public IUserItemData Data { get; set; }
    public int UseQuantity { get; set; }

    public ItemListItemData(IUserItemData data, int useQuantity)
    {
        Data = data;
        UseQuantity = useQuantity;
    }
}
