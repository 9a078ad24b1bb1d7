using static Velto.VeltoCameraSetting;

namespace Velto;

/// <summary>The flat cameras that last for the whole run, one for each layer, and the place between them for a world with depth.</summary>
/// <remarks>What names no layer is content. A layer that shows nothing costs nothing.</remarks>
public class ShellCameras : Component
{
    /// <summary>Over the backdrop and the layer "ContentBack", under the content.</summary>
    public const float WORLD_DEPTH = 1;

    /// <summary>Those of the running engine; whoever needs them first makes them.</summary>
    public static ShellCameras Ensure() => Engine.Current.Root.GetOrAdd<ShellCameras>();

    /// <summary>Shows all that lies below <paramref name="world"/> in depth, behind the flat content, for as long as the eye is active.</summary>
    /// <param name="world">Goes to the layer of stages. The layers of the party's members are shown too.</param>
    /// <param name="eye">Gets the camera, which looks along its +z.</param>
    public static Camera Film(SceneObject world, SceneObject eye, float fieldOfView)
    {
        Ensure();
        world.Layer = EffectDefine.STAGE_AND_ENEMY_LAYER_NAME;
        var camera = eye.GetOrAdd<Camera>();
        camera.FieldOfView = fieldOfView;
        camera.Depth = WORLD_DEPTH;
        camera.Root = world;
        camera.Layers.Add(world.Layer);
        for (var member = 0; member < VeltoConfig.QUEST_PLAYER_COUNT; member++)
            camera.Layers.Add(string.Format(EffectDefine.CHARACTER_LAYER_NAME, member));
        return camera;
    }

    SceneObject _rack = null!;

    /// <summary>Of the screens and the HUD of battles.</summary>
    public Camera Content { get; private set; } = null!;

    protected override void OnWake()
    {
        _rack = new(nameof(ShellCameras), Object);
        // The system popups share their layer with the others, which would be drawn twice.
        foreach (var group in Enum.GetValues<CameraGroup>().Except([CameraGroup.FREE, CameraGroup.SYSTEM_POPUP]))
        {
            var setting = new SceneObject(group.ToString(), _rack).Add<VeltoCameraSetting>();
            setting.cameraGroup = group;
            if (group != CameraGroup.CONTENT)
                continue;
            setting.SetCullingMask("");
            Content = setting.Object.GetOrAdd<Camera>();
            Content.BeginsForeground = true;
        }
    }

    /// <summary>Draws what the player sees of those trees, worlds included, without the blur and all that lies over it.</summary>
    public void DrawInto(Texture picture, SceneObject[] roots)
    {
        foreach (var camera in Engine.Current.DrawOrder.Cameras.ToArray())
        {
            if (camera.Target is not null || camera.Depth >= (int)CameraGroup.BLUR_POPUP)
                continue;
            if (camera.Object.Parent == _rack)
                camera.DrawInto(picture, [_rack, .. roots]); // no root at all would mean everything
            else if (roots.Any(root => Sight.IsBelow(camera.Object, root)))
                camera.DrawInto(picture);
        }
    }
}
