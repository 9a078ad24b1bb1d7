namespace Velto;

/// <summary>The battle goes on in plain sight behind its menu.</summary>
public class BattleOptionPopupController : BattleOptionPopupControllerBase
{
    protected override DynamicBgEvent BackgroundOf(PopupViewModel viewModel) =>
        DynamicBgEvent.StartPopup(DynamicBgType.NONE, false, BG_DURATION);
}
