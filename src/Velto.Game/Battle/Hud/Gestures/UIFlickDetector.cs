namespace Velto;

/// <summary>Reports flicks that begin inside its own rectangle.</summary>
public class UIFlickDetector : FlickDetector
{
    Camera? _uiCamera;

    SceneObject _rectTr => Object;

    /// <summary>Nothing is reported before this.</summary>
    public void Initialize(Camera? uiCamera) => _uiCamera = uiCamera;

    public void ResetFlickHandler(Action<Vector2>? onFlicked, Action? onFlickEnd) => SetHandlers(onFlicked, onFlickEnd);

    public bool IsScreenPointInRectTransform(Vector2 screenPos)
    {
        if (_uiCamera.Live is not { } camera)
            return false;
        var local = _rectTr.ToLocal(camera.ToWorld(screenPos, distance: 0));
        var corner = new Vector2(local.X, local.Y) + _rectTr.Pivot * _rectTr.Size;
        return corner == Vector2.Clamp(corner, Vector2.Zero, _rectTr.Size);
    }

    protected override bool MayBeginAt(Vector2 screenPos) => IsScreenPointInRectTransform(screenPos);
}
