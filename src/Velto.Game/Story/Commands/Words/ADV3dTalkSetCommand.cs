namespace Velto;

/// <summary>A line on a stage, with its camera. Switches: 1 no face, 2 the camera stands around the speaker, 3 words at once, 4 back to idle.</summary>
public class ADV3dTalkSetCommand : ADV3dTalkSetCommandBase
{
    protected override bool ReturnsToIdle => Data.flg4;

    protected override void __Execute()
    {
        var speaker = Charas.GetCharaPosition(Data.charaId);
        var initCamPos = Vector3.Zero;
        if (!Data.isRelative)
        {
            initCamPos = ADV3dPlaceUtil.GetAroundCameraPosition(
                Data.pattern1,
                Data.floatValue1,
                Data.floatValue2,
                Data.flg2 ? speaker : default
            );
            Cameras.MoveCameraAbsolutePosition(initCamPos);
            AddTween(Cameras.LookAtChara(Data.charaId, 0, Ease.Linear, Data.floatValue3));
        }
        Speak(showsFace: !Data.flg1, isInstant: Data.flg3);

        var lookAtGoal = Data.isRelative
            ? ADV3dPlaceUtil.CameraTargetPositionRelative(Data.Position2, Cameras.GetLookAtTargetPosition())
            : ADV3dPlaceUtil.CameraTargetPositionAbslute(Data.floatValue3, Data.Position2, speaker);
        _AddTask(done => AddTween(Cameras.MoveCameraTarget(Data.duration1, lookAtGoal, done, Data.Ease)));
        _AddTask(done => AddTween(Cameras.MoveCamera(initCamPos + Data.Position1, Data.duration1, done, Data.Ease, Data.isRelative)));
    }
}
