namespace Velto;

/// <summary>What can be done with the open group.</summary>
[Family(Loader = "Chat", Order = 1)]
public partial class ChatGroupMenuPopupViewModel : GenericPopupViewModel
{
    /// <summary>One of <see cref="ChatGroupMenuPopupView.ButtonType"/>.</summary>
    public partial int ButtonIndex { get; set; }
}
