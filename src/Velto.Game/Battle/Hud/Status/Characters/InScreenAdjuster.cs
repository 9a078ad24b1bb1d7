namespace Velto;

/// <summary>Tells how far its rectangle sticks out of the HUD.</summary>
public class InScreenAdjuster : Component
{
    public bool IsInScreen(SceneObject? parentCanvasRectTr, out Vector2 diff)
    {
        diff = default;
        if (parentCanvasRectTr.Live is not { } canvas)
            return true;
        var half = canvas.Size / 2;
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(0, 0), new(0, 1), new(1, 1), new(1, 0)])
        {
            var local = canvas.ToLocal(Object.ToWorld(new((corner - Object.Pivot) * Object.Size, 0)));
            var point = new Vector2(local.X, local.Y) + diff;
            diff += Vector2.Clamp(point, -half, half) - point;
        }
        return diff == default;
    }
}
