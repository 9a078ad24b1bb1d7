namespace Velto;

/// <summary>Lets a mouth open and close so many times, or stops it.</summary>
public class ADV3dSyncLipCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        if (Data.isSyncLip)
            Charas.SyncLip(Data.charaId, Data.pattern1, Data.SyncLipType, Data.Mouth);
        else
            Charas.StopSyncLip(Data.charaId, Data.Mouth);
    }
}
