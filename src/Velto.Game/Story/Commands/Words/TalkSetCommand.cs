namespace Velto.ADV3d;

/// <summary>Somebody speaks. Switch 1 shows the face, switch 3 the words at once.</summary>
public class TalkSetCommand : ADV3dLineCommandBase
{
    const int LipsWithoutVoice = 3;

    protected override void _Execute()
    {
        IsPlayingCommand = true;
        Line.AddText(showsFace: Data.flg1, isInstant: Data.flg3);
        if (Line.HasVoice)
            Line.AddVoice();
        if (Data.isSyncLip)
            Charas.SyncLip(Data.charaId, Line.HasVoice ? SpokenLine.UNTIL_STOPPED : LipsWithoutVoice, Data.SyncLipType, Data.Mouth);
    }
}
