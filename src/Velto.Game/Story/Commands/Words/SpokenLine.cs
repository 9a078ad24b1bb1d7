namespace Velto;

/// <summary>What all commands share that let somebody speak: the words in the balloon and the voice, each as a task of that command.</summary>
public sealed class SpokenLine(ADV3dCommandBase command)
{
    /// <summary>As a count of lip movements.</summary>
    public const int UNTIL_STOPPED = -1;

    static ADV3dCommandManager Commands => ADV3dCommandManager.Instance;

    public bool IsShowComplete { get; private set; }
    public bool HasVoice => Data.audioId != "";

    ADV3dCommandData Data => command.Data;

    // A voice may end after its step, or after the whole story.
    bool IsCurrent => ADV3dCommandManager.HasInstance() && Commands.CurrentStepIndex == Data.stepCount;

    public CommandState StateFor(CommandState plain) =>
        plain == CommandState.PLAYING && IsShowComplete ? CommandState.NEXT_STEP_ACCEPT : plain;

    public void AddText(bool showsFace, bool isInstant)
    {
        IsShowComplete = false;
        var isChanged = showsFace && ADV3dUIManager.Instance.ChangeThumb(Data.charaId);
        command._AddTask(done =>
            ADV3dMessageManager.Instance.ShowBalloonText(
                isChanged,
                () => OnShown(done),
                Data.talkText,
                Data.TextColor,
                Data.TextAlign,
                Data.TextSize,
                Data.BalloonType,
                !showsFace,
                isInstant,
                Data.charaId,
                Data.nameText
            )
        );
    }

    void OnShown(Action done)
    {
        var wasHurried = IsShowComplete;
        IsShowComplete = true;
        if (!IsCurrent)
            return;
        if (!Commands.IsAutoMode)
            done();
        else // hurried, it has lost its tasks, and auto mode would wait for it for ever
            command.AfterAutoWait(ADV3dDefine.AUTO_CAPTION_END_DELAY, wasHurried ? command.Complete : done);
    }

    public void AddVoice() => command._AddTask(done => ADV3dAudioManager.Instance.PlayOnceVoice(Data.audioId, _ => OnSpoken(done)));

    void OnSpoken(Action done)
    {
        if (!IsCurrent)
            return;
        ADV3dCharaManager.Instance.StopSyncLip(Data.charaId, Data.Mouth);
        if (Commands.IsAutoMode)
            command.AfterAutoWait(ADV3dDefine.AUTO_VOICE_END_DELAY, done);
        else
            done();
    }

    public void MoveLips(bool move)
    {
        if (move)
            ADV3dCharaManager.Instance.SyncLip(Data.charaId, UNTIL_STOPPED, Data.SyncLipType, Data.Mouth);
        else
            ADV3dCharaManager.Instance.StopSyncLip(Data.charaId, Data.Mouth);
    }

    /// <summary>The first request shows all the words; one after that ends the command.</summary>
    public void Complete()
    {
        if (IsShowComplete)
            command.IsPlayingCommand = false;
        else
            ADV3dMessageManager.Instance.ShowAllText();
        IsShowComplete = true;
    }
}
