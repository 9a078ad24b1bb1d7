namespace Velto;

/// <summary>How long an event is still on.</summary>
public class QuestShortcutRestTime : Component
{
    [Scene]
    Label _txt;

    ITermData? _data;
    long _shownSecond;

    public void Setup(ITermData? data)
    {
        _data = data;
        // Years are nothing to count down.
        Object.Active = UpdateTime() && !DateTimeStringUtils.IsFarOff(data!.End);
    }

    /// <summary>False when there is no end, or it has passed.</summary>
    public bool UpdateTime()
    {
        var left = _data is null ? 0 : DateUtils.ToUnixTime(_data.End) - DateUtils.Now();
        if (left > 0)
            _txt.Text = I18nHelper.Get("EVENT_REMAIN_PREFIX", DateTimeStringUtils.GetRemainingTime(left));
        return left > 0;
    }

    protected override void OnFrame()
    {
        var second = DateUtils.Now() / 1000;
        if (second == _shownSecond)
            return;
        _shownSecond = second;
        UpdateTime();
    }
}
