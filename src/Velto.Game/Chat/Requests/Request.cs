using Whisko.Transport;

namespace Velto;

/// <inheritdoc cref="IRequest"/>
public abstract class Request : IRequest
{
    internal Action? Restart;

    public bool IsDone { get; internal set; }
    public bool IsSuccess { get; internal set; }
    public bool IsError => !IsSuccess;
    public bool IsTimeout { get; internal set; }
    public bool IsNotInternetReachable { get; internal set; }
    public float Timeout { get; init; }
    public int RetryCount { get; private set; }
    public abstract string? ErrorCode { get; }

    public void Retry()
    {
        if (!IsDone)
            return;
        RetryCount++;
        Restart?.Invoke();
    }
}

/// <summary>A request with its answer.</summary>
public abstract class Request<TAck, TCode> : Request
    where TAck : class, IBase
    where TCode : struct, Enum
{
    const int ERROR_UNKNOWN = 64;

    public TAck? Ack { get; private set; }
    public TCode ReturnCode { get; private set; }

    public override string? ErrorCode =>
        IsNotInternetReachable ? "NOT_INTERNET_REACHABLE"
        : IsTimeout ? "TIMEOUT"
        : Ack is null ? null
        : NameOf(Ack, ReturnCode);

    internal void Reset()
    {
        IsDone = false;
        IsSuccess = false;
        IsNotInternetReachable = false;
        IsTimeout = false;
        Ack = null;
        ReturnCode = (TCode)(object)ERROR_UNKNOWN;
    }

    /// <param name="code">Null when there is none in the answer.</param>
    internal void Complete(TAck? ack, TCode? code)
    {
        IsTimeout = ack is null || code is null;
        if (IsTimeout)
            return;
        Ack = ack;
        ReturnCode = code!.Value;
        IsSuccess = Convert.ToInt32(ReturnCode) == 0;
    }

    // As the protocol writes it.
    static string NameOf(TAck ack, TCode code) =>
        ack.Descriptor.EnumTypes[0].FindValueByNumber(Convert.ToInt32(code))?.Name ?? code.ToString();
}
