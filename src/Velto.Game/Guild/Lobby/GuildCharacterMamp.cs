namespace Velto;

/// <summary>A feeling that bounces up over a figure of the lobby.</summary>
public class GuildCharacterMamp : Component
{
    [Scene(1 + (int)Mamp.YEARING)]
    Sprite[] _mamps;

    [Scene]
    Image _mamp;

    Tween? _animation;

    public void SetMamp(Mamp mamp) => _mamp.Sprite = _mamps.GetSafeValue((int)mamp);

    /// <param name="loop">Bounces until it is hidden; then it is complete at once.</param>
    public void Show(float duration, bool loop, Action? onComplete)
    {
        _animation.SafeKill();
        Object.Scale = Vector3.Zero;
        var bounce = new Sequence()
            .For(this)
            .Then(Stretch(1, 1, 0.15f))
            .Then(Stretch(1.2f, 0.8f, 0.15f))
            .Then(Stretch(0.8f, 1.2f, 0.15f))
            .Then(Stretch(1.1f, 0.9f, 0.15f))
            .Then(Stretch(1, 1, 0.1f));
        _animation = bounce;
        if (loop)
        {
            bounce.Repeat();
            onComplete?.Invoke();
            return;
        }
        bounce
            .Pause(duration)
            .Then(Stretch(0.8f, 1.2f, 0.1f))
            .Then(Stretch(0.9f, 1.1f, 0.05f))
            .Then(Stretch(0, 0, 0.075f))
            .OnDone(() =>
            {
                Object.Active = false;
                onComplete?.Invoke();
            });
    }

    Tween Stretch(float x, float y, float seconds) => Object.ScaleTo(new Vector3(x, y, 0), seconds, Ease.Linear);

    protected override void OnDisabled()
    {
        _animation.SafeKill();
        Object.Scale = Vector3.One;
    }
}
