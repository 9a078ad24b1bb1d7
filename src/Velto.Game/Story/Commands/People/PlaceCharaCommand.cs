namespace Velto.ADV3d;

/// <summary>Puts somebody on the stage; without switch 1 still hidden. Who shows a weapon stands ready to fight.</summary>
public class PlaceCharaCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        var isArmed = Data.isShow && Data.stringValue1 != "";
        if (isArmed)
            Charas.PlayAnimation(Data.charaId, nameof(ADV3dDefine.AnimationType.FIGHT_READY), ADV3dDefine.MOTION_TRANSITION);
        Charas.Place(Data.charaId, Data.Position1, Data.Angle1, isArmed, Data.CharaSize);
        if (!Data.flg1)
            Charas.HideChara(Data.charaId);
    }
}
