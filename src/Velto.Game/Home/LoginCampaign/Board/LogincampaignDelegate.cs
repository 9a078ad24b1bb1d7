namespace Velto;

/// <summary>What the calendar tells its popup.</summary>
public class LogincampaignDelegate
{
    public Action<bool>? OnLoadComplate;
    public Action? OnClose;
}
