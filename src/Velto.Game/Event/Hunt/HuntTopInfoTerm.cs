namespace Velto;

/// <summary>The name of a hunt, and how long it goes on.</summary>
public class HuntTopInfoTerm : Component
{
    [Scene]
    Label _termText,
        _titleText;
    EventTopUIMotion? _motion;

    public void Setup(EventTopData data)
    {
        if (data.Term is null)
        {
            Object.Active = false;
            return;
        }
        // That it has its hours each day says more than that it goes on.
        _termText.Text = DateTimeStringUtils.IsFarOff(data.Term.End)
            ? I18nHelper.Get("HUNT_NO_END")
            : EventTopHeaderView.TermText(data.Term);
        _titleText.Text = data.EventScheduleData.Title;
        _motion = Object.GetOrAdd<EventTopUIMotion>();
        _motion.Setup();
    }

    public void Show() => _motion.Live?.Show();
}
