namespace Velto;

/// <summary>The frame of the menus: header, footer and one content at a time.</summary>
[Family(Loader = "OutGame", Order = 1)]
public partial class OutGameViewModel : ViewModel
{
    public partial OutGameContentsType CurrentContentsType { get; set; }
    public partial OutGameContentsType PrevContentsType { get; set; }
    public partial LoadingViewModel? Loading { get; set; }

    [Bound]
    public partial ContentViewModel? CurrentContent { get; set; }

    [Bound]
    public partial bool IsHeaderFooterVisible { get; set; }

    [Command]
    public partial void ExecuteReloadScene();

    [Command]
    public partial void ExecuteApplicationFocused();

    /// <summary>A content can't be built from what it was given.</summary>
    [Command]
    public partial void ExecuteBreakDown(Exception arg);
}
