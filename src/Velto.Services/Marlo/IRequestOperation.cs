namespace Marlo;

/// <summary>A posted request as its caller holds it.</summary>
public interface IRequestOperation
{
    Request Request { get; }
    Response? Response { get; }
    bool IsDone { get; }
    bool IsSuccess { get; }
    bool IsCanceled { get; }
    bool IsTimeout { get; }
    bool IsInternetReachable { get; }
    string? ErrorMessage { get; }
    int RetryCount { get; }

    /// <summary>Posts the same bytes again, so that the server can recognise them. False while the request still runs.</summary>
    bool Retry();

    bool Cancel();
}
