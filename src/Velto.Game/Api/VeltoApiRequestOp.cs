using Marlo;

namespace Velto;

/// <summary>One call from its packing to its answer, through all attempts.</summary>
sealed class VeltoApiRequestOp<T>(string id, string url, string apiMethods) : IVeltoApiRequestOp<T>
    where T : class
{
    /// <summary>Null for a call that could not be packed.</summary>
    public IRequestOperation? marloReqOp;
    public required Action<IVeltoApiRequestOp<T>>? OnComplete { get; init; }

    public string Id => id;
    public string Url => url;
    public bool IsDone { get; private set; }
    public string? SerializeError { get; set; }
    public string? DeserializeError { get; set; }
    public T? Response { get; set; }
    public ErrorResponseDto? ErrorResponse { get; set; }

    public bool IsSuccess =>
        marloReqOp is { IsSuccess: true }
        && Response is not null
        && string.IsNullOrEmpty(SerializeError)
        && string.IsNullOrEmpty(DeserializeError);
    public bool IsError => !IsSuccess;
    public bool IsCanceled => marloReqOp is { IsCanceled: true };
    public bool IsTimeout => marloReqOp is { IsTimeout: true };
    public bool IsInternetReachable => marloReqOp is { IsInternetReachable: true };
    public int StatusCode => marloReqOp?.Response?.statusCode ?? 0;
    public string? ErrorMessage => marloReqOp?.ErrorMessage;
    public int RetryCount => marloReqOp?.RetryCount ?? 0;

    public void Complete()
    {
        IsDone = true;
        try
        {
            OnComplete?.Invoke(this);
        }
        catch (Exception fault) when (Response is not null && Routine.IsFault(fault))
        {
            // Whoever asked hears of a failure instead, or he would wait for ever.
            Log.Error($"[API] ERROR The answer can't be used. id:{Id} [{apiMethods}]", fault);
            Response = null;
            DeserializeError = fault.Message;
            OnComplete?.Invoke(this);
        }
    }

    public void Retry()
    {
        if (marloReqOp is null)
        {
            // What can't be packed stays so; whoever asked still waits for an end.
            Complete();
            return;
        }
        IsDone = false;
        DeserializeError = null;
        Log.Info($"[API] RETRY({marloReqOp.Retry()}) Count:{RetryCount + 1} [{apiMethods}] id:{Id}");
    }

    public void Cancel()
    {
        if (marloReqOp is not null)
            Log.Info($"[API] CANCEL({marloReqOp.Cancel()}) [{apiMethods}] id:{Id}");
    }
}
