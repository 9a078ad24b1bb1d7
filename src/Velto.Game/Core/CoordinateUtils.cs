namespace Velto;

/// <summary>Finds places of the 3D world on the canvas.</summary>
public static class CoordinateUtils
{
    /// <summary>The middle of something flat, from 0 to 1 across the screen.</summary>
    public static Vector2 ViewportPointOf(SceneObject at) => Sight.MiddleOf(at) / Screen.Size + new Vector2(0.5f);

    /// <param name="parent">The object in whose own units the answer is given.</param>
    public static bool TryGetWorldToUIPosition(SceneObject? parent, Camera? worldCamera, Vector3 worldPosition, out Vector2 localPosition)
    {
        localPosition = default;
        if (parent.Live is null || worldCamera.Live is null)
            return false;
        var canvas = worldCamera!.ToCanvas(worldPosition);
        var local = parent!.ToLocal(new(canvas.X, canvas.Y, 0));
        localPosition = new(local.X, local.Y);
        return true;
    }
}
