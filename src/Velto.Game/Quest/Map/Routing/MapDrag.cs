namespace Velto;

/// <summary>Lets the player push a level about under the camera.</summary>
public class MapDrag : GestureExtensions
{
    const float DRIFT_LEFT = 0.85f;

    /// <summary>Units of the map for one pixel.</summary>
    public float _baseDragForce = 1;

    /// <summary>Leaves the camera alone, for trying out poses.</summary>
    public bool _test;

    Camera _camera3D = null!;
    MapCameraMoveRange _cameraMoveRange = null!;
    float _dragForce,
        _forceX,
        _forceY,
        _x,
        _y;
    bool _isDrag,
        _isEnable;

    public void Setup(Camera camera, MapCameraMoveRange range)
    {
        _camera3D = camera;
        _cameraMoveRange = range;
        _dragForce = _baseDragForce;
    }

    public void SetEnable(bool enable)
    {
        if (enable)
        {
            _x = _camera3D.Object.Position.X;
            _y = _camera3D.Object.Position.Z;
        }
        _isEnable = enable;
    }

    public override void OnPointerDown(PointerEvent e)
    {
        if (!_isEnable)
            return;
        _forceX = _forceY = 0;
        _isDrag = true;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (!_isEnable)
            return;
        _isDrag = false;
        base.OnPointerUp(e);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!_isEnable)
            return;
        _x -= e.Delta.X * _dragForce;
        _y -= e.Delta.Y * _dragForce;
        _isDrag = true;
    }

    protected override void OnSwipe(SwipePointerEventData data)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(data.SwipeRadian));
        _x -= data.SwipeDistance * cos;
        _y -= data.SwipeDistance * sin;
    }

    protected override void OnPinch(TwoPointerEventData data) { }

    protected override void OnTwoFingerDrag(TwoPointerEventData data) { }

    protected override void OnTwist(TwoPointerEventData data) { }

    public void UpdateScroll()
    {
        if (_test || !_isEnable)
            return;
        if (!_isDrag)
        {
            _x += _forceX;
            _y += _forceY;
            _forceX *= DRIFT_LEFT;
            _forceY *= DRIFT_LEFT;
        }
        var at = _cameraMoveRange.Clamp(_x, _y);
        _x = at.X;
        _y = at.Y;
        _camera3D.Object.Position = new(_x, _camera3D.Object.Position.Y, _y);
    }
}
