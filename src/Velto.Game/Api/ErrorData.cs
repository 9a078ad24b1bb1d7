namespace Velto;

/// <summary>Everything a screen needs to know about a failed call, and the way to try it again.</summary>
public class ErrorData
{
    /// <summary>0 when no answer came.</summary>
    public int StatusCode { get; set; }
    public string? ErrorMessage { get; set; }
    public bool IsTimeout { get; set; }
    public bool IsCanceled { get; set; }
    public bool IsInternetReachable { get; set; }

    /// <summary>What the server said; null when it said nothing.</summary>
    public ErrorResponseDto? ErrorResponse { get; set; }

    /// <summary>Sends the same call again; its outcome reaches the same callbacks. Null where that makes no sense.</summary>
    public Action? Retry { get; set; }
    public int RetryCount { get; set; }

    /// <summary>Set by a failure's handler that is going to call <see cref="Retry"/>. Otherwise the failure is final for whoever waits.</summary>
    public bool WillRetry { get; set; }

    /// <summary>When not the server but the player's account on this machine failed.</summary>
    public QVX.DTO.Error? QVXError { get; set; }

    public ErrorData() { }

    public static ErrorData Of<T>(IVeltoApiRequestOp<T> operation)
        where T : class =>
        new()
        {
            StatusCode = operation.StatusCode,
            ErrorMessage = operation.ErrorMessage,
            ErrorResponse = operation.ErrorResponse,
            IsTimeout = operation.IsTimeout,
            IsCanceled = operation.IsCanceled,
            IsInternetReachable = operation.IsInternetReachable,
            RetryCount = operation.RetryCount,
            Retry = operation.Retry,
        };
}
