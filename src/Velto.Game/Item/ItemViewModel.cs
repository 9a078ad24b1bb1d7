namespace Velto;

/// <summary>The items that the player holds.</summary>
[Family(Loader = "Item", Order = 1)]
public partial class ItemViewModel : ContentViewModel;
