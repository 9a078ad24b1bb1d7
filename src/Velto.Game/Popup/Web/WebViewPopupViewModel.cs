namespace Velto;

/// <summary>A page of the game's own site, whose links lead to other screens.</summary>
[Family(Loader = "Popup", Order = 13)]
public partial class WebViewPopupViewModel : GenericPopupViewModel
{
    [Command]
    public partial void ExecuteMoveContent(WebURLSchemaData arg);
}
