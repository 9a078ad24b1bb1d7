namespace Velto;

/// <summary>An item that opens boxes, and how many of it the player has.</summary>
public class EventGachaPropertyHeaderItem : Component
{
    [Scene]
    VeltoRawImage rawImage;

    [Scene]
    Label quantity;

    public void Show(IUserItemData item)
    {
        rawImage.UpdateImage(ABInfoResolver.GetPropItemThumbInfo(item.AssetId), null);
        quantity.Text = $"{item.Quantity:N0}";
    }
}
