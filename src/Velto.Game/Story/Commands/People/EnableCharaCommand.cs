namespace Velto.ADV3d;

/// <summary>Shows somebody with switch 1, else hides him.</summary>
public class EnableCharaCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        if (Data.flg1)
            Charas.ShowChara(Data.charaId);
        else
            Charas.HideChara(Data.charaId);
    }
}
