namespace Velto.ADV3d;

/// <summary>Somebody acts, by number or by the name of a clip. Switch 1 goes back to idle with the step.</summary>
public class AnimationCharaCommand : ADV3dCommandBase
{
    internal static void Play(string charaId, ADV3dCommandData animation, bool isByClip)
    {
        if (isByClip)
            Charas.PlayAnimationWithId(charaId, animation.stringValue1, ADV3dDefine.MOTION_TRANSITION);
        else
            Charas.PlayAnimation(
                charaId,
                ADV3dUtil.ResolveAnimationNameV1(charaId, animation.charaAnimType),
                ADV3dDefine.MOTION_TRANSITION
            );
    }

    protected override void _Execute() => Play(Data.charaId, Data, isByClip: Data.stringValue1 != "");

    protected override void _OnNextStep()
    {
        if (Data.flg1)
            Charas.ChangeIdleState(Data.charaId);
    }
}
