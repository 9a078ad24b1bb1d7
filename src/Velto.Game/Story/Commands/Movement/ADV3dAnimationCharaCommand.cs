/*
 * Starts an animation and a face, and is over at once unless switch 2 is on. Then it plays on for
 * floatValue1 until HideChara runs, called by the delay or, when hurried, by _Complete.
 */
namespace Velto;

/// <summary>Somebody acts, with a face. Switch 1 goes back to idle with the step, 2 lets him vanish after a while, 5 names a clip.</summary>
public class ADV3dAnimationCharaCommand : ADV3dCommandBase
{
    /// <summary>
    /// Negative when no vanishing is pending, which keeps _Complete from hiding somebody a second
    /// time.
    /// </summary>
    int _delayDeadId = -1;

    bool IsAutoHide => Data.flg2;

    internal static void Play(ADV3dCommandData data)
    {
        if (data.flg5)
            Charas.PlayAnimationWithId(data.charaId, data.stringValue2, ADV3dDefine.MOTION_TRANSITION);
        else
            Charas.PlayAnimation(data.charaId, data.charaAnimationId, ADV3dDefine.MOTION_TRANSITION);
    }

    protected override void _Execute()
    {
        Play(Data);
        Charas.ChangeFace(Data.charaId, Data.Face);
        if (!IsAutoHide)
            return;
        IsPlayingCommand = true;
        _delayDeadId = DelayedCall.Execute(Data.floatValue1, HideChara, this);
    }

    public void HideChara()
    {
        _delayDeadId = -1;
        EndPlaying();
        Charas.Vanish(Data.charaId, Data.CharaSize);
    }

    protected override void _Complete()
    {
        if (_delayDeadId < 0)
            return;
        DelayedCall.Cancel(_delayDeadId);
        HideChara();
    }

    protected override void _OnNextStep()
    {
        // Who vanishes by himself isn't sent back to idle, even with switch 1.
        if (Data.flg1 && !IsAutoHide)
            Charas.ChangeIdleState(Data.charaId);
    }
}
