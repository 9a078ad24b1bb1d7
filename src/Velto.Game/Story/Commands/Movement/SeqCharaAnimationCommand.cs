namespace Velto.ADV3d;

/// <summary>Several animations, each at its time; with switch 1 they name clips. Hurried, only the last is played.</summary>
public class SeqCharaAnimationCommand : ADV3dTweenCommandBase
{
    protected override void __Execute()
    {
        var sequence = new Sequence().For(this);
        foreach (var element in Data.seqAnimation ?? [])
            sequence.At(element?.delay ?? 0, () => PlayAnimation(element));
        AddTween(sequence);
    }

    protected override void JumpToEnd(Tween tween) => tween.SkipToEnd();

    protected override void __Complete() => PlayAnimation(Data.seqAnimation?.LastOrDefault());

    public void PlayAnimation(ADV3dCommandData? element)
    {
        if (element is not null)
            AnimationCharaCommand.Play(Data.charaId, element, isByClip: Data.flg1);
    }
}
