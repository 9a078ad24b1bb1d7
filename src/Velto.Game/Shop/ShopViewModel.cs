namespace Velto;

/// <summary>The shop has no screen of its own: its controller opens popups over any other.</summary>
[Family(Loader = "Shop", Order = 3)]
public partial class ShopViewModel : ViewModel;
