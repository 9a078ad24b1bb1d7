namespace Velto;

/// <summary>Cuts to a place around somebody, and drifts from there while the camera turns to him.</summary>
public class ADV3dCharaArroundCameraCommand : ADV3dTweenCommandBase
{
    protected override void __Execute()
    {
        var centre = Charas.GetCharaPosition(Data.charaId);
        Cameras.MoveCameraAbsolutePosition(
            ADV3dPlaceUtil.GetAroundCameraPosition(Data.pattern1, Data.floatValue1, Data.floatValue2, centre)
        );
        AddTween(Cameras.LookAtChara(Data.charaId, Data.duration1, Data.Ease, Data.floatValue3));
        AddTween(Cameras.MoveCamera(Data.Position1, Data.duration1, null, Data.Ease, isRelative: true));
    }
}
