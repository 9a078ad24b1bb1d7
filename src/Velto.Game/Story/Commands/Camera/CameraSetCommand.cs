namespace Velto.ADV3d;

/// <summary>Moves the camera and the point that it looks at, each by a curve of its own.</summary>
public class CameraSetCommand : ADV3dTweenCommandBase
{
    protected override void __Execute()
    {
        AddTween(Cameras.MoveCamera(Data.Position1, Data.duration1, null, ADV3dUtil.ToEase(Data.pattern1), isRelative: false));
        AddTween(Cameras.MoveCameraTarget(Data.duration1, Data.Position2, null, ADV3dUtil.ToEase(Data.pattern2)));
    }
}
