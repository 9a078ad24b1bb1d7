namespace Velto;

/// <summary>Base of views in which two fingers zoom something, one finger moves it, and a double tap has a meaning.</summary>
public abstract class ZoomViewer : GestureExtensions
{
    const double DoubleTap = 0.3;

    [Scene]
    protected SceneObject _target;
    public float minScale = 0.5f,
        maxScale = 4;
    bool _isEnable = true;
    TwoPointerEventData? _pinch;
    float _startScale = 1,
        _scale = 1;
    double _lastTap = double.NegativeInfinity;
    Tween? _scaling;

    public Action? OnDoubleTapAction { get; set; }

    public void SetEnable(bool enable) => _isEnable = enable;

    public float Scale
    {
        get => _scale;
        set
        {
            _scale = Math.Clamp(value, minScale, maxScale);
            _scaling?.Stop(); // and nothing else: whoever shows the target may be fading it in
            _scaling = _target.ScaleTo(_scale, 0.1f);
            OnZoomed();
        }
    }

    /// <summary>One finger has moved by that many pixels.</summary>
    protected abstract void Drag(Vector2 by);

    protected virtual void OnZoomed() { }

    protected override void OnFrame()
    {
        if (Pointer.Down.Count == 0)
            _pinch = null;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        // Two fingers that are lifted together have tapped once.
        if (Pointer.Down.Count > 0 || Vector2.Distance(e.Start, e.Position) > 20)
            return;
        if (_isEnable && Clock.RealNow - _lastTap < DoubleTap)
            OnDoubleTapAction?.Invoke();
        _lastTap = Clock.RealNow;
    }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        if (_isEnable && _pinch is null)
            Drag(e.Delta);
    }

    protected override void OnPinch(TwoPointerEventData data)
    {
        if (!_isEnable)
            return;
        // One finger may stay down while the other begins anew, and each notch of the wheel is a pinch of its own.
        if (data != _pinch)
        {
            _startScale = _scale;
            _pinch = data;
        }
        Scale = _startScale + (data.PinchScale - 1);
    }

    protected override void OnSwipe(SwipePointerEventData data) { }

    protected override void OnTwoFingerDrag(TwoPointerEventData data) { }

    protected override void OnTwist(TwoPointerEventData data) { }
}
