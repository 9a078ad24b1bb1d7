namespace Velto;

/// <summary>Turns the camera to a place.</summary>
public class ADV3dLookAtPositionCommand : ADV3dTweenCommandBase
{
    protected override void __Execute() => AddTween(Cameras.LookAtPosition(Data.Position1, Data.duration1, Data.Ease));
}
