namespace Velto;

/// <summary>The board with the calendar of daily gifts.</summary>
public class Logincampaign : Component
{
    [Scene] LogincampaignCalendar _calendar;
    LogincampaignDelegate _logincampaignDelegate = null!;

    protected override void OnWake() => Object.Alpha = 0;

    public void Setup(LogincampaignDisplayData data, LogincampaignDelegate logincampaignDelegate)
    {
        _logincampaignDelegate = logincampaignDelegate;
        Run(Load(data));
    }

    // Without its guide the calendar still shows what the player has got.
    async Routine Load(LogincampaignDisplayData data)
    {
        var isLoaded = await _calendar.Setup(data, _logincampaignDelegate);
        _logincampaignDelegate.OnLoadComplate.SafeInvoke(isLoaded);
    }

    public void Show()
    {
        Object.Alpha = 1;
        Object.Scale = new(0.85f);
        Object.ScaleTo(1, 0.3f, Ease.OutBack).OnDone(_calendar.Show);
    }
}
