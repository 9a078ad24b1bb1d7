namespace Velto;

/// <summary>What the player got from the calendar today.</summary>
public class LogincampaignResultPopupView : LogincampaignResultPopupViewBase
{
    [Scene]
    LogincampaignResultPopup _popup;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _popup.Setup(LogincampaignResultPopup?.UserLogincampaignData);
        return base.CreatePopup(data);
    }
}
