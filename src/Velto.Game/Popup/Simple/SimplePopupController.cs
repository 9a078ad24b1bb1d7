namespace Velto;

/// <summary>A message may choose how the screen behind it looks.</summary>
public class SimplePopupController : SimplePopupControllerBase
{
    protected override DynamicBgEvent BackgroundOf(PopupViewModel viewModel) =>
        viewModel.PopupData switch
        {
            SimplePopupData { DynamicBgType: DynamicBgType.GRADIENT } data => DynamicBgEvent.StartPopup(
                data.GradientColors,
                data.visibleSrcSceneObject,
                BG_DURATION
            ),
            SimplePopupData data => DynamicBgEvent.StartPopup(data.DynamicBgType, data.visibleSrcSceneObject, BG_DURATION),
            _ => base.BackgroundOf(viewModel),
        };
}
