namespace Velto;

/// <summary>The stamp that comes down on today.</summary>
public class LogincampaignClear : Component
{
    [Scene]
    Image _icon;

    protected override void OnWake() => _icon.Object.Alpha = 0;

    public void Show(Vector3 effectPosition, Action? callback)
    {
        Object.WorldPosition = effectPosition;
        var stamp = _icon.Object;
        (stamp.Scale, stamp.Alpha) = (new(9), 0);
        stamp
            .FadeTo(1, 0.275f, Ease.InOutQuad)
            .OnDone(() =>
            {
                VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.MISSION_RECIEVE, false);
                EffectViewManager.Instance.PlayEffectOnUI(Object, EffectDefine.EF_DROP_01, 30);
            });
        stamp
            .ScaleTo(0.95f, 0.3f, Ease.InExpo)
            .OnDone(() =>
            {
                stamp.ScaleTo(1, 0.01f, Ease.Linear);
                callback.SafeInvoke();
            });
    }
}
