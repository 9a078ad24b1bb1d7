namespace Velto;

/// <summary>Tells for how long a hunt is still open, until its last minute.</summary>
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
            && DateTimeStringUtils.GetRemainingTime(0, hours.Left, RemaingingTimeParticle.MINUTE) is { Length: > 0 } left
        )
        {
            _text.Text = I18nHelper.Get("HOME_QUEST_ATTENTION_HUNT_EVENT", left);
            await Wait.Seconds(Interval);
        }
        Object.Active = false;
    }
}
