namespace Velto;

/// <summary>The back key leads home from a screen that does not exist yet.</summary>
public class LaterController : LaterControllerBase
{
    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();
}
