namespace Velto;

/// <summary>Shows the calendar until the player closes it.</summary>
public class LogincampaignPopupView : LogincampaignPopupViewBase
{
    [Scene]
    Template<Logincampaign> _logincampaignTemplate;

    public override async Routine Show()
    {
        if (LogincampaignPopup?.LogincampaignDisplayData is not { } data)
            return;
        var loaded = false;
        var closed = false;
        var calendar = _logincampaignTemplate.Create(Object);
        calendar.Setup(data, new() { OnLoadComplate = _ => loaded = true, OnClose = () => closed = true });
        await Wait.Until(() => loaded);
        calendar.Show();
        await Wait.Until(() => closed);
        ExecuteClosePopup();
    }
}
