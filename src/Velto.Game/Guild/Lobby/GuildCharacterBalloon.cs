namespace Velto;

/// <summary>Base of the balloons over the lobby's figures: one pops up, stays a while and shrinks away.</summary>
public abstract class GuildCharacterBalloon : Component
{
    const float INITIAL_SCALE = 0.5f,
        DURATION_START = 0.25f;
    const float HALF_SCREEN = 530,
        HIGHEST = 316; // the guild's buttons begin there
    const float NAME = 50,
        FACE = 90,
        HALF_FACE = 44,
        TAIL = 22,
        CORNER = 36,
        HIGHER = 140, // in a crowd it rather covers somebody far behind
        BESIDE = 0.4f; // so much of a step to the side is as bad as one up

    [Scene]
    SceneObject _tail;

    Tween? _animation;

    protected abstract float DurationEnd { get; }

    /// <summary>What is said here covers so much of the lobby.</summary>
    public Rect PlaceOver(Vector2 head) =>
        new(head.X + Object.Offset.X - Object.Size.X / 2, head.Y + Object.Offset.Y, Object.Size.X, Object.Size.Y);

    /// <summary>A face and the name over it.</summary>
    public static Rect FaceBelow(Vector2 head) => new(head.X - HALF_FACE, head.Y - FACE, 2 * HALF_FACE, FACE + NAME);

    /// <summary>Right over the speaker, or a little beside or above, where it hides nobody's words or face. Its tail leads down to him.</summary>
    /// <param name="head">Where the top of his head is on the screen.</param>
    public void PutOver(Vector2 head, List<Rect> faces, List<Rect> balloons)
    {
        var size = Object.Size;
        var lowest = head.Y + NAME + TAIL;
        var place = FreePlace(head.X, lowest, [.. faces, .. balloons]);
        if (place.Y > lowest + HIGHER)
            place = FreePlace(head.X, lowest, balloons);
        place.Y = Math.Min(place.Y, HIGHEST - size.Y);
        Object.Offset = place - head;
        _tail.Offset = new(head.X - place.X, 2);
        _tail.Size = _tail.Size with { Y = Math.Max(TAIL, place.Y - head.Y - NAME) };
    }

    Vector2 FreePlace(float middle, float lowest, List<Rect> taken)
    {
        var size = Object.Size;
        var reach = Math.Max(0, size.X / 2 - CORNER);
        var edge = HALF_SCREEN - size.X / 2;
        taken.Sort(static (a, b) => a.Bottom.CompareTo(b.Bottom));
        return taken
            .SelectMany(other => new[] { other.Left - size.X / 2, other.Right + size.X / 2 })
            .Prepend(middle)
            .Select(x => Math.Clamp(Math.Clamp(x, middle - reach, middle + reach), -edge, edge))
            .Select(x => new Vector2(x, Above(x)))
            .MinBy(place => place.Y + MathF.Abs(place.X - middle) * BESIDE);

        float Above(float x)
        {
            var bottom = lowest;
            foreach (var other in taken)
                if (other.Left < x + size.X / 2 && other.Right > x - size.X / 2 && other.Top > bottom && other.Bottom < bottom + size.Y)
                    bottom = other.Top;
            return bottom;
        }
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
            onComplete?.Invoke();
            return;
        }
        show.Pause(duration)
            .Then(Object.ScaleTo(0, DurationEnd, Ease.OutExpo))
            .OnDone(() =>
            {
                Object.Active = false;
                onComplete?.Invoke();
            });
    }

    protected override void OnDisabled()
    {
        _animation.SafeKill();
        Object.Scale = Vector3.One;
    }
}
