namespace Velto.Tools;

/// <summary>Turns its target with one finger, and brings it nearer with two.</summary>
public class InGameCheckGesture : GestureExtensions
{
    const float PINCH_WAY = 2,
        LOWEST_TILT = -90,
        HIGHEST_TILT = 70;

    TwoPointerEventData? _pinch;
    float _beforeScale;
    Vector2 _translateVec;

    public SceneObject? Target { get; set; }
    public bool EnableHorizontalRotate { get; set; }
    public bool EnableVerticalRotate { get; set; }

    /// <summary>A drag upwards tilts the target down.</summary>
    public bool VerticalAxis { get; set; }

    /// <summary>Spreading fingers bring the target towards -z.</summary>
    public bool ZoomAxis { get; set; }

    /// <summary>Setting it also moves the target by as much.</summary>
    public Vector2 TranslateVec
    {
        get => _translateVec;
        set
        {
            _translateVec = value;
            if (Target.Live is { } target)
                target.WorldPosition += new Vector3(value, 0);
        }
    }

    public static int GetTouchCount() => Pointer.Down.Count;

    public void Reset()
    {
        Target = null;
        EnableHorizontalRotate = true;
        EnableVerticalRotate = false;
        VerticalAxis = true;
        ZoomAxis = true;
        TranslateVec = default;
    }

    protected override void OnFrame()
    {
        if (GetTouchCount() > 0)
            return;
        _pinch = null;
        TranslateVec = default;
    }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        if (_pinch is not null || Target.Live is not { } target)
            return;
        var across = EnableHorizontalRotate ? e.Delta.X : 0;
        var up = EnableVerticalRotate ? e.Delta.Y : 0;
        var angles = Turn.DegreesOf(target.Rotation);
        var tilt = Math.Clamp(VerticalAxis ? angles.X - up : angles.X + up, LOWEST_TILT, HIGHEST_TILT);
        target.Rotation = Turn.Degrees(tilt, angles.Y - across, 0);
    }

    protected override void OnPinch(TwoPointerEventData data)
    {
        if (data != _pinch)
            _beforeScale = 0;
        _pinch = data;
        var scale = data.PinchScale - 1;
        if (Target.Live is { } target)
        {
            var way = (scale - _beforeScale) * PINCH_WAY;
            target.WorldPosition += new Vector3(0, 0, ZoomAxis ? -way : way);
        }
        _beforeScale = scale;
    }

    protected override void OnSwipe(SwipePointerEventData data) { }

    protected override void OnTwoFingerDrag(TwoPointerEventData data) { }

    protected override void OnTwist(TwoPointerEventData data) { }
}
