namespace Velto;

/// <summary>A line of version 0 with all that its speaker does meanwhile.</summary>
public abstract class ADV3dTalkSetCommandBase : ADV3dTweenCommandBase, IADV3dShowAndAutoWaitCommand
{
    bool _isShowMampComplete;

    SpokenLine Line => field ??= new(this);

    public bool IsShowComplete => Line.IsShowComplete;
    public HideContentNeed HideContentNeed => HideContentNeed.UNNEED;
    public ShowContentType ShowContentType => ShowContentType.CAPTION;
    public override CommandState State => Line.StateFor(base.State);

    protected abstract bool ReturnsToIdle { get; }

    protected void Speak(bool showsFace, bool isInstant)
    {
        Line.AddText(showsFace, isInstant);
        ADV3dAnimationCharaCommand.Play(Data);
        _isShowMampComplete = Data.MampType == ADV3dDefine.MampType.NONE;
        if (!_isShowMampComplete)
            _AddTask(ShowMark);
        Charas.ChangeFaceAndBlinkEye(Data.charaId, Data.Face, Data.isBlinkEye);
        Line.MoveLips(Data.isSyncLip && Line.HasVoice);
        if (Line.HasVoice)
            Line.AddVoice();
    }

    void ShowMark(Action done) =>
        Charas.ShowMamp(
            Data.charaId,
            Data.MampType,
            Data.Position3,
            isPlaySE: Data.flg6 && !IsSkipCommand,
            () =>
            {
                _isShowMampComplete = true;
                done();
            }
        );

    protected override void __Complete()
    {
        if (IsShowComplete && !_isShowMampComplete)
            Charas.HideMamp(Data.charaId);
        Line.Complete();
    }

    protected override void _OnNextStep()
    {
        if (ReturnsToIdle)
            Charas.ChangeIdleState(Data.charaId);
    }
}
