namespace Velto;

/// <summary>Base of the balloons over the lobby's figures: one pops up, stays a while and shrinks away.</summary>
public abstract class GuildCharacterBalloon : Component
{
    const float INITIAL_SCALE = 0.5f,
        DURATION_START = 0.25f;
    const float HALF_SCREEN = 530,
        HIGHEST = 216; // the guild's buttons begin there
    const float NAME = 50,
        FACE = 90,
        HALF_FACE = 44,
        TAIL = 22;

    [Scene]
    SceneObject _tail;

    Tween? _animation;

    protected abstract float DurationEnd { get; }

    /// <summary>Right over the speaker, or higher where it would hide somebody's face. Its tail leads down to him.</summary>
    /// <param name="head">Where the top of his head is on the screen.</param>
    public void PutOver(Vector2 head, List<Vector2> others)
    {
        var size = Object.Size;
        var edge = HALF_SCREEN - size.X / 2;
        var x = Math.Clamp(head.X, -edge, edge);
        var bottom = head.Y + NAME + TAIL;
        others.Sort(static (a, b) => a.Y.CompareTo(b.Y));
        foreach (var other in others)
            if (MathF.Abs(other.X - x) < size.X / 2 + HALF_FACE && other.Y + NAME > bottom && other.Y - FACE < bottom + size.Y)
                bottom = other.Y + NAME;
        bottom = Math.Min(bottom, HIGHEST - size.Y);
        Object.Offset = new(x - head.X, bottom - head.Y);
        _tail.Offset = new(head.X - x, 2);
        _tail.Size = _tail.Size with { Y = Math.Max(TAIL, bottom - head.Y - NAME) };
    }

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
