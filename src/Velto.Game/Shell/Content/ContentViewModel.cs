namespace Velto;

/// <summary>Base of all screens between header and footer.</summary>
[Family(Loader = "OutGame", Order = 3)]
public partial class ContentViewModel : ViewModel
{
    public partial ISubContentChangeData? InitSubContentData { get; set; }

    [Bound]
    public partial bool OnLoadContentView { get; set; }

    [Bound]
    public partial bool OnStartContentView { get; set; }

    [Command]
    public partial void ExecuteContentCreated();

    [Command]
    public partial void ExecuteContentLoaded();

    [Command]
    public partial void ExecuteChangeInteractable(bool arg);

    [Command]
    public partial void ExecuteContentBack();
}
