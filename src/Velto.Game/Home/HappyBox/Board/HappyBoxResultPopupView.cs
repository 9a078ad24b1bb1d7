namespace Velto;

/// <summary>What was in today's box.</summary>
public class HappyBoxResultPopupView : HappyBoxResultPopupViewBase
{
    [Scene]
    HappyBoxPopup _popup;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _popup.Setup(HappyBoxResultPopup?.UserHappyBoxData);
        return base.CreatePopup(data);
    }
}
