namespace Velto;

/// <summary>A message with one or two buttons.</summary>
[Family(Loader = "Popup", Order = 8)]
public partial class SimplePopupViewModel : GenericPopupViewModel;
