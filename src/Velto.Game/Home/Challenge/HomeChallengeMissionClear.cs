namespace Velto;

/// <summary>The stamp on a challenge that was met.</summary>
public class HomeChallengeMissionClear : Component
{
    const float FromScale = 3.5f, ToScale = 0.8f, Seconds = 0.15f;
    [Scene] Image _icon;

    protected override void OnWake() => _icon.Object.Alpha = 0;

    public void Show()
    {
        var stamp = _icon.Object;
        Tween.Stop(stamp);
        (stamp.Scale, stamp.Alpha) = (new(FromScale), 0);
        stamp.FadeTo(1, Seconds, Ease.InOutQuad);
        stamp.ScaleTo(ToScale, Seconds, Ease.InExpo).OnDone(() =>
        {
            VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.MISSION_RECIEVE, false);
            stamp.ScaleTo(1, 0.01f, Ease.Linear);
        });
    }

    public void Hide() => _icon.Object.Alpha = 0;
}
