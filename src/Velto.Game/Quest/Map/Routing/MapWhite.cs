namespace Velto;

/// <summary>The inside of a cloud, which hides the change from one level to the next.</summary>
public class MapWhite : MapMonitorCamera
{
    public float THRESHOLD = 200;

    [Scene]
    Image _image;

    public override void SetMonitorEnable(bool enable)
    {
        Object.Active = enable;
        base.SetMonitorEnable(enable);
    }

    protected override void OnMonitorUpdate()
    {
        var nearest = Math.Min(Math.Abs(_root.Height - CameraHeight), Math.Abs(_world.Height - CameraHeight));
        _image.Alpha = Math.Clamp((THRESHOLD - nearest) * 0.01f, 0, 1);
    }
}
