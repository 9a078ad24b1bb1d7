/*
 * Plays until ShowMamp calls EndPlaying; with MampType NONE it is over at once.
 */
namespace Velto;

/// <summary>Shows a mark over somebody's head; with switch 6 it is heard.</summary>
public class ADV3dMampCommand : ADV3dCommandBase
{
    protected virtual Vector3 Offset => Data.Position3;
    /// <summary>
    /// Hurried before its delay was over, it stays silent despite switch 6.
    /// </summary>
    protected virtual bool IsHeard => Data.flg6 && !IsSkipCommand;

    protected override void _Execute()
    {
        if (Data.MampType == ADV3dDefine.MampType.NONE)
            return;
        IsPlayingCommand = true;
        Charas.ShowMamp(Data.charaId, Data.MampType, Offset, IsHeard, EndPlaying);
    }

    protected override void _Complete()
    {
        // Complete may come again after the mark has ended.
        if (IsPlayingCommand)
            Charas.HideMamp(Data.charaId);
        EndPlaying();
    }
}
