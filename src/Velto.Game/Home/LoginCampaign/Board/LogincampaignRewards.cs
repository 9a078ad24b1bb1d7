namespace Velto;

/// <summary>All days of a calendar: past ones are stamped, today's is stamped before the player's eyes.</summary>
public class LogincampaignRewards : CalendarGrid
{
    const int FewDays = 10;
    const float MostHeight = 580; // the guide needs the rest

    [Scene]
    Template<LogincampaignRewardIcon> _icon;

    [Scene]
    Template<Image> _emptyIcon;

    [Scene]
    LogincampaignClear _clear;

    LogincampaignRewardIcon? _nextReward,
        _finalReward,
        _recieveReward;

    public void Setup(LogincampaignDisplayData data)
    {
        var days = data.logincampaignData.DailyRewardList;
        var today = data.logincampaignData.CurrentDay;
        var (type, columns, gap) = days.Count <= FewDays ? (LogincampaignRewardIconType.L, 5, 8) : (LogincampaignRewardIconType.S, 7, 4);
        for (var day = 1; day <= days.Count; day++)
        {
            var icon = _icon.Create(_days);
            icon.Setup(days[day - 1], type);
            if (day < today)
                icon.ShowClear();
            if (day == today)
                _recieveReward = icon;
            if (day == today + 1 && data.nextReward is not null)
                _nextReward = icon;
            if (day == days.Count && data.finalReward is not null)
                _finalReward = icon;
        }
        var scale = LogincampaignDefine.LogincampaignRewardIconScaleRatio[type];
        while (_days.Children.Count % columns != 0)
            _emptyIcon.Create(_days).Object.Scale = new(scale);
        var cell = _icon.Size * scale + new Vector2(gap);
        Object.Size = Object.Size with { Y = Math.Clamp(_days.Children.Count / columns * cell.Y, Object.Size.Y, MostHeight) };
        Arrange(columns, cell);
        _clear.Object.Scale = _days.Scale * scale;
    }

    public async Routine Show()
    {
        if (_recieveReward.Live is { } today)
            _clear.Show(today.StampPosition, today.SetDisable);
        await Wait.Seconds(1);
        await Wait.Frame;
    }

    public void ShowNext() => _nextReward?.ShowNext();

    public void ShowFinal() => _finalReward?.ShowFinalReward();
}
