namespace Velto;

/// <summary>The stamp that comes down on today.</summary>
public class LogincampaignClear : Component
{
    [Scene]
    Image _icon;

    bool isShow;

    protected override void OnWake() => _icon.Object.Alpha = 0;

    /// <summary>It comes down once; a second request is answered at once.</summary>
    public void Show(Vector3 effectPosition, Action? callback)
    {
        if (isShow)
        {
            callback?.Invoke();
            return;
        }
        isShow = true;
        Object.WorldPosition = effectPosition;
        var stamp = _icon.Object;
        stamp.Scale = new(9);
        stamp.Alpha = 0;
        stamp
            .FadeTo(1, 0.275f, Ease.InOutQuad)
            .OnDone(() =>
            {
                VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.MISSION_RECIEVE, false);
                CreateEffect(Object);
            });
        stamp
            .ScaleTo(0.95f, 0.3f, Ease.InExpo)
            .OnDone(() =>
            {
                stamp.ScaleTo(1, 0.01f, Ease.Linear);
                callback?.Invoke();
            });
    }

    public void CreateEffect(SceneObject target) => EffectViewManager.Instance.PlayEffectOnUI(target, EffectDefine.EF_DROP_01, 30);
}
