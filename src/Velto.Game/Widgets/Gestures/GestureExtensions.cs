namespace Velto;

/// <summary>Base of views that are moved with one or two fingers; the mouse wheel pinches about the cursor.</summary>
public abstract class GestureExtensions : Component, IPress, IDrag, IWheel
{
    const float WheelPinch = 1.12f,
        WheelSpan = 200;

    sealed record Finger(int Id, Vector2 Start, double StartTime)
    {
        public Vector2 Position = Start;
        public double Time = StartTime;
    }

    readonly List<Finger> _fingers = [];
    TwoPointerEventData? _two;
    float _swipeMinSpeedThreshold = 120,
        _swipeMaxSpeedThreshold = 10000,
        _swipeMinDistanceThreshold = 80,
        _swipeMaxDistanceThreshold = 500,
        _horizontalAcceptRadian = 20;

    public float SwipeMinSpeedTheshold
    {
        set => _swipeMinSpeedThreshold = value;
    }
    public float SwipeMaxSpeedTheshold
    {
        set => _swipeMaxSpeedThreshold = value;
    }
    public float SwipeMinDistanceTheshold
    {
        set => _swipeMinDistanceThreshold = value;
    }
    public float SwipeMaxDistanceTheshold
    {
        set => _swipeMaxDistanceThreshold = value;
    }
    public float HorizontalAcceptRadian
    {
        set => _horizontalAcceptRadian = value;
    }

    protected abstract void OnSwipe(SwipePointerEventData data);
    protected abstract void OnPinch(TwoPointerEventData data);
    protected abstract void OnTwoFingerDrag(TwoPointerEventData data);
    protected abstract void OnTwist(TwoPointerEventData data);

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (_fingers.Count == 2 || FindFingerById(e.Id) is not null)
            return;
        _fingers.Add(new(e.Id, e.Position, Clock.Now));
        if (_fingers is [var first, var second])
            _two = new()
            {
                InitialTwoPointerMidpoint = (first.Position + second.Position) / 2,
                InitialTwoPointerDistance = Vector2.Distance(first.Position, second.Position),
                InitialTwoPointerRadian = AngleOf(first, second),
            };
    }

    public void OnDragBegin(PointerEvent e) { }

    public void OnDragEnd(PointerEvent e) { }

    public virtual void OnDrag(PointerEvent e)
    {
        Update(e);
        if (_two is { } two)
            ExecuteTwoFingerEventOnDrag(two);
    }

    protected virtual void ExecuteTwoFingerEventOnDrag(TwoPointerEventData data)
    {
        OnPinch(data);
        OnTwoFingerDrag(data);
        OnTwist(data);
    }

    void Update(PointerEvent e)
    {
        if (FindFingerById(e.Id) is not { } moved)
            return;
        (moved.Position, moved.Time) = (e.Position, Clock.Now);
        if (_two is not { } two || _fingers is not [var first, var second])
            return;
        two.TwoPointerMidpoint = (first.Position + second.Position) / 2;
        two.TwoPointerDistance = Vector2.Distance(first.Position, second.Position);
        two.TwoPointerRadian = AngleOf(first, second);
    }

    Finger? FindFingerById(int pointerId)
    {
        foreach (var finger in _fingers)
            if (finger.Id == pointerId)
                return finger;
        return null;
    }

    static float AngleOf(Finger first, Finger second)
    {
        var d = second.Position - first.Position;
        return MathF.Atan2(d.X, d.Y) * 180 / MathF.PI;
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        Update(e);
        var wasPair = _fingers.Count == 2;
        var lifted = FindFingerById(e.Id);
        if (lifted is null)
            return;
        _fingers.Remove(lifted);
        _two = null;
        var (way, seconds) = (lifted.Position - lifted.Start, (float)Math.Abs(lifted.Time - lifted.StartTime));
        if (wasPair || seconds <= 0)
            return;
        var (distance, speed) = (way.Length(), way.Length() / seconds);
        if (
            speed <= _swipeMinSpeedThreshold
            || speed >= _swipeMaxSpeedThreshold
            || distance <= _swipeMinDistanceThreshold
            || distance >= _swipeMaxDistanceThreshold
        )
            return;
        var angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        var direction = ConvertRadianToDirection(angle);
        OnSwipe(
            new()
            {
                SwipeSpeed = speed,
                SwipeDistance = distance,
                SwipeRadian = angle,
                SwipeDirection = direction,
                IsHorizontal = direction is MoveDirection.Left or MoveDirection.Right,
                UpPointerEventData = e,
            }
        );
    }

    MoveDirection ConvertRadianToDirection(float angle) =>
        MathF.Abs(angle) < _horizontalAcceptRadian ? MoveDirection.Right
        : MathF.Abs(angle) > 180 - _horizontalAcceptRadian ? MoveDirection.Left
        : angle < 0 ? MoveDirection.Down
        : angle > 0 ? MoveDirection.Up
        : MoveDirection.None;

    // One notch is a small pinch of two fingers beside the cursor.
    public void OnWheel(PointerEvent e)
    {
        var data = new TwoPointerEventData { InitialTwoPointerMidpoint = e.Position, InitialTwoPointerDistance = WheelSpan };
        data.TwoPointerDistance = WheelSpan * MathF.Pow(WheelPinch, e.Wheel);
        OnPinch(data);
    }
}
