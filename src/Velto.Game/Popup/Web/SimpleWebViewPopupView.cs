namespace Velto;

/// <summary>One page by its address.</summary>
public class SimpleWebViewPopupView : SimpleWebViewPopupViewBase
{
    protected override void Bind()
    {
        base.Bind();
        LoadWeb(SimpleWebViewPopup?.Url ?? "", SimpleWebViewPopup?.IsOtherDomain ?? false);
    }
}
