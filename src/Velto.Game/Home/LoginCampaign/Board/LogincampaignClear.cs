namespace Velto;

/// <summary>The stamp that comes down on today.</summary>
public class LogincampaignClear : Component
{
    [Scene] Image _icon;
    bool isShow;

    protected override void OnWake() => _icon.Object.Alpha = 0;

    /// <summary>Comes down once; asked again, it only calls back.</summary>
    public void Show(Vector3 effectPosition, Action? callback)
    {
        if (isShow)
        {
            callback.SafeInvoke();
            return;
        }
        isShow = true;
        Object.WorldPosition = effectPosition;
        var stamp = _icon.Object;
        (stamp.Scale, stamp.Alpha) = (new(9), 0);
        stamp.FadeTo(1, 0.275f, Ease.InOutQuad).OnDone(static () => VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.MISSION_RECIEVE, false));
        stamp.ScaleTo(0.95f, 0.3f, Ease.InExpo).OnDone(() =>
        {
            stamp.ScaleTo(1, 0.01f, Ease.Linear);
            callback.SafeInvoke();
        });
    }
}
