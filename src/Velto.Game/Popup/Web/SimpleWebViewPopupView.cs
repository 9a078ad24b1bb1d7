namespace Velto;

/// <summary>One page by its address.</summary>
public class SimpleWebViewPopupView : SimpleWebViewPopupViewBase
{
    const float Lowest = 700,
        Highest = 1560;

    protected override void Bind()
    {
        base.Bind();
        LoadWeb(SimpleWebViewPopup?.Url ?? "", SimpleWebViewPopup?.IsOtherDomain ?? false);
    }

    protected override void LoadCompleteHandler(bool success, string? error)
    {
        base.LoadCompleteHandler(success, error);
        if (success)
            FitPage(Lowest, Highest);
    }
}
