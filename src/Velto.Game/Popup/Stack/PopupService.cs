namespace Velto;

/// <summary>Hands the requests for popups on to the one stack.</summary>
public class PopupService : SystemService
{
    PopupManagerViewModel? Popup => Kernel.Container.Manager<PopupManagerViewModel>().First;

    public override void Setup()
    {
        OnEvent<RequestPopupEvent>().Subscribe(request => Popup?.SetCurrentPopup(request));
        OnEvent<ClosePopupEvent>().Subscribe(closed => Popup?.UnsetCurrentPopup(closed.Popup));
        OnEvent<PopStashedPopupEvent>().Subscribe(_ => Popup?.PopStashedPopup());
        OnEvent<ClearPopupEvent>().Subscribe(_ => Popup?.ClearStashedPopup());
    }
}
