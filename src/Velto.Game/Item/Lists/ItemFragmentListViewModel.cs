namespace Velto;

/// <summary>Pieces of something larger.</summary>
[Family(Loader = "Item", Order = 4)]
public partial class ItemFragmentListViewModel : ItemListBaseViewModel;
