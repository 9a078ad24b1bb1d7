namespace Velto;

/// <summary>A popup for sorting that no screen opens yet.</summary>
[Family(Loader = "Popup", Order = 5)]
public partial class SortPopupViewModel : GenericPopupViewModel;
