namespace Velto;

/// <summary>Draws or puts away a weapon after a wait of its own, for which the story doesn't stop. Switch 1 glows, switch 10 is heard.</summary>
public abstract class ADV3dWeaponCommandBase : ADV3dCommandBase
{
    int _delayedCallId = -1;
    List<Sequence>? _seqList;

    protected abstract List<Sequence>? Handle(bool enabledEffect, bool isPlaySE);

    protected override void _Execute() =>
        _delayedCallId = DelayedCall.Execute(
            Data.floatValue1,
            () =>
            {
                _seqList = Handle(Data.flg1, Data.flg10);
                _delayedCallId = -1;
            },
            this
        );

    protected override void _Complete()
    {
        EndPlaying();
        if (_delayedCallId < 0)
        {
            _seqList?.ForEach(static sequence => sequence.Finish());
            return;
        }
        DelayedCall.Cancel(_delayedCallId);
        _delayedCallId = -1;
        Handle(enabledEffect: false, isPlaySE: true);
    }
}
