namespace Velto;

/// <summary>When a happy box can be opened, and when it is over.</summary>
public static class HappyBoxUtils
{
    static DateTime Now => DateUtils.UnixEpoch.AddMilliseconds(DateUtils.Now());

    /// <summary>The daily moment after which the next day's box can be opened. Only whole hours count.</summary>
    public static DateTime GetNextSwitchTime(DateTime now)
    {
        var start = TimeSpan.FromMilliseconds(VeltoCommonSetting.happy_box.START_TIME_OF_DAY);
        // The setting counts back from midnight, so that the switch lies on the day before.
        if (start >= TimeSpan.Zero)
            start -= TimeSpan.FromDays(1);
        var hour = (start + TimeSpan.FromDays(1)).Hours;
        return now.Date + start + TimeSpan.FromDays(hour > now.Hour ? 1 : 2);
    }

    public static bool ReceiveEnable(IUserHappyBoxData userHappyBoxData) => GetNextSwitchTime(userHappyBoxData.LastReceivedDate) < Now;

    public static bool IsExpired(IUserHappyBoxData d) =>
        d.CurrentDay >= d.DailyRewardDataList.Count
        || d.TermDate.End <= Now
        || d.TermDate.End <= GetNextSwitchTime(d.LastReceivedDate) && !ReceiveEnable(d);
}
