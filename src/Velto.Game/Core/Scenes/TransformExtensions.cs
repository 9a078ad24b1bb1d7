namespace Velto;

/// <summary>Places objects, and finds parts of models by the names that the content gives them.</summary>
public static class TransformExtensions
{
    public static void SetPositionX(this SceneObject transform, float value) => transform.Position = transform.Position with { X = value };

    public static void SetPositionY(this SceneObject transform, float value) => transform.Position = transform.Position with { Y = value };

    public static void SetPositionZ(this SceneObject transform, float value) => transform.Position = transform.Position with { Z = value };

    public static void DestroyChildren(SceneObject? transform) => transform.Live?.DestroyChildren();

    public static bool SafeSetParent(SceneObject? child, SceneObject? parent, bool worldPositionStays = false) =>
        child.SafeSetParent(parent, worldPositionStays);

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
    public static void Initialize(this SceneObject transform)
    {
        transform.Position = default;
        transform.Rotation = Quaternion.Identity;
        transform.Scale = Vector3.One;
    }
}
