namespace Velto;

/// <summary>Counts the minutes for which a hunt is still open today.</summary>
public class HomeHuntAttention : Component
{
    const float Interval = 0.5f;
    [Scene] Label _text;
    IEventScheduleData? _data;

    public void UpdateData(IEventScheduleData? data) => _data = data;
    public void Show() { if (_data?.HuntScheduleData is { } hunt) Run(SetHuntRaceOpenState(hunt)); }

    async Routine SetHuntRaceOpenState(IHuntOutGameData huntData)
    {
        while (Remaining(huntData) is { Length: > 0 } remain)
        {
            _text.Text = I18nHelper.Get("HOME_QUEST_ATTENTION_HUNT_EVENT", remain);
            await Wait.Seconds(Interval);
        }
        Object.Active = false;
    }

    /// <summary>Of the window that is open now; the windows lie on the first day of all time.</summary>
    internal static string? Remaining(IHuntOutGameData huntData)
    {
        var (now, timeOfDay) = (DateUtils.Now(), DateUtils.JstNowDateTime().TimeOfDay);
        var windows = huntData.Schedules.FirstOrDefault(schedule => DateUtils.WithIn(now, schedule.HuntTerm))?.HuntDayOfTimeList;
        if (windows?.FirstOrDefault(window => window.End.TimeOfDay > timeOfDay) is not { } window) return null;
        return DateUtils.WithInDayOfTime(now, DateUtils.ToUnixTime(window.Start), DateUtils.ToUnixTime(window.End))
            ? DateTimeStringUtils.GetRemainingMinutes(DateUtils.ToUnixTime(timeOfDay), DateUtils.ToUnixTime(window.End.TimeOfDay)) : null;
    }
}
