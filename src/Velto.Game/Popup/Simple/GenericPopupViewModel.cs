namespace Velto;

/// <summary>The frame that most popups share: title, close button and footer buttons.</summary>
[Family(Loader = "Popup", Order = 3)]
public partial class GenericPopupViewModel : PopupViewModel;
