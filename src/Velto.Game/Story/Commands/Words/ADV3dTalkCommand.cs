namespace Velto;

/// <summary>Somebody speaks. Switch 3 shows the words at once, switch 4 leaves out the face.</summary>
public class ADV3dTalkCommand : ADV3dLineCommandBase
{
    protected override void _Execute()
    {
        IsPlayingCommand = true;
        Line.MoveLips(Data.isSyncLip);
        if (Line.HasVoice)
            Line.AddVoice();
        Line.AddText(showsFace: !Data.flg4, isInstant: Data.flg3);
    }
}
