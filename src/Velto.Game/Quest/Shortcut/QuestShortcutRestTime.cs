namespace Velto;

/// <summary>How long an event is still on.</summary>
public class QuestShortcutRestTime : Component
{
    [Scene]
    Label _txt;

    ITermData? _data;
    long _shownStep;

    long Left => _data is null ? 0 : DateUtils.ToUnixTime(_data.End) - DateUtils.Now();

    public void Setup(ITermData? data)
    {
        _data = data;
        // Years are nothing to count down.
        Object.Active = UpdateTime() && !DateTimeStringUtils.IsFarOff(data!.End);
    }

    /// <summary>False when there is no end, or it has passed.</summary>
    public bool UpdateTime()
    {
        var left = Left;
        if (left > 0)
            _txt.Text = I18nHelper.Get("EVENT_REMAIN_PREFIX", DateTimeStringUtils.GetRemainingTime(left));
        return left > 0;
    }

    // Writing makes strings, and only the last minute is told in seconds.
    protected override void OnFrame()
    {
        var seconds = Left / 1000;
        var step = seconds < 60 ? seconds : seconds - seconds % 60;
        if (step == _shownStep)
            return;
        _shownStep = step;
        if (!UpdateTime())
            Object.Active = false;
    }
}
