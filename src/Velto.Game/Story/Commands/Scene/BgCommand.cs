namespace Velto.ADV3d;

/// <summary>Shows, places and turns the stage that was loaded for its step.</summary>
public class BgCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        var stage = ADV3dBgManager.Instance;
        stage.ChangeBg();
        stage.MoveBgCenter(Data.Position1);
        stage.RotateBgCenter(Data.Angle1);
    }
}
