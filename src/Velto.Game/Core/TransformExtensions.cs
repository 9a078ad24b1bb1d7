namespace Velto;

/// <summary>Finds parts of models by the names that the content gives them.</summary>
public static class TransformExtensions
{
    /// <summary>An inactive object is found only directly below, and only when <paramref name="isActive"/> is false.</summary>
    public static SceneObject? SearchRecursively(this SceneObject? transform, string searchName, bool isActive = false)
    {
        if (transform.Live is not { } found)
            return null;
        foreach (var child in found.Children)
            if (child.Name == searchName && (!isActive || child.Active))
                return child;
        foreach (var child in found.Children)
            if ((!isActive || child.Active) && SearchRecursively(child, searchName, true) is { } below)
                return below;
        return null;
    }

    /// <summary>Puts it where its parent is, unturned and unscaled.</summary>
    public static void Initialize(this SceneObject transform) =>
        (transform.Position, transform.Rotation, transform.Scale) = (default, Quaternion.Identity, Vector3.One);
}
