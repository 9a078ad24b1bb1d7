namespace Velto;

/// <summary>The menu behind the header's button, with an entry for each feature.</summary>
[Family(Loader = "Popup", Order = 7)]
public partial class MenuPopupViewModel : GenericPopupViewModel
{
    public partial bool IsExchangeable { get; set; }

    [Command]
    public partial void ExecuteChangeContent(OutGameContentsType arg);

    [Command]
    public partial void ExecuteMoveToInventory(InventoryContentType arg);

    [Command]
    public partial void ExecuteMoveToTitle();

    [Command]
    public partial void ExecuteMoveToADV(string arg);

    [Command]
    public partial void ExecuteMoveToHelp();

    [Command]
    public partial void ExecuteMoveToQuest(string arg);

    [Command]
    public partial void ExecuteMoveToProfile();

    [Command]
    public partial void ExecuteMoveToShop();

    [Command]
    public partial void ExecuteMoveToEvent();

    [Command]
    public partial void ExecuteMoveToGameWith();

    [Command]
    public partial void ExecuteMoveToWarehouseTop();

    [Command]
    public partial void ExecuteMoveToLabyrinthMap();
}
