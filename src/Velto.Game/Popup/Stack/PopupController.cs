namespace Velto;

/// <summary>Opens and closes popups: keeps taps away meanwhile, dims the screen behind, and tells the opener how it ended.</summary>
public class PopupController : PopupControllerBase
{
    protected const float BG_DURATION = 0.05f;

    /// <summary>The newest living popup of any kind.</summary>
    public PopupViewModel? Popup => PopupViewModelManager.Last;

    protected override void StartPopupOpenTransition(PopupViewModel viewModel)
    {
        viewModel.IsCanceled = true;
        viewModel.WillClose = false;
        BlockTaps(viewModel, true);
        if (!viewModel.IsAlert)
            Publish(BackgroundOf(viewModel));
    }

    /// <summary>How the screen behind the popup looks.</summary>
    protected virtual DynamicBgEvent BackgroundOf(PopupViewModel viewModel) =>
        DynamicBgEvent.StartPopup(DynamicBgType.BLUR_AND_BLACK, false, BG_DURATION);

    protected override void FinishPopupOpenTransition(PopupViewModel viewModel) => BlockTaps(viewModel, false);

    protected override void StartPopupCloseTransition(PopupViewModel viewModel)
    {
        BlockTaps(viewModel, true);
        if (!viewModel.IsAlert)
            Publish(DynamicBgEvent.End(BG_DURATION));
    }

    protected override void FinishPopupCloseTransition(PopupViewModel viewModel) => BlockTaps(viewModel, false);

    protected override void PopupBack(PopupViewModel viewModel) => ClosePopup(viewModel);

    protected override void ClosePopup(PopupViewModel viewModel) => ClosePopupProcess(viewModel);

    /// <summary>Without a view model it closes the popup on top. A popup that is closed already is left alone, so that its opener hears of it once.</summary>
    protected virtual void ClosePopupProcess(PopupViewModel? viewModel = null)
    {
        var closing = viewModel ?? GetViewModel<PopupManagerViewModel>()?.CurrentPopup?.Popup ?? Popup;
        if (closing is null or { WillClose: true })
            return;
        if (closing.IsAlert)
            closing.WillClose = true;
        else
            Publish(new ClosePopupEvent { Popup = closing });
    }

    public override void DisposingViewModel(ViewModel viewModel)
    {
        base.DisposingViewModel(viewModel);
        BlockTaps(viewModel, false); // it may have gone in the middle of its opening
    }

    // In its own name, so that it doesn't lift a block that a loading screen has set.
    void BlockTaps(ViewModel popup, bool block) => Publish(new BlockContentClickEvent { block = block, owner = popup });
}
