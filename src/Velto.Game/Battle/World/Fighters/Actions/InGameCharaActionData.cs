namespace Velto;

/// <summary>One step that a fighter plays when its turn in the queue has come. Each callback runs at most once.</summary>
public class InGameCharaActionData
{
    public BattleActionState actionState;

    /// <summary>Sends the command behind a tap; steps that show a received command have none.</summary>
    public Action? fireCommand;
    public Action? onAction;
    public Action? onComplete;
    public bool isDefenseCancel;
    public bool isDefeatEnemy;
    public bool isCrossWaitCancel;
    public bool isSpregeneEnd;
    public bool isDead;

    protected float _deltaTime;
    readonly bool _isCompleteOnAnimEvent;
    readonly float _completeTime;
    bool _isCompleteReserved;
    bool _isTimeOut;
    bool _isFireCommandExecuted;
    bool _isOnActionExecuted;
    bool _isOnCompleteExecuted;

    /// <summary>Ends when its motion says so.</summary>
    public InGameCharaActionData(BattleActionState state, Action? fireCommand, Action? onAction, Action? onComplete)
        : this(state, fireCommand, onAction, onComplete, 0) => _isCompleteOnAnimEvent = true;

    public InGameCharaActionData(BattleActionState state, Action? fireCommand, Action? onAction, Action? onComplete, float completeTime)
    {
        actionState = state;
        this.fireCommand = fireCommand;
        this.onAction = onAction;
        this.onComplete = onComplete;
        _completeTime = completeTime;
    }

    public bool IsFireCommandExecuted => _isFireCommandExecuted;
    public bool IsOnActionExecuted => _isOnActionExecuted;
    public bool IsOnCompleteExecuted => _isOnCompleteExecuted;
    public bool IsCompleteOnAnimEvent => _isCompleteOnAnimEvent;

    public bool IsCompleteReserved() => _isCompleteReserved;

    public virtual bool IsTimeOut() => _isTimeOut;

    public virtual Routine Timer() => _isCompleteOnAnimEvent ? CountToTimeOut() : CountToCompletion();

    public void MarkAsComplete() => _isCompleteReserved |= _isCompleteOnAnimEvent;

    public void FireCommand() => RunOnce(fireCommand, ref _isFireCommandExecuted);

    public void OnAction() => RunOnce(onAction, ref _isOnActionExecuted);

    public void OnComplete() => RunOnce(onComplete, ref _isOnCompleteExecuted);

    protected virtual float TimeOutSeconds => InGameDefine.ENQUEUE_ACTION_TIME_OUT;

    protected async Routine CountToTimeOut()
    {
        while (!_isTimeOut && !_isOnCompleteExecuted)
        {
            _deltaTime += Clock.Delta;
            _isTimeOut = _deltaTime > TimeOutSeconds;
            await Wait.Frame;
        }
    }

    async Routine CountToCompletion()
    {
        while (!_isCompleteReserved)
        {
            _deltaTime += Clock.Delta;
            _isCompleteReserved = _deltaTime > _completeTime;
            await Wait.Frame;
        }
    }

    // Marked first, because a callback may empty the queue that runs it. One that fails must not hold up the battle.
    protected void RunOnce(Action? callback, ref bool hasRun)
    {
        if (hasRun)
            return;
        hasRun = true;
        try
        {
            callback?.Invoke();
        }
        catch (Exception e) when (Routine.IsFault(e))
        {
            Log.Error($"[InGameCharaActionData] A step of {actionState} failed", e);
        }
    }
}
