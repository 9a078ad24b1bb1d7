namespace Velto;

/// <summary>The bar at the bottom, with buttons for the main screens and the chat.</summary>
[Family(Loader = "Footer", Order = 1)]
public partial class FooterViewModel : ViewModel
{
    [Bound]
    public partial bool IsTutorialLocked { get; set; }

    [Bound]
    public partial OutGameContentsType CurrentContent { get; set; }

    [Bound]
    public partial bool IsHide { get; set; }

    [Bound]
    public partial ChatFooterIconData? ChatIconData { get; set; }

    [Bound]
    public partial bool IsActiveNoti { get; set; }

    [Command]
    public partial void ExecuteFooterButtonClicked(OutGameContentsType arg);

    [Command]
    public partial void ExecuteChatButtonClicked();
}
