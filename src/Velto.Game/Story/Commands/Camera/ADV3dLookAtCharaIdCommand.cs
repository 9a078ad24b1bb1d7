namespace Velto;

/// <summary>Turns the camera to somebody's feet.</summary>
public class ADV3dLookAtCharaIdCommand : ADV3dTweenCommandBase
{
    protected override void __Execute() => AddTween(Cameras.LookAtChara(Data.charaId, Data.duration1, Data.Ease, 0));
}
