namespace Velto;

/// <summary>The days of the daily box. What was taken before is stamped; what has just come gets its stamp before the player's eyes.</summary>
public class HappyBoxRewards : CalendarGrid
{
    const int Columns = 4;
    static readonly Vector2 Gap = new(40, 20);

    [Scene]
    Template<HappyBoxRewardIcon> _icon;

    [Scene]
    HappyBoxClear _clear;

    HappyBoxRewardIcon? _nextReward,
        _recieveReward;
    bool _isReceived;

    public void Setup(HappyBoxDisplayData data)
    {
        var box = data.UserHappyBoxData;
        _isReceived = data.RecieveReward is not null || data.PaidReward is not null;
        var taken = _isReceived ? box.CurrentDay - 1 : box.CurrentDay;
        var next = HappyBoxUtils.IsExpired(box) ? 0 : box.CurrentDay + 1;
        for (var day = 1; day <= box.DailyRewardDataList.Count; day++)
        {
            var icon = _icon.Create(_days);
            icon.Setup(box.DailyRewardDataList[day - 1]);
            if (day <= taken)
                icon.ShowClear();
            if (day == next)
                _nextReward = icon;
            if (day == box.CurrentDay)
                _recieveReward = icon;
        }
        Arrange(Columns, _icon.Size + Gap);
        _clear.Object.Scale = _days.Scale;
        if (data.RecieveReward is null)
            _nextReward?.ShowNext();
    }

    public async Routine Show()
    {
        if (_isReceived && _recieveReward.Live is { } today)
        {
            _clear.Show(today.StampPosition, today.SetDisable);
            if (_nextReward.Live is { } next)
            {
                await Wait.Seconds(0.5f);
                next.ShowNext();
                await Wait.Seconds(0.5f);
            }
        }
        await Wait.Frame;
    }
}
