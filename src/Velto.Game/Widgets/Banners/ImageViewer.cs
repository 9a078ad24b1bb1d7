namespace Velto;

/// <summary>A large picture that can be moved and zoomed inside its frame.</summary>
public class ImageViewer : GestureExtensions
{
    const double DoubleTap = 0.3;
    [Scene] SceneObject _target;
    public bool HorizontalMove = true, VerticalMove = true;
    public float minScale = 0.5f, maxScale = 4, limitX = 512, limitY = 768;
    bool _isEnable = true, _isPinching;
    float _startScale = 1, _scale = 1;
    double _lastTap = double.NegativeInfinity;

    public Action? OnDoubleTapAction { get; set; }
    public void SetEnable(bool enable) => _isEnable = enable;

    public float Scale
    {
        get => _scale;
        set
        {
            _scale = Math.Clamp(value, minScale, maxScale);
            Tween.Stop(_target);
            _target.ScaleTo(_scale, 0.1f);
            Fit(true);
        }
    }

    protected override void OnFrame()
    {
        if (Pointer.Down.Count == 0) _isPinching = false;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        if (Vector2.Distance(e.Start, e.Position) > 20) return;
        if (_isEnable && Clock.RealNow - _lastTap < DoubleTap) OnDoubleTapAction.SafeInvoke();
        _lastTap = Clock.RealNow;
    }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        if (!_isEnable || _isPinching) return;
        _target.Offset += new Vector2(HorizontalMove ? e.Delta.X : 0, VerticalMove ? e.Delta.Y : 0);
        Fit(false);
    }

    protected override void OnPinch(TwoPointerEventData data)
    {
        if (!_isEnable) return;
        if (!_isPinching) (_startScale, _isPinching) = (_scale, true);
        Scale = _startScale + (data.PinchScale - 1);
    }

    protected override void OnSwipe(SwipePointerEventData data) { }
    protected override void OnTwoFingerDrag(TwoPointerEventData data) { }
    protected override void OnTwist(TwoPointerEventData data) { }

    public void Fit(bool animation)
    {
        var limit = new Vector2(limitX, limitY) * _scale;
        var place = Vector2.Clamp(_target.Offset, -limit, limit);
        if (animation) _target.MoveTo(place, 0.1f); else _target.Offset = place;
    }
}
