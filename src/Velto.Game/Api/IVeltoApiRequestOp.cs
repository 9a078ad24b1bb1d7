namespace Velto;

/// <summary>A call of the game's server as its caller sees it: what came of it, and the ways to repeat or to end it.</summary>
public interface IVeltoApiRequestOp<out T>
    where T : class
{
    /// <summary>The same for all attempts.</summary>
    string Id { get; }
    string Url { get; }
    bool IsDone { get; }
    bool IsSuccess { get; }
    bool IsError { get; }
    bool IsCanceled { get; }
    bool IsTimeout { get; }
    bool IsInternetReachable { get; }

    /// <summary>0 when no answer came.</summary>
    int StatusCode { get; }
    string? ErrorMessage { get; }
    string? SerializeError { get; }
    string? DeserializeError { get; }
    T? Response { get; }
    ErrorResponseDto? ErrorResponse { get; }
    int RetryCount { get; }

    /// <summary>Sends the very same bytes again; the outcome takes the same road as before.</summary>
    void Retry();
    void Cancel();
}
