namespace Velto;

/// <summary>News and known faults.</summary>
[Family(Loader = "News", Order = 1)]
public partial class NewsPopupViewModel : WebViewPopupViewModel
{
    public partial NewsContentData? NewsData { get; set; }

    [Command]
    public partial void ExecuteLoadedNewsPage();
}
