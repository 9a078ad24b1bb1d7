namespace Velto;

/// <summary>Sets up stage, music and camera behind a black screen.</summary>
public class ADV3dInit3dCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        UI.Fade(Color.Black, 0, 0, null);
        var stage = ADV3dBgManager.Instance;
        stage.ChangeBg();
        stage.MoveBgCenter(Data.Position2);
        stage.RotateBgCenter(Data.Angle2);
        if (Data.audioId != "")
            Audio.PlayBGM(Data.audioId);
        Cameras.MoveCameraAbsolutePosition(
            ADV3dPlaceUtil.GetAroundCameraPosition(Data.pattern1, Data.floatValue1, Data.floatValue2, default)
        );
        Cameras.LookAtPosition(new(0, Data.floatValue3, 0), 0, Ease.Linear);
    }
}
