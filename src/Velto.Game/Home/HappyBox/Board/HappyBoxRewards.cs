namespace Velto;

/// <summary>The days of the box: what was taken, what came today, and what comes next.</summary>
public class HappyBoxRewards : Component
{
    const int FewDays = 10;

    [Scene] Template<LogincampaignRewardIcon> _icon;
    [Scene] LogincampaignClear _clear;
    [Scene] Grid _gridLayout;
    HappyBoxDisplayData _data = null!;
    LogincampaignRewardIcon? _nextReward, _recieveReward;

    bool HasReceived => _data.RecieveReward is not null || _data.PaidReward is not null;

    public void Setup(HappyBoxDisplayData data)
    {
        _data = data;
        var (days, latest) = (data.UserHappyBoxData.DailyRewardDataList, data.UserHappyBoxData.CurrentDay);
        var isLarge = days.Count <= FewDays;
        (_gridLayout.CellSize, _gridLayout.Gap, _gridLayout.Columns) = isLarge ? (new(182), new(8), 5) : (new Vector2(132), new Vector2(4), 7);
        var isExpired = HappyBoxUtils.IsExpired(data.UserHappyBoxData);
        for (var day = 1; day <= days.Count; day++)
        {
            var icon = _icon.Create(_gridLayout.Object);
            icon.Setup(day, days[day - 1].RewardList, isLarge ? LogincampaignRewardIconType.L : LogincampaignRewardIconType.S);
            if (day <= (HasReceived ? latest - 1 : latest)) icon.ShowClear();
            if (day == latest) _recieveReward = icon;
            if (day == latest + 1 && !isExpired) _nextReward = icon;
        }
        if (data.RecieveReward is null) _nextReward?.ShowNext();
    }

    public async Routine Show()
    {
        if (HasReceived && _recieveReward.Live is { } today)
        {
            _clear.Show(today.Object.ToWorld(default), today.SetDisable);
            await Wait.Seconds(0.5f);
            _nextReward?.ShowNext();
            await Wait.Seconds(0.5f);
        }
        await Wait.Frame;
    }
}
