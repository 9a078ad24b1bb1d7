namespace Velto;

/// <summary>The board of a login campaign. It opens when all is there.</summary>
public class Logincampaign : Component
{
    static readonly string[] LOGINCAMPAIGN_EFFECTS = [EffectDefine.EF_CHARACHANGE_00, EffectDefine.EF_DROP_01];

    [Scene]
    LogincampaignCalendar _calendar;

    protected override void OnWake() => Object.Alpha = 0;

    public void Setup(LogincampaignDisplayData data, LogincampaignDelegate logincampaignDelegate) => Run(Load(data, logincampaignDelegate));

    // A guide who doesn't come is no reason to hide what the player has got.
    async Routine Load(LogincampaignDisplayData data, LogincampaignDelegate logincampaignDelegate)
    {
        bool? hasGuide = null;
        _calendar.Setup(data, isLoaded => hasGuide = isLoaded, logincampaignDelegate);
        await EffectLoader.TryLoad(LOGINCAMPAIGN_EFFECTS);
        await Wait.Until(() => hasGuide is not null);
        logincampaignDelegate.OnLoadComplate?.Invoke(hasGuide == true);
    }

    public void Show() => Run(Open());

    async Routine Open()
    {
        Object.Alpha = 1;
        Object.Scale = new(0.85f);
        await Object.ScaleTo(1, 0.3f, Ease.OutBack);
        _calendar.Show();
    }
}
