namespace Velto;

/// <summary>Hides somebody; with switch 1 in a cloud.</summary>
public class ADV3dHideCharaCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        if (Data.flg1)
            Charas.Vanish(Data.charaId, Data.CharaSize);
        else
            Charas.HideChara(Data.charaId);
    }
}
