namespace Velto;

/// <summary>Keeps a camera turned to one point.</summary>
public class GachaCamera : Component
{
    [Scene]
    SceneObject _rail;

    [Scene]
    Camera _camera;

    [Scene]
    SceneObject _lookAtObj;

    public Camera Camera => _camera;

    /// <summary>Carries the camera, which may tremble on it.</summary>
    public SceneObject Rail => _rail;

    /// <summary>What the camera looks at.</summary>
    public SceneObject Aim => _lookAtObj;

    protected override void OnLateFrame()
    {
        if (_camera != null)
            _camera.Object.LookAt(_lookAtObj.WorldPosition);
    }
}
