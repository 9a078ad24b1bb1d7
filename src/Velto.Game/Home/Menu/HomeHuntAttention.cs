namespace Velto;

/// <summary>Counts the minutes for which a hunt is still open today.</summary>
public class HomeHuntAttention : Component
{
    const float Interval = 0.5f;

    [Scene]
    Label _text;
    IEventScheduleData? _data;

    public void UpdateData(IEventScheduleData? data) => _data = data;

    public void Show()
    {
        if (_data?.HuntScheduleData is { } hunt)
            Run(SetHuntRaceOpenState(hunt));
    }

    async Routine SetHuntRaceOpenState(IHuntOutGameData huntData)
    {
        while (
            HuntHours.Now(huntData) is { IsOpen: true } hours
            && DateTimeStringUtils.GetRemainingMinutes(0, hours.Left) is { Length: > 0 } left
        )
        {
            _text.Text = I18nHelper.Get("HOME_QUEST_ATTENTION_HUNT_EVENT", left);
            await Wait.Seconds(Interval);
        }
        Object.Active = false;
    }
}
