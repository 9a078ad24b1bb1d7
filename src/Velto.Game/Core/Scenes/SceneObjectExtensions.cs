namespace Velto;

/// <summary>Layers, components and parents of scene objects that may be gone.</summary>
public static class SceneObjectExtensions
{
    public static void SetLayer(this SceneObject sceneObject, string layer, bool isChildren = true)
    {
        // A child without a layer of its own follows its parent, so it must be given one to stay behind.
        if (!isChildren)
            foreach (var child in sceneObject.Children)
                child.Layer = child.Layer;
        if (sceneObject.Layer != layer)
            sceneObject.Layer = layer;
        if (isChildren)
            foreach (var child in sceneObject.Children)
                child.SetLayer(layer);
    }

    /// <summary>Null for an abstract class that isn't there yet.</summary>
    public static Component? GetOrAttach(this SceneObject sceneObject, Type componentType) =>
        Array.Find(sceneObject.All<Component>(), componentType.IsInstanceOfType)
        ?? (componentType.IsAbstract ? null : sceneObject.Add((Component)Activator.CreateInstance(componentType)!));

    public static T GetOrAttach<T>(this SceneObject sceneObject)
        where T : Component, new() => sceneObject.GetOrAdd<T>();

    public static bool HasComponent<T>(this SceneObject? sceneObject)
        where T : class => sceneObject.Live?.Get<T>() is not null;

    /// <summary>False, and nothing moves, when either of the two is missing.</summary>
    public static bool SafeSetParent(this SceneObject? child, SceneObject? parent, bool worldPositionStays = false)
    {
        if (child.Live is not { } moved || parent.Live is not { } target)
            return false;
        if (worldPositionStays)
            moved.MoveUnder(target);
        else
            moved.Parent = target;
        return true;
    }
}
