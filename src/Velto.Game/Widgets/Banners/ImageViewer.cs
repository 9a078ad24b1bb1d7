namespace Velto;

/// <summary>A large picture that can be moved and zoomed inside its frame.</summary>
public class ImageViewer : GestureExtensions
{
    const double DoubleTap = 0.3;
    [Scene] VeltoRawImage _picture;
    public bool HorizontalMove = true, VerticalMove = true;
    public float minScale = 0.5f, maxScale = 4, limitX = 512, limitY = 768;
    bool _isEnable = true, _isPinching;
    float _startScale = 1, _scale = 1;
    double _lastTap = double.NegativeInfinity;

    /// <summary>What moves; the screen loads its picture into it.</summary>
    public VeltoRawImage Picture => _picture;

    SceneObject Target => _picture.Object;

    public Action? OnDoubleTapAction { get; set; }
    public void SetEnable(bool enable) => _isEnable = enable;

    public float Scale
    {
        get => _scale;
        set
        {
            _scale = Math.Clamp(value, minScale, maxScale);
            Tween.Stop(Target);
            Target.ScaleTo(_scale, 0.1f);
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
        Target.Offset += new Vector2(HorizontalMove ? e.Delta.X : 0, VerticalMove ? e.Delta.Y : 0);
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
        var place = Vector2.Clamp(Target.Offset, -limit, limit);
        if (animation) Target.MoveTo(place, 0.1f); else Target.Offset = place;
    }
}
