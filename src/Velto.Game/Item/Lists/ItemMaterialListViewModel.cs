namespace Velto;

/// <summary>Items on which weapons and people grow.</summary>
[Family(Loader = "Item", Order = 5)]
public partial class ItemMaterialListViewModel : ItemListBaseViewModel;
