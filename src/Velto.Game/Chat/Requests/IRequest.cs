namespace Velto;

/// <summary>Something asked of the chat service. A routine waits for it with <c>await request</c>.</summary>
public interface IRequest
{
    bool IsDone { get; }
    bool IsSuccess { get; }
    bool IsError { get; }

    /// <summary>No answer came in time, or the connection was lost first.</summary>
    bool IsTimeout { get; }
    bool IsNotInternetReachable { get; }

    /// <summary>In seconds; 0 takes that of the client.</summary>
    float Timeout { get; }
    int RetryCount { get; }

    /// <summary>The service's word for how it went; null without an answer.</summary>
    string? ErrorCode { get; }

    /// <summary>Asks the same again, once it is done.</summary>
    void Retry();

    Wait GetAwaiter() => Wait.Until(() => IsDone);
}
