namespace Velto;

/// <summary>The question, across a wide movie, whether to skip it.</summary>
[Family(Loader = "Popup", Order = 16, View = typeof(LandscapePopup))]
public partial class LandscapePopupViewModel : GenericPopupViewModel;
