namespace Velto.ADV3d;

/// <summary>Somebody draws a weapon with switch 1, else puts it away. Switch 2 glows, switch 3 is heard.</summary>
public class ShowWeaponCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        var isPlaySE = Data.flg3 && !IsSkipCommand;
        if (Data.flg1)
            Charas.ShowWeapon(Data.charaId, Data.flg2, isPlaySE);
        else
            Charas.HideWeapon(Data.charaId, Data.flg2, isPlaySE);
    }
}
