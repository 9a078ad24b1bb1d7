namespace Velto;

/// <summary>Only darkens what lies behind: the blurred picture would be that of the screen under the movie.</summary>
public class LandscapePopupController : LandscapePopupControllerBase
{
    protected override DynamicBgEvent BackgroundOf(PopupViewModel viewModel) =>
        DynamicBgEvent.StartPopup(DynamicBgType.BLACK, false, BG_DURATION);
}
