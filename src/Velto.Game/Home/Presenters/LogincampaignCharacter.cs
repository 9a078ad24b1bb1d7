namespace Velto;

/// <summary>The guide of a calendar, on time or not.</summary>
public class LogincampaignCharacter : PresentingHost
{
    LogincampaignCharacterBase _characterView = null!;

    /// <summary>Called when a line names that reward.</summary>
    public Action? OnShowNextReward,
        OnShowFinalReward;

    protected override PresentingCharacter View => _characterView;

    /// <param name="callback">Whether the guide has come.</param>
    public void Setup(LogincampaignDisplayData data, Action<bool>? callback)
    {
        _characterView =
            data.characterDisplayType == LogincampaignCharacterDisplayType.IRVANTHE_TARDY
                ? Object.AddChild<LogincampaignCharacterIrvantheTardy>()
                : Object.AddChild<LogincampaignCharacterNormal>();
        _characterView.OnShowNextReward = () => OnShowNextReward?.Invoke();
        _characterView.OnShowFinalReward = () => OnShowFinalReward?.Invoke();
        _characterView.Setup(data, callback);
    }
}
