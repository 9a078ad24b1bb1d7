namespace Velto;

/// <summary>Turns a quick drag on the strategy selector into the action whose direction is nearest.</summary>
public class InGameStrategyFlickDetector : Component, IDrag
{
    const float LongestFlick = 0.2f;

    Vector2 _beginPosition;
    double _startTime;
    Dictionary<Vector2, Action>? _actionDic;

    /// <param name="actionDic">By directions of length 1.</param>
    public void RegisterAction(Dictionary<Vector2, Action>? actionDic) => _actionDic = actionDic;

    public void OnDrag(PointerEvent e) { }

    // From where it was pressed: all movement of a frame comes as one event, so a fast mouse may be at its end already.
    public void OnDragBegin(PointerEvent e)
    {
        _startTime = Clock.RealNow;
        _beginPosition = e.Start;
    }

    public void OnDragEnd(PointerEvent e)
    {
        var movement = e.Position - _beginPosition;
        var elapsed = Clock.RealNow - _startTime;
        _beginPosition = default;
        _startTime = 0;
        if (elapsed < LongestFlick)
            NearestAction(movement)?.Invoke();
    }

    Action? NearestAction(Vector2 movement)
    {
        Action? nearest = null;
        var best = float.MinValue;
        foreach (var (direction, action) in _actionDic ?? [])
        {
            var agreement = Vector2.Dot(movement, direction);
            if (agreement < best)
                continue;
            best = agreement;
            nearest = action;
        }
        return nearest;
    }
}
