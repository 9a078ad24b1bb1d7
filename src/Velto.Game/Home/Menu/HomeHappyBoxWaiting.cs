namespace Velto;

/// <summary>Counts down to the next box.</summary>
public class HomeHappyBoxWaiting : VeltoButtonBase
{
    const long Minute = 60_000,
        Hour = 60 * Minute;

    [Scene]
    Label _text;
    long _next,
        _shown = -1;
    IUserHappyBoxData? _data;

    public void UpdateData(IUserHappyBoxData? data)
    {
        _data = data;
        if (data is not null)
            _next = DateUtils.ToUnixTime(HappyBoxUtils.GetNextSwitchTime(data.LastReceivedDate));
    }

    protected override void OnFrame()
    {
        if (_data is null)
            return;
        var remaining = Math.Max(0, _next - DateUtils.Now());
        // The text changes once a second; the frames between make none.
        if (remaining / 1000 == _shown)
            return;
        _shown = remaining / 1000;
        _text.Text = TimeText(remaining);
    }

    public static string TimeText(long remaining)
    {
        if (remaining <= 0)
            return "";
        var format =
            remaining >= Hour ? "HOME_HAPPY_BOX_WAITING1"
            : remaining >= Minute ? "HOME_HAPPY_BOX_WAITING_MINUTES"
            : "HOME_HAPPY_BOX_WAITING2";
        return DateUtils.UnixEpoch.AddMilliseconds(remaining).ToString(I18nHelper.Get(format), VeltoConfig.Culture);
    }
}
