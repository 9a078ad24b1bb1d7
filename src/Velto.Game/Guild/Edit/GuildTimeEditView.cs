namespace Velto;

/// <summary>Moves the hour at which one of the guild's daily times begins, and shows its end.</summary>
public class GuildTimeEditView : Component
{
    const int MAX = 24;

    [Scene]
    Label _titleText,
        _endTimeText;

    [Scene]
    Template<TimeCounter> _counterTemplate;

    [Scene]
    SceneObject _startTimeContainer;

    IGuildTimeEditViewDelegate? _target;

    public int Hour { get; private set; }

    public void Setup(string title, DateTime time, IGuildTimeEditViewDelegate? target)
    {
        _titleText.Text = title;
        _target = target;
        Hour = time.Hour;
        _counterTemplate.Create(_startTimeContainer).Setup(Hour, MAX, OnChangeCount);
    }

    void OnChangeCount(int count)
    {
        Hour = count;
        _endTimeText.Text = $"{(Hour + DateUtils.ToHours(VeltoCommonSetting.guild.XBOOST_TERM)) % MAX}:00";
        _target?.OnChangeCount(this, count);
    }
}
