namespace Velto;

/// <summary>Moves the camera to a place, or by a way.</summary>
public class ADV3dMoveCameraCommand : ADV3dTweenCommandBase
{
    protected override void __Execute() => AddTween(Cameras.MoveCamera(Data.Position1, Data.duration1, null, Data.Ease, Data.isRelative));
}
