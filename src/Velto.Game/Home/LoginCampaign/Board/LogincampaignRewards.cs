namespace Velto;

/// <summary>All days of a calendar: past ones are stamped, today's is stamped before the player's eyes.</summary>
public class LogincampaignRewards : Component
{
    const int FewDays = 10;

    [Scene] Template<LogincampaignRewardIcon> _icon;
    [Scene] LogincampaignClear _clear;
    [Scene] Grid _gridLayout;
    LogincampaignRewardIcon? _nextReward, _finalReward, _recieveReward;
    float _scale = 1;

    public void Setup(LogincampaignDisplayData data)
    {
        var (days, today) = (data.logincampaignData.DailyRewardList, data.logincampaignData.CurrentDay);
        var type = days.Count <= FewDays ? LogincampaignRewardIconType.L : LogincampaignRewardIconType.S;
        var isLarge = type == LogincampaignRewardIconType.L;
        _scale = LogincampaignDefine.LogincampaignRewardIconScaleRatio[type];
        (_gridLayout.CellSize, _gridLayout.Gap, _gridLayout.Columns) = isLarge ? (new(182), new(8), 5) : (new Vector2(132), new Vector2(4), 7);
        for (var day = 1; day <= days.Count; day++)
        {
            var icon = _icon.Create(_gridLayout.Object);
            icon.Setup(day, days[day - 1].RewardList, type);
            if (day < today) icon.ShowClear();
            if (day == today) _recieveReward = icon;
            if (day == today + 1 && data.nextReward is not null) _nextReward = icon;
            if (day == days.Count && data.finalReward is not null) _finalReward = icon;
        }
    }

    public async Routine Show()
    {
        if (_recieveReward.Live is not { } today) return;
        _clear.Object.Scale = new(_scale);
        _clear.Show(today.Object.ToWorld(default), today.SetDisable);
        await Wait.Seconds(1);
    }

    public void ShowNext() => _nextReward?.ShowNext();
    public void ShowFinal() => _finalReward?.ShowFinalReward();
}
