namespace Velto;

/// <summary>Any page by its address.</summary>
[Family(Loader = "Popup", Order = 14)]
public partial class SimpleWebViewPopupViewModel : WebViewPopupViewModel
{
    [Bound]
    public partial string? Url { get; set; }

    [Bound]
    public partial bool IsOtherDomain { get; set; }
}
