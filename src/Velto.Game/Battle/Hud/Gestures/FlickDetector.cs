namespace Velto;

/// <summary>Follows the first pointer and reports a release after a quick movement.</summary>
/// <remarks>The flick is reported before any button hears of the release and ends after they all have, so that they can tell it from a tap.</remarks>
public abstract class FlickDetector : Component
{
    readonly record struct TimedElement<T>(T element, double time);

    public const float CM_TO_INTI = 0.3937008f;

    // That of a telephone as wide as the canvas: a flick is equally long in every window.
    const float DotsPerInch = 400;

    readonly List<TimedElement<Vector2>> _deltaList = [];
    float _flickTime = 0.22f;
    float _minDistance = 1;
    Vector2 _prevScreenPos;
    bool _isDetectionStarted;
    bool _isReleased;

    public event Action<Vector2>? OnFlicked;
    public event Action? OnFlickEnd;

    public float DotsPerCm => CM_TO_INTI * DotsPerInch;

    protected override void OnEnabled()
    {
        Pointer.Pressed += Press;
        Pointer.Released += Release;
    }

    protected override void OnLateFrame()
    {
        if (_isDetectionStarted)
            Record();
        if (!_isReleased)
            return;
        _isReleased = false;
        OnFlickEnd?.Invoke();
    }

    protected override void OnDisabled()
    {
        Pointer.Pressed -= Press;
        Pointer.Released -= Release;
        _isDetectionStarted = false;
    }

    protected abstract bool MayBeginAt(Vector2 screenPos);

    protected void SetHandlers(Action<Vector2>? onFlicked, Action? onFlickEnd)
    {
        OnFlicked = onFlicked;
        OnFlickEnd = onFlickEnd;
    }

    void Press(PointerEvent e)
    {
        if (e.Id != 0 || !MayBeginAt(e.Position))
            return;
        _isDetectionStarted = true;
        _deltaList.Clear();
        _prevScreenPos = e.Position;
    }

    void Release(PointerEvent e)
    {
        if (e.Id != 0 || !_isDetectionStarted)
            return;
        _isDetectionStarted = false;
        _isReleased = true;
        Record();
        var movement = RecentMovement();
        if (movement.Length() > _minDistance * DotsPerCm)
            OnFlicked?.Invoke(Vector2.Normalize(movement));
    }

    void Record()
    {
        if (Pointer.Position == _prevScreenPos)
            return;
        _deltaList.Add(new(Pointer.Position - _prevScreenPos, Clock.Now));
        _prevScreenPos = Pointer.Position;
    }

    Vector2 RecentMovement()
    {
        var sum = Vector2.Zero;
        foreach (var (element, time) in _deltaList)
            if (time > Clock.Now - _flickTime)
                sum += element;
        return sum;
    }
}
