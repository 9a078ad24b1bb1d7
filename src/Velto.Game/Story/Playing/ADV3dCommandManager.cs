using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto;

/// <summary>Plays a script step by step, and loads each step while the one before it plays.</summary>
/// <remarks>How a script becomes steps: ADV3dCommandManager.Register.cs.</remarks>
public partial class ADV3dCommandManager : ADV3dManager<ADV3dCommandManager>
{
    static ADV3dUIManager UI => ADV3dUIManager.Instance;

    readonly List<StepData> _stepDataList = [];
    readonly Dictionary<string, int> _labelDic = [];
    ADV3dViewInfo _viewInfo = new();
    ADV3dLoader _loader = null!;
    IADV3dMainBaseDelegate? _mainBaseDelegate;
    Action<bool>? _onCompleteAllStep;
    Action<float>? _onShowLoading;
    Routine? _checkCommandCompleteRoutine,
        _checkCommandCompleteAgainRoutine,
        _loadNextStepRoutine;
    bool _isPlayingCurrentCommands,
        _isCompleteAllStep;
    int _currentStepIndex,
        _nextStepIndex,
        _totalStep;

    public ADV3dDefine.ADVMode Mode { get; set; }
    public DtoVer DtoVer { get; private set; }
    public IReadOnlyDictionary<string, int> Labels => _labelDic;
    public int TotalStep => _stepDataList.Count;
    public StepData? CurrentStepData => _stepDataList.GetSafeValue(_currentStepIndex);
    public StepData? NextStepData => _stepDataList.GetSafeValue(_nextStepIndex);

    public int CurrentStepIndex
    {
        get => _currentStepIndex;
        set
        {
            _currentStepIndex = value;
            Log.Info(ADV3dLogUtil.Log($"SetCurrent | CurrentStepIndex : {value} NextStepIndex : {_nextStepIndex}"));
        }
    }

    public int NextStepIndex
    {
        get => _nextStepIndex;
        set
        {
            _nextStepIndex = value;
            Log.Info(ADV3dLogUtil.Log($"SetNext |  CurrentStepIndex : {_currentStepIndex} NextStepIndex : {value}"));
        }
    }

    public bool IsAutoMode
    {
        get
        {
            if (_mainBaseDelegate is null)
                Log.Error(ADV3dLogUtil.Log("IsAutoMode get: _mainBaseDelegate is null"));
            return _mainBaseDelegate?.IsAutoMode ?? false;
        }
    }

    bool IsV1 => DtoVer != DtoVer.VER_0;
    bool IsLoading => _loadNextStepRoutine is { IsEnded: false };
    bool IsAwaitingJump => _checkCommandCompleteRoutine is { IsEnded: false };
    IReadOnlyList<ADV3dCommandBase> CurrentCommands => CurrentStepData?.commandList ?? [];

    public void Setup(
        ADV3dDto dto,
        ADV3dViewInfo viewInfo,
        ADV3dLoader loader,
        Action<float>? onShowLoading,
        Action<bool>? onCompleteAllStep,
        IADV3dMainBaseDelegate mainBaseDelegate
    )
    {
        DtoVer = dto.ver;
        _viewInfo = viewInfo;
        _loader = loader;
        _onShowLoading = onShowLoading;
        _onCompleteAllStep = onCompleteAllStep;
        _mainBaseDelegate = mainBaseDelegate;
        RegisterCommands(dto);
    }

    /// <summary>Step 0 is never loaded: a story begins with step 1.</summary>
    public void ExecuteBeforeFirstStep(Action? onFirstLoadComplete, float preDownloadingAmount)
    {
        NextStepIndex = 1;
        Run(FirstLoadNextStep(onFirstLoadComplete, preDownloadingAmount));
    }

    async Routine FirstLoadNextStep(Action? onFirstLoadComplete, float preDownloadingAmount)
    {
        await _loader.PreloadFirstStep();
        var commands = NextStepData?.commandList ?? [];
        if (commands.Count == 0)
            Log.Error(ADV3dLogUtil.Log($"FirstLoadNextStep can't Load next Data.  NextStepIndex : {NextStepIndex}"));
        for (var i = 0; i < commands.Count; i++)
        {
            await (IsV1 ? _loader.PreLoadCommandDataV1(commands[i]) : _loader.PreLoadCommandData(commands[i]));
            ADV3dUtil.OnLoadProgress(1, preDownloadingAmount, i + 1, commands.Count, "first step", _onShowLoading);
        }
        onFirstLoadComplete?.Invoke();
        TryExecuteStep();
    }

    // ---- from step to step

    /// <summary>Hurries what still plays; when nothing does, goes on to the next step.</summary>
    public void TryExecuteStep() => Run(ExecuteStep());

    async Routine ExecuteStep()
    {
        if (IsLoading || IsAwaitingJump || _isCompleteAllStep)
            return;
        if (CurrentStepData is not null && !TryCompleteCurrentPlayingCommands())
            return;
        if (CurrentStepIndex < _totalStep - 1)
        {
            ADV3dAudioManager.Instance.StopAllVoice();
            ADV3dCharaManager.Instance.StopAllSyncLip();
            CurrentStepIndex = NextStepIndex;
            if (CurrentStepData is { } step)
            {
                await ExecuteCurrentStep(step);
                return;
            }
        }
        CompleteAllStep(false);
    }

    /// <returns>False when something had to be hurried.</returns>
    bool TryCompleteCurrentPlayingCommands()
    {
        _isPlayingCurrentCommands = false;
        var commands = CurrentCommands.OrderBy(static command => command.Data.delay).ToArray();
        if (!IsV1 || CurrentStepIndex > 0)
            foreach (var command in commands)
                if (command.State is CommandState.BEFORE or CommandState.PLAYING && !IsChoice(command.Data))
                {
                    command.Complete();
                    _isPlayingCurrentCommands = true;
                }
        if (_isPlayingCurrentCommands)
            return false;
        foreach (var command in commands)
            command.OnNextStep();
        return true;
    }

    async Routine ExecuteCurrentStep(StepData step)
    {
        if (step.commandList.Count == 0)
        {
            Log.Error(ADV3dLogUtil.Invalid($"Command is Null or Empty. {CurrentStepIndex} ADVを終了します"));
            CompleteAllStep(false);
            return;
        }
        if (WasPlayed(step))
            return;
        StartCommands(step);
        if (step.commandList.Exists(command => IsJump(command.Data)))
        {
            await (_checkCommandCompleteRoutine = Run(CheckCommandComplete(step, isApplyIgnoreStep: false)));
            await (_loadNextStepRoutine = Run(LoadNextStep()));
            if (step.ignoreStep)
                TryExecuteStep();
            return;
        }
        NextStepIndex = CurrentStepIndex + 1;
        await (_loadNextStepRoutine = Run(LoadNextStep()));
        Run(CheckCommandComplete(step, isApplyIgnoreStep: true));
    }

    bool WasPlayed(StepData step)
    {
        if (step.isExecuted)
            Log.Error(ADV3dLogUtil.Step($"コマンドExecuteが複数回呼ばれています : {ToStringCurrentInfo(8)}"));
        return step.isExecuted;
    }

    void StartCommands(StepData step)
    {
        step.isExecuted = true;
        if (IsV1 && !step.commandList.Exists(command => IsTalk(command.Data) && command.Data.delay <= 0))
            ADV3dMessageManager.Instance.HideBalloon();
        foreach (var command in step.commandList)
            command.Execute();
        if (step.commandList.Exists(command => IsTalk(command.Data)))
            UI.ResetCurrentCharaThumbId();
    }

    async Routine CheckCommandComplete(StepData step, bool isApplyIgnoreStep)
    {
        if (await Finishes(step) && isApplyIgnoreStep && (IsAutoMode ? !UI.IsShowSummary : step.ignoreStep))
            TryExecuteStep();
    }

    /// <summary>False when the step was left before: whoever waits for it must not hurry the next one.</summary>
    async Routine<bool> Finishes(StepData step)
    {
        while (CurrentStepData == step && IsBusy(step))
            await Wait.Frame;
        return CurrentStepData == step;
    }

    bool IsBusy(StepData step)
    {
        foreach (var command in step.commandList)
            if (command.State != CommandState.COMPLETE && (IsAutoMode || command.State != CommandState.NEXT_STEP_ACCEPT))
                return true;
        return false;
    }

    async Routine LoadNextStep()
    {
        if (NextStepData is { commandList.Count: > 0 } next)
        {
            var preload = Run(IsV1 ? _loader.PreLoadStepDataV1(next, null) : _loader.PreLoadStepData(next, null));
            for (var frames = 0; !preload.IsEnded; frames++)
            {
                if (frames == _viewInfo.LoadingShowFrame + 1)
                    UI.ShowLoading();
                await Wait.Frame;
            }
        }
        else if (NextStepIndex < TotalStep)
            Log.Error(ADV3dLogUtil.Log($"NextStepIndex : {NextStepIndex} メモリに載せるコマンドがありません"));
        UI.HideLoading();
    }

    /// <summary>A step is played once only: a jump to one that lies behind goes on in order, as one to no step does.</summary>
    public void SetNextStep(string label)
    {
        var isKnown = _labelDic.TryGetValue(label, out var index);
        if (!isKnown)
            Log.Error(ADV3dLogUtil.Step($"ラベル : {label} が存在しないので次のステップに進みます"));
        NextStepIndex = isKnown && !WasPlayed(_stepDataList[index]) ? index : CurrentStepIndex + 1;
    }

    public void CompleteAllStep(bool isSkipped)
    {
        Log.Info("[ADV] Complete All Step");
        if (_isCompleteAllStep)
            return;
        _isCompleteAllStep = true;
        foreach (var command in CurrentCommands)
            command.CallOff();
        UI.DisableScreenTap();
        ADV3dMessageManager.Instance.HideBalloon();
        UI.HideSkipButton();
        ADV3dAudioManager.Instance.StopAllAudio();
        UI.FadeOverlay(() => _onCompleteAllStep?.Invoke(isSkipped));
    }

    // ---- reading on by itself

    public bool IsNowStepCommandsCompleted() => CurrentCommands.All(static command => command.State == CommandState.COMPLETE);

    /// <summary>Auto mode was switched on over words that wait for a tap.</summary>
    public void CheckCommandCompleteAgain()
    {
        if (IsAwaitingJump || CurrentStepData is not { } step)
            return;
        var readsOn = false;
        foreach (var command in step.commandList)
        {
            if (command.State == CommandState.COMPLETE || command is not IADV3dShowAndAutoWaitCommand shown)
                continue;
            // A line that was hurried by a tap has no task left that would end it.
            if (shown.IsShowComplete && (shown.HideContentNeed == HideContentNeed.NEED || !command.IsAwaitingTasks))
                shown.Complete();
            readsOn |= shown.ShowContentType == ShowContentType.CAPTION && !IsNarration(shown.Data);
        }
        if (readsOn && _checkCommandCompleteAgainRoutine is not { IsEnded: false })
            _checkCommandCompleteAgainRoutine = Run(CheckCommandComplete(step, isApplyIgnoreStep: true));
    }

    // ---- what commands ask

    /// <summary>Whether a pose follows a move of that length, so that the mover must not stand at ease in between.</summary>
    public bool IsNotMovedCharaEndIdle(string charaId, float duration) =>
        PoseFollows(charaId, duration, static data => data.CommandType == Kind.ANIMATION_CHARA ? data.charaAnimationId : "");

    /// <inheritdoc cref="IsNotMovedCharaEndIdle"/>
    public bool IsNotMovedCharaEndIdleV1(string charaId, float duration) =>
        PoseFollows(
            charaId,
            duration,
            static data =>
                data.Command3dType == Command3dType.ANIMATION_CHARA
                    ? ADV3dUtil.ResolveAnimationNameV1(data.charaId, data.charaAnimType)
                    : ""
        );

    bool PoseFollows(string charaId, float duration, Func<ADV3dCommandData, string> animationOf) =>
        CurrentCommands.Any(command =>
            command.Data.charaId == charaId && command.Data.delay >= duration && animationOf(command.Data).Contains("_READY")
        );

    public bool HaveTargetCommandInNextStep<T>(T checkCommandType)
        where T : struct, Enum => HaveTargetCommandInNextStep([checkCommandType]);

    /// <summary>Whether all of them occur there. Kinds are compared by their numbers.</summary>
    public bool HaveTargetCommandInNextStep<T>(T[] checkCommandTypes)
        where T : struct, Enum
    {
        if (NextStepData is not { commandList.Count: > 0 } next)
            return false;
        var kinds = next.commandList.Select(command => IsV1 ? command.Data.command3dType : (int)command.Data.CommandType);
        return kinds.Select(static kind => (T)Enum.ToObject(typeof(T), kind)).Intersect(checkCommandTypes).Count()
            == checkCommandTypes.Length;
    }

    public string ToStringCurrentInfo(int id) =>
        $"【{(id < 0 ? "" : id)}】 Step : {CurrentStepIndex} / {TotalStep} (Next : {NextStepIndex}) IsLoading : {IsLoading}"
        + $" | IsPrevPlaying : {_isPlayingCurrentCommands} | CheckingCommand : {IsAwaitingJump}";
}
