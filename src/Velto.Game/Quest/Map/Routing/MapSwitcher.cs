namespace Velto;

/// <summary>Shows the world while the camera is above it, and the region once it has dived through.</summary>
public class MapSwitcher : MapMonitorCamera
{
    public override void Watch(Camera camera, MapTemplate root, MapTemplate world, MapTemplate region)
    {
        base.Watch(camera, root, world, region);
        root.SetVisible(false);
        VisibleAll(false);
    }

    public void VisibleAll(bool visible)
    {
        _world.SetVisible(visible);
        _region.SetVisible(visible);
    }

    protected override void OnMonitorUpdate()
    {
        var isAbove = _world.Height < CameraHeight;
        _world.SetVisible(isAbove);
        _region.SetVisible(!isAbove);
    }
}
