namespace Velto;

/// <summary>Reports each step of a drag, and one flick per drag as soon as a single step is long enough.</summary>
public class VeltoFlick : Component, IDrag
{
    /// <summary>Sideways it names the side whose content comes in, up and down the way of the finger.</summary>
    public enum FlickDirection
    {
        Right,
        Left,
        Up,
        Down,
    }

    public float threshold = 30;
    public event Action<Vector2>? onDrag;
    public event Action<FlickDirection>? onFlick;
    bool _isDragging;

    public void OnDragBegin(PointerEvent e) => _isDragging = true;

    public void OnDragEnd(PointerEvent e) => _isDragging = false;

    public void OnDrag(PointerEvent e)
    {
        if (!_isDragging)
            return;
        onDrag?.Invoke(e.Delta);
        var angle = MathF.Atan2(e.Delta.Y, e.Delta.X) * 180 / MathF.PI;
        var direction = angle switch
        {
            >= -45 and < 45 => FlickDirection.Left,
            >= 45 and < 135 => FlickDirection.Up,
            >= 135 or < -135 => FlickDirection.Right,
            _ => FlickDirection.Down,
        };
        var length = MathF.Abs(direction is FlickDirection.Left or FlickDirection.Right ? e.Delta.X : e.Delta.Y);
        if (length < threshold)
            return;
        _isDragging = false;
        onFlick?.Invoke(direction);
    }
}
