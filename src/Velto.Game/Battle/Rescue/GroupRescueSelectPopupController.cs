namespace Velto;

/// <summary>The battle goes on in plain sight behind the list.</summary>
public class GroupRescueSelectPopupController : GroupRescueSelectPopupControllerBase
{
    protected override DynamicBgEvent BackgroundOf(PopupViewModel viewModel) =>
        DynamicBgEvent.StartPopup(DynamicBgType.NONE, false, BG_DURATION);
}
