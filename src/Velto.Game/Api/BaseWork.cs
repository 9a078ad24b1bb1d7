namespace Velto;

/// <summary>Logic and state of one menu feature, without any screen. It lives for the whole run; its Init starts a visit afresh.</summary>
public abstract class BaseWork
{
    protected WorkStatus _workStatus;
    protected List<Warning>? _warningList;
    protected bool _isInit;

    public WorkStatus WorkStatus => _workStatus;

    /// <summary>Null until something was checked.</summary>
    public Warning[]? WarningList => _warningList?.ToArray();
    public bool IsInit => _isInit;
    public long Now => DateUtils.Now();

    public async Routine WaitFor(WorkStatus status) => await Wait.Until(() => _workStatus == status);

    public Routine WaitForIdle() => WaitFor(WorkStatus.IDLE);

    /// <summary>Waits until this and all the others are idle in the same frame.</summary>
    public async Routine WaitForIdle(params BaseWork[] works) =>
        await Wait.Until(() => _workStatus == WorkStatus.IDLE && works.All(work => work.WorkStatus == WorkStatus.IDLE));

    public string GetMyUserId() => Works.UserProfileDataManager.GetMyUserId();

    public string GetMyName() => Works.UserProfileDataManager.GetMyName();

    public int GetCurrentGold() => Works.UserPointDataManager.GetCurrentGold();

    public int GetCurrentRank() => Works.UserPointDataManager.GetCurrentRank();

    protected static WorkManager Works => ServiceContainer.WorkManager;

    /// <summary>
    /// Marks the Work busy until the call has ended, and hands the caller's callbacks on. <paramref name="afterTask"/> reads the answer first.
    /// A failed call ends the wait too: the caller's error handling decides what follows.
    /// </summary>
    protected (Action onSuccess, OnFail onFail) Execute(Action? afterTask, Action? onSuccess, OnFail? onFail)
    {
        var (succeeded, failed) = Execute<object?>(_ => afterTask?.Invoke(), onSuccess, onFail);
        return (() => succeeded(null), failed);
    }

    protected (Action<T> onSuccess, OnFail onFail) Execute<T>(Action<T>? afterTask, Action? onSuccess, OnFail? onFail)
    {
        _workStatus = WorkStatus.EXECUTE_WAIT;
        return (
            answer =>
            {
                try
                {
                    afterTask?.Invoke(answer);
                }
                finally
                {
                    _workStatus = WorkStatus.IDLE;
                }
                onSuccess?.Invoke();
            },
            error =>
            {
                _workStatus = WorkStatus.IDLE;
                onFail?.Invoke(error);
            }
        );
    }

    /// <summary>For what can't be asked of the server. No popup appears, but whoever waits is told.</summary>
    protected void Refuse(string why, OnFail? onFail)
    {
        Log.Error($"[{GetType().Name}] {why}");
        onFail?.Invoke(new() { IsCanceled = true, ErrorMessage = why });
    }
}
