namespace Velto;

/// <summary>Items that are used at once.</summary>
[Family(Loader = "Item", Order = 3)]
public partial class ItemConsumableListViewModel : ItemListBaseViewModel;
