namespace Velto;

/// <summary>Keeps taps from the screens while something must not be interrupted.</summary>
[Family(Loader = "ContentBlock", Order = 1)]
public partial class ContentBlockViewModel : ViewModel
{
    [Bound]
    public partial bool IsBlocking { get; set; }

    [Command]
    public partial void ExecuteBlock();

    [Command]
    public partial void ExecuteUnBlock();
}
