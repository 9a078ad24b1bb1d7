namespace Velto;

/// <summary>Turns what the player does over the tree into moves of its camera: dragging, swiping, pinching and the mouse wheel.</summary>
/// <remarks>The buttons over the nodes lie below it, so that a drag may begin on one of them.</remarks>
public class SkillTreeGestureView : GestureExtensions
{
    const float PINCH_SPEED = 3,
        WHEEL_SECONDS = 0.25f,
        SWIPE_SECONDS = 0.25f,
        SWIPE_PIXELS = 4000,
        SMALLEST_DRAG = 3,
        SLOWEST = 0.01f,
        FASTEST = 0.04f;

    static readonly float GAP_MAX = 2;

    Vector2 _dragDiff,
        _dragPosition;
    float _startPinchScale,
        _pinchScale,
        _beforePinchRate;
    SkillTreeCameraController _cameraController = null!;
    bool _isTouching;
    TwoPointerEventData? _pinch;
    Vector3 _zoomInPoint,
        _zoomOutStartPoint;
    Glide _wheel = null!;

    protected override void OnWake() => _wheel = new(this, () => _beforePinchRate, SetPinchRate);

    public void SetCameraController(SkillTreeCameraController camera) => _cameraController = camera;

    /// <summary>The tree opens with the camera close to it.</summary>
    public void InitValue()
    {
        _wheel.Stop();
        _pinchScale = _startPinchScale = GAP_MAX * 0.5f;
        _beforePinchRate = 1;
        ForgetDrag();
    }

    protected override void OnFrame()
    {
        if (GetTouchCount() == 0)
        {
            _isTouching = false;
            _pinch = null;
        }
        if (!_isTouching)
            ForgetDrag();
    }

    void ForgetDrag()
    {
        _dragPosition = default;
        _dragDiff = default;
    }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        if (GetTouchCount() != 1 || _pinch is not null)
            return;
        if (!_isTouching)
            _dragPosition = e.Position;
        _isTouching = true;
        _dragDiff = (e.Position - _dragPosition) * 0.5f;
        // Smaller steps add up until they count, so that a slow hand moves the tree as well.
        if (_dragDiff.LengthSquared() <= SMALLEST_DRAG)
            return;
        var speed = Math.Clamp(_dragDiff.LengthSquared() / 5000, SLOWEST, FASTEST);
        _cameraController.Drag(_cameraController.ToGround(_dragPosition) - _cameraController.ToGround(e.Position), speed);
        _dragPosition = e.Position;
    }

    protected override void OnSwipe(SwipePointerEventData data)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(data.SwipeRadian));
        _cameraController.Swipe(new Vector3(cos, 0, sin) * -(data.SwipeDistance / SWIPE_PIXELS), SWIPE_SECONDS);
    }

    protected override void OnPinch(TwoPointerEventData data)
    {
        // A wheel has no fingers, and each of its notches is a pinch of its own.
        var isWheel = GetTouchCount() == 0;
        if (!isWheel && GetTouchCount() != 2)
            return;
        if (data != _pinch)
            BeginPinch(data.InitialTwoPointerMidpoint);
        _pinch = isWheel ? null : data;
        _pinchScale = (data.PinchScale - 1) * PINCH_SPEED;
        if (isWheel)
            _wheel.To(GetPinchRate(), WHEEL_SECONDS);
        else
            SetPinchRate(GetPinchRate());
    }

    void BeginPinch(Vector2 middle)
    {
        _startPinchScale = Math.Clamp(_pinchScale + _startPinchScale, 0, GAP_MAX);
        _zoomInPoint = ScreenToWorldPoint(middle);
        _zoomOutStartPoint = _cameraController.Object.Position;
    }

    protected override void OnTwoFingerDrag(TwoPointerEventData data) { }

    protected override void OnTwist(TwoPointerEventData data) { }

    public int GetTouchCount() => Pointer.Down.Count;

    public Vector3 GetTouchPosition() => Pointer.Down is [var first, ..] ? new(first.Position, 0) : default;

    public Vector3 ScreenToWorldPoint(Vector2 point) => _cameraController.WorldCamera.ToWorld(point, _cameraController.WorldCamera.Near);

    public float GetPinchRate() => Math.Clamp(_startPinchScale + _pinchScale, 0, GAP_MAX) / GAP_MAX;

    public void SetPinchRate(float rate)
    {
        if (rate > _beforePinchRate)
        {
            _cameraController.ZoomIn(rate, _zoomInPoint);
            _zoomOutStartPoint = _cameraController.Object.Position;
        }
        else if (rate < _beforePinchRate)
            _cameraController.ZoomOut(rate, _zoomOutStartPoint);
        _beforePinchRate = rate;
    }
}
