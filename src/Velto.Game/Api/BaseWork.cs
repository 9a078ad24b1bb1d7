using static Velto.GameState;

namespace Velto;

/// <summary>Logic and state of one menu feature, without any screen. It lives for the whole run; its Init starts a visit afresh.</summary>
public abstract class BaseWork
{
    protected List<Warning>? _warningList;
    protected bool _isInit;

    protected WorkStatus _workStatus
    {
        get;
        set
        {
            field = value;
            HasFailed = false;
        }
    }

    public WorkStatus WorkStatus => _workStatus;

    /// <summary>The last call was refused, or has failed and won't be tried again. Ends with the next change of the status.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Null until something was checked.</summary>
    public Warning[]? WarningList => _warningList?.ToArray();
    public bool IsInit => _isInit;
    public long Now => DateUtils.Now();

    /// <summary>False when a call has failed for good instead.</summary>
    public async Routine<bool> WaitFor(WorkStatus status)
    {
        await Wait.Until(() => HasFailed || _workStatus == status);
        return !HasFailed;
    }

    public Routine<bool> WaitForIdle() => WaitFor(WorkStatus.IDLE);

    /// <summary>Waits until this and all the others are idle in the same frame; false as soon as one has failed for good.</summary>
    public async Routine<bool> WaitForIdle(params BaseWork[] works)
    {
        BaseWork[] all = [.. works, this];
        await Wait.Until(() => AnyFailed() || Array.TrueForAll(all, static work => work.WorkStatus == WorkStatus.IDLE));
        return !AnyFailed();

        bool AnyFailed() => Array.Exists(all, static work => work.HasFailed);
    }

    public string GetMyUserId() => Works.UserProfileDataManager.GetMyUserId();

    public string GetMyName() => Works.UserProfileDataManager.GetMyName();

    public int GetCurrentGold() => Works.UserPointDataManager.GetCurrentGold();

    public int GetCurrentRank() => Works.UserPointDataManager.GetCurrentRank();

    /// <summary>Marks the Work busy until its call ends with <see cref="Finish"/>; the connection gets what this returns.</summary>
    /// <remarks>A failed call leaves it busy: the caller's error handling decides whether a retry follows.</remarks>
    protected OnFail Begin(OnFail? onFail)
    {
        _workStatus = WorkStatus.EXECUTE_WAIT;
        return error =>
        {
            // The handler may begin something else with this Work, which then has not failed.
            HasFailed = true;
            onFail?.Invoke(error);
            HasFailed &= !error.WillRetry;
        };
    }

    /// <summary>Reads the answer of a call, and tells the caller once the Work is idle again.</summary>
    protected void Finish(Action? read = null, Action? onSuccess = null)
    {
        try
        {
            read?.Invoke();
        }
        finally
        {
            _workStatus = WorkStatus.IDLE;
        }
        onSuccess?.Invoke();
    }

    /// <summary>For what can't be asked of the server. No popup appears, but whoever waits is told.</summary>
    protected void Refuse(string why, OnFail? onFail)
    {
        Log.Error(why);
        HasFailed = true;
        onFail?.Invoke(new() { IsCanceled = true, ErrorMessage = why });
    }
}
