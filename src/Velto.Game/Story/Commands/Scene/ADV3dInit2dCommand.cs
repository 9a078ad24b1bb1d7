namespace Velto;

/// <summary>Sets up picture, music and camera of a flat story behind a black screen.</summary>
public class ADV3dInit2dCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        UI.Fade(Color.Black, 0, 0, null);
        ADV3d2dBgManager.Instance.ChangeBg();
        ADV3dBgManager.Instance.MoveBgCenter(Data.Position2);
        if (Data.audioId != "")
            Audio.PlayBGM(Data.audioId);
        Cameras.MoveCamera2d(Data.floatValue1, 0, null, Ease.Linear);
    }
}
