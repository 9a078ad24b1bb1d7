using R3;

namespace Velto;

/// <summary>One command of a script: it starts after its delay, and ends by itself or when the player hurries it.</summary>
public abstract class ADV3dCommandBase : Component
{
    protected static ADV3dCommandManager Commands => ADV3dCommandManager.Instance;
    protected static ADV3dCharaManager Charas => ADV3dCharaManager.Instance;
    protected static ADV3dCameraManager Cameras => ADV3dCameraManager.Instance;
    protected static ADV3dEffectManager Effects => ADV3dEffectManager.Instance;
    protected static ADV3dAudioManager Audio => ADV3dAudioManager.Instance;
    protected static ADV3dMessageManager Messages => ADV3dMessageManager.Instance;
    protected static ADV3dUIManager UI => ADV3dUIManager.Instance;

    readonly List<Observable<Unit>> _taskList = [];
    readonly CompositeDisposable _autoCaptionVoiceDisposables = [];
    IDisposable? _taskStream;
    int _delayedCallId = -1;

    public ADV3dCommandData Data { get; private set; } = null!;

    /// <summary>It was hurried before its delay was over, and goes straight to its end.</summary>
    public bool IsSkipCommand { get; set; }
    public bool IsPlayingCommand { get; set; }
    public bool IsStartedCommand { get; set; }
    public bool IsExecuteNextStep { get; set; }

    /// <summary>Its tasks will still end it.</summary>
    public bool IsAwaitingTasks { get; private set; }

    protected bool HasTasks => _taskList.Count > 0;

    public virtual CommandState State =>
        !IsStartedCommand ? CommandState.BEFORE
        : IsPlayingCommand ? CommandState.PLAYING
        : CommandState.COMPLETE;

    public void Init(ADV3dCommandData data)
    {
        IsSkipCommand = IsPlayingCommand = IsStartedCommand = false;
        Data = data;
        _taskList.Clear();
        DropWaits();
        _Init();
    }

    public void Execute() => _delayedCallId = DelayedCall.Execute(Data.delay, OnExecute, this);

    public void OnExecute()
    {
        IsStartedCommand = true;
        _delayedCallId = -1;
        _Execute();
        if (!HasTasks)
            return;
        IsAwaitingTasks = true;
        _taskStream = _taskList.Merge().Subscribe(static _ => { }, _ => Complete()).EndWith(this);
    }

    /// <summary>May be asked any number of times.</summary>
    public void Complete()
    {
        if (!IsStartedCommand)
        {
            DelayedCall.Cancel(_delayedCallId);
            IsSkipCommand = true;
            OnExecute();
        }
        DropWaits();
        _Complete();
    }

    public void OnNextStep()
    {
        if (IsExecuteNextStep)
            return;
        _OnNextStep();
        IsExecuteNextStep = true;
    }

    /// <summary>The story is over: what has not begun never does.</summary>
    public void CallOff()
    {
        DelayedCall.Cancel(_delayedCallId);
        DropWaits();
    }

    void DropWaits()
    {
        IsAwaitingTasks = false;
        _taskStream?.Dispose();
        _taskStream = null;
        _autoCaptionVoiceDisposables.Clear();
    }

    /// <summary>Tasks begin together after <see cref="_Execute"/>; the command is complete when all have ended, or one has failed.</summary>
    protected void _AddTask(Observable<Unit> task) => _taskList.Add(task);

    /// <param name="start">Gets what it calls at its end.</param>
    protected internal void _AddTask(Action<Action> start) =>
        _AddTask(
            Observable.Create<Unit>(observer =>
            {
                start(observer.OnCompleted);
                return Disposable.Empty;
            })
        );

    /// <summary>Gives the player time to read. Being hurried ends the wait without the call.</summary>
    protected internal void AfterAutoWait(float seconds, Action then)
    {
        var wait = LetRead(seconds, then);
        _autoCaptionVoiceDisposables.Add(Disposable.Create(wait, static wait => wait.Stop()));
        Run(wait);
    }

    // Nobody reads on behind the summary: the time begins again when it closes.
    static async Routine LetRead(float seconds, Action then)
    {
        for (var left = seconds; left > 0; left = UI.IsShowSummary ? seconds : left - Clock.Delta)
            await Wait.Frame;
        then();
    }

    protected void EndPlaying() => IsPlayingCommand = false;

    protected virtual void _Init() { }

    protected virtual void _OnNextStep() { }

    protected virtual void _Execute() { }

    protected virtual void _Complete() => EndPlaying();
}
