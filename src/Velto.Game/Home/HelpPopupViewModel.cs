namespace Velto;

/// <summary>Help pages by topic.</summary>
[Family(Loader = "Help", Order = 1)]
public partial class HelpPopupViewModel : WebViewPopupViewModel
{
    public partial string? GroupId { get; set; }
    public partial string? ContentId { get; set; }
}
