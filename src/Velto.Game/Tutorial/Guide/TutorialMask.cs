namespace Velto;

/// <summary>Darkens the screen and takes its taps, but for a hole over what the player should tap.</summary>
public class TutorialMask : Component
{
    [Scene]
    Image _up,
        _botton,
        _left,
        _right,
        _spot;

    public Vector2 spotSize => _spot.Object.Size;

    public void SetSpot(SceneObject? target)
    {
        if (target.Live is null)
        {
            ResetSpot();
            return;
        }
        Object.WorldPosition = new(Sight.MiddleOf(target!), 0);
        Open(target!.Size);
    }

    public void SetSpot(Vector2 anchoredPos, Vector2 sizeDelta, float maskAlpha)
    {
        Object.Offset = anchoredPos;
        _up.Alpha = _botton.Alpha = _left.Alpha = _right.Alpha = maskAlpha;
        Open(sizeDelta);
    }

    public void ResetSpot() => Open(default);

    void Open(Vector2 size)
    {
        _spot.Object.Size = size;
        _spot.Object.Active = size != default;
        _left.Object.Size = _right.Object.Size = _left.Object.Size with { Y = size.Y };
        _left.Object.Offset = new(-size.X / 2, 0);
        _right.Object.Offset = new(size.X / 2, 0);
        _up.Object.Offset = new(0, size.Y / 2);
        _botton.Object.Offset = new(0, -size.Y / 2);
    }
}
