namespace Velto;

/// <summary>The popup darkens the movie itself: the common background would lie under that.</summary>
public class LandscapePopupController : LandscapePopupControllerBase
{
    protected override DynamicBgEvent BackgroundOf(PopupViewModel viewModel) =>
        DynamicBgEvent.StartPopup(DynamicBgType.NONE, false, BG_DURATION);
}
