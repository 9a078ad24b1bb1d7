namespace Velto;

/// <summary>A line before a picture, with a turn of its speaker. Switches: 1 words at once, 2 back to idle, 3 no face.</summary>
public class ADV3dTalkSet2dCommand : ADV3dTalkSetCommandBase
{
    protected override bool ReturnsToIdle => Data.flg2;

    protected override void __Execute()
    {
        Speak(showsFace: !Data.flg3, isInstant: Data.flg1);
        var angles = Charas.ResolveAngle(Data.charaId, Data.Angle1, Data.isRelative);
        _AddTask(done => AddTween(Charas.Rotate(Data.charaId, angles, Data.duration1, done)));
    }
}
