namespace Velto;

/// <summary>Clears a place in an animation before the next model is put there.</summary>
public static class AnimationUtils
{
    public static void Empty(SceneObject sceneObject) => sceneObject.DestroyChildren();
}
