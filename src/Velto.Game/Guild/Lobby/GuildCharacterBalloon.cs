namespace Velto;

/// <summary>Base of the balloons over the lobby's figures: one pops up, stays a while and shrinks away.</summary>
public abstract class GuildCharacterBalloon : Component
{
    const float INITIAL_SCALE = 0.5f,
        DURATION_START = 0.25f;

    Tween? _animation;

    protected abstract float DurationEnd { get; }

    /// <param name="loop">Pops up again and again until it is hidden; then it is complete at once.</param>
    protected void Pop(float duration, bool loop, Action? onComplete)
    {
        _animation.SafeKill();
        Object.Scale = new(INITIAL_SCALE);
        var show = new Sequence().For(this).Then(Object.ScaleTo(1, DURATION_START, Ease.OutBack));
        _animation = show;
        if (loop)
        {
            show.Repeat();
            onComplete.SafeInvoke();
            return;
        }
        show.Pause(duration)
            .Then(Object.ScaleTo(0, DurationEnd, Ease.OutExpo))
            .OnDone(() =>
            {
                Object.Active = false;
                onComplete.SafeInvoke();
            });
    }

    protected override void OnDisabled()
    {
        _animation.SafeKill();
        Object.Scale = Vector3.One;
    }
}
