namespace Velto;

/// <summary>The battle goes on in plain sight behind the question.</summary>
public class BattleRetirePopupController : BattleRetirePopupControllerBase
{
    protected override DynamicBgEvent BackgroundOf(PopupViewModel viewModel) =>
        DynamicBgEvent.StartPopup(DynamicBgType.NONE, false, BG_DURATION);
}
