namespace Velto;

/// <summary>What any behaviour can do: switch its object, build from a template, do something later.</summary>
public static class BehaviourExtensions
{
    public static void SetActive(this Component? behaviour, bool flag) => behaviour.Live?.Object.Active = flag;

    public static SceneObject? InstantiateAsset(this Component behaviour, Template? template) =>
        behaviour.InstantiateAsset(template, Vector3.Zero, Quaternion.Identity);

    /// <summary>In the current scene, not below the behaviour.</summary>
    public static SceneObject? InstantiateAsset(this Component behaviour, Template? template, Vector3 position, Quaternion rotation)
    {
        if (template.Live?.Create() is not { } made)
            return null;
        made.Position = position;
        made.Rotation = rotation;
        return made;
    }

    /// <summary>Binds every material below to the built-in shader of its name again.</summary>
    public static void ShaderFind(this SceneObject sceneObject)
    {
        foreach (var model in sceneObject.AllBelow<Model>(inactive: true))
        foreach (var material in model.Materials)
        {
            var name = material.Shader;
            material.Shader = name;
        }
    }

    /// <summary>The caller runs or awaits it.</summary>
    public static async Routine DelayedCall(this Component behaviour, float delay, Action? action)
    {
        await Wait.Seconds(delay);
        action?.Invoke();
    }

    /// <summary>Starts by itself, and ends with the behaviour.</summary>
    public static Routine FrameDelayedCall(this Component behaviour, Action? action, int frame = 1) =>
        behaviour.Run(AfterFrames(action, frame));

    static async Routine AfterFrames(Action? action, int frames)
    {
        for (; frames > 0; frames--)
            await Wait.Frame;
        action?.Invoke();
    }
}
