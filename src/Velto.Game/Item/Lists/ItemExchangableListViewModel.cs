namespace Velto;

/// <summary>Items that others take for something else.</summary>
[Family(Loader = "Item", Order = 2)]
public partial class ItemExchangableListViewModel : ItemListBaseViewModel;
