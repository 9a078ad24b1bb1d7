namespace Velto;

/// <summary>Base of views that are moved with one or two fingers; the mouse wheel pinches about the cursor.</summary>
public abstract class GestureExtensions : Component, IPress, IDrag, IWheel
{
    const float WheelPinch = 1.12f,
        WheelSpan = 200;

    /// <summary>A finger that is down.</summary>
    protected sealed class CachedFingerInput(int pointerId, Vector2 startPosition, double startTime)
    {
        public readonly int pointerId = pointerId;
        public readonly Vector2 startPosition = startPosition;
        public readonly double startTime = startTime;
        public Vector2 position = startPosition;
        public double time = startTime;

        public float CalculateDistance() => Vector2.Distance(startPosition, position);

        /// <summary>Pixels a second; without end when no time has passed.</summary>
        public float CalculateSpeed() => CalculateDistance() / (float)Math.Abs(time - startTime);

        /// <summary>In degrees: 0 to the right, 90 up.</summary>
        public float CalculateRadian()
        {
            var way = position - startPosition;
            return MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        }
    }

    /// <summary>The first two fingers that are down; what others do is ignored.</summary>
    protected sealed class CachedFingerInputList
    {
        readonly List<CachedFingerInput> m_CurrentFingerInputs = [];

        /// <summary>Only while there are two.</summary>
        public TwoPointerEventData? twoFingerGestureData { get; private set; }
        public bool isTwoFingerGesture => m_CurrentFingerInputs.Count == 2;

        public void AddFinger(PointerEvent e)
        {
            if (isTwoFingerGesture || FindFingerById(e.Id) is not null)
                return;
            m_CurrentFingerInputs.Add(new(e.Id, e.Position, Clock.Now));
            if (m_CurrentFingerInputs is [var first, var second])
                twoFingerGestureData = new()
                {
                    InitialTwoPointerMidpoint = (first.position + second.position) / 2,
                    InitialTwoPointerDistance = Vector2.Distance(first.position, second.position),
                    InitialTwoPointerRadian = AngleOf(first, second),
                };
        }

        public void UpdateFingerData(PointerEvent e)
        {
            if (FindFingerById(e.Id) is not { } moved)
                return;
            moved.position = e.Position;
            moved.time = Clock.Now;
            if (twoFingerGestureData is not { } two || m_CurrentFingerInputs is not [var first, var second])
                return;
            two.TwoPointerMidpoint = (first.position + second.position) / 2;
            two.TwoPointerDistance = Vector2.Distance(first.position, second.position);
            two.TwoPointerRadian = AngleOf(first, second);
        }

        /// <summary>Gives it back; none when it was ignored.</summary>
        public CachedFingerInput? RemoveFinger(PointerEvent e)
        {
            if (FindFingerById(e.Id) is not { } lifted)
                return null;
            m_CurrentFingerInputs.Remove(lifted);
            twoFingerGestureData = null;
            return lifted;
        }

        public CachedFingerInput? FindFingerById(int pointerId)
        {
            foreach (var finger in m_CurrentFingerInputs)
                if (finger.pointerId == pointerId)
                    return finger;
            return null;
        }

        static float AngleOf(CachedFingerInput first, CachedFingerInput second)
        {
            var d = second.position - first.position;
            return MathF.Atan2(d.X, d.Y) * 180 / MathF.PI;
        }
    }

    protected readonly CachedFingerInputList cachedFingerInputList = new();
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

    public virtual void OnPointerDown(PointerEvent e) => cachedFingerInputList.AddFinger(e);

    public void OnDragBegin(PointerEvent e) { }

    public void OnDragEnd(PointerEvent e) { }

    public virtual void OnDrag(PointerEvent e)
    {
        cachedFingerInputList.UpdateFingerData(e);
        if (cachedFingerInputList.twoFingerGestureData is { } two)
            ExecuteTwoFingerEventOnDrag(two);
    }

    protected virtual void ExecuteTwoFingerEventOnDrag(TwoPointerEventData data)
    {
        OnPinch(data);
        OnTwoFingerDrag(data);
        OnTwist(data);
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        cachedFingerInputList.UpdateFingerData(e);
        var wasPair = cachedFingerInputList.isTwoFingerGesture;
        if (cachedFingerInputList.RemoveFinger(e) is not { } lifted || wasPair)
            return;
        var distance = lifted.CalculateDistance();
        var speed = lifted.CalculateSpeed();
        if (!IsSwipeAcceptSpeed(speed) || !IsSwipeAcceptDistance(distance))
            return;
        var angle = lifted.CalculateRadian();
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

    bool IsSwipeAcceptSpeed(float speed) => speed > _swipeMinSpeedThreshold && speed < _swipeMaxSpeedThreshold;

    bool IsSwipeAcceptDistance(float distance) => distance > _swipeMinDistanceThreshold && distance < _swipeMaxDistanceThreshold;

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
