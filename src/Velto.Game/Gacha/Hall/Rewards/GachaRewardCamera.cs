namespace Velto;

/// <summary>Draws the rewards over the hall, from where its camera stands.</summary>
public class GachaRewardCamera : Component
{
    Camera? _mainCamera;

    /// <param name="layer">The main camera no longer draws it.</param>
    public void Join(Camera mainCamera, string layer)
    {
        _mainCamera = mainCamera;
        mainCamera.Layers.Remove(layer);
        var own = Object.GetOrAdd<Camera>();
        own.FieldOfView = mainCamera.FieldOfView;
        own.Depth = mainCamera.Depth + 0.5f;
        own.Root = mainCamera.Root;
        own.Layers.Add(layer);
    }

    // After the camera has turned to what it looks at.
    protected override void OnLateFrame()
    {
        if (_mainCamera.Live is not { } main)
            return;
        Object.WorldPosition = main.Object.WorldPosition;
        Object.Rotation = main.Object.Rotation;
    }
}
