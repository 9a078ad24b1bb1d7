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
        _termText.Text = EventTopHeaderView.TermText(data.Term);
        _titleText.Text = data.EventScheduleData.Title;
        _motion = Object.GetOrAdd<EventTopUIMotion>();
        _motion.Setup();
    }

    public void Show() => _motion.Live?.Show();
}
