namespace Velto;

/// <summary>Turns the sky, once in ten minutes.</summary>
public class GachaStageRotater : Component
{
    const float DELAY = 0.5f;

    /// <summary>Seconds for a whole turn.</summary>
    public float dur = 600;

    protected override void OnFirstFrame()
    {
        var from = Object.Rotation;
        Tween.Value(0, 360, dur, angle => Object.Rotation = from * Turn.Degrees(0, angle, 0), Ease.Linear).Tag(this).Delay(DELAY).Repeat();
    }

    protected override void OnDestroyed() => Tween.Stop(this);
}
