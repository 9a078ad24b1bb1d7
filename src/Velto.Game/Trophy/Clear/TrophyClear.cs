namespace Velto;

/// <summary>The stamp that comes down on a mission whose reward is claimed.</summary>
public class TrophyClear : Component
{
    const float FromScale = 3.5f,
        Seconds = 0.15f;

    [Scene]
    SceneObject _icon;

    protected virtual float ToScale => 0.84f;

    protected override void OnWake() => Hide();

    public void Show(Vector3 effectPosition)
    {
        Object.WorldPosition = effectPosition;
        Tween.Stop(_icon);
        _icon.Scale = new(FromScale);
        _icon.Alpha = 0;
        _icon.FadeTo(1, Seconds, Ease.InOutQuad);
        _icon
            .ScaleTo(ToScale, Seconds, Ease.InExpo)
            .OnDone(() =>
            {
                VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.MISSION_RECIEVE, false);
                _icon.ScaleTo(1, 0.01f, Ease.Linear);
            });
    }

    public void Hide()
    {
        Tween.Stop(_icon);
        _icon.Alpha = 0;
    }
}
