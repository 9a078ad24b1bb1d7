namespace Velto;

/// <summary>Puts somebody on the stage, with a face and an animation.</summary>
public class ADV3dPlaceCharaCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        Charas.Place(Data.charaId, Data.Position1, Data.Angle1, isShowWeapon: Data.isShow && Data.stringValue1 != "", Data.CharaSize);
        Charas.ChangeFaceAndBlinkEye(Data.charaId, Data.Face, Data.isBlinkEye);
        Charas.PlayAnimation(Data.charaId, Data.charaAnimationId, ADV3dDefine.MOTION_TRANSITION);
    }
}
