namespace Velto;

/// <summary>A small balloon that keeps bouncing while it is shown.</summary>
[Spare]
public class MiniBalloonAttention : Component
{
    Tween? _bounce;

    protected override void OnEnabled() => Play();

    public void Play()
    {
        _bounce?.Stop();
        Object.Scale = Vector3.One;
        _bounce = new Sequence().Then(Object.ScaleTo(0.85f, 0.1f)).Then(Object.ScaleTo(1, 0.35f, Ease.OutBack)).Pause(1.5f).Repeat();
    }

    protected override void OnDisabled() => _bounce?.Stop();
}
