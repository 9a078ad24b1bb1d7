namespace Velto;

/// <summary>Opens simple messages for components that have no controller.</summary>
public class PopupManagerController : PopupManagerControllerBase
{
    protected override void RequestSimplePopup(PopupManagerViewModel viewModel, SimplePopupData data)
    {
        if (Kernel.Create<SimplePopupViewModel>() is not { } popup)
            return;
        popup.PopupData = data;
        Publish(new RequestPopupEvent { Popup = popup });
    }
}
