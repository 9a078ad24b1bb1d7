namespace Velto;

/// <summary>Base of what follows the camera's height among the levels while the map moves.</summary>
public class MapMonitorCamera : Component
{
    protected Camera _camera3d = null!;
    protected MapTemplate _root = null!,
        _world = null!,
        _region = null!;
    bool _monitorEnable;
    Routine? _routine;

    protected float CameraHeight => _camera3d.Object.Position.Y;

    public virtual void Watch(Camera camera, MapTemplate root, MapTemplate world, MapTemplate region)
    {
        _camera3d = camera;
        _root = root;
        _world = world;
        _region = region;
    }

    public virtual void SetMonitorEnable(bool enable)
    {
        _monitorEnable = enable;
        _routine?.Stop();
        _routine = enable ? Run(Monitor()) : null;
    }

    async Routine Monitor()
    {
        while (_monitorEnable)
        {
            OnMonitorUpdate();
            await Wait.Frame;
        }
    }

    protected virtual void OnMonitorUpdate() { }
}
