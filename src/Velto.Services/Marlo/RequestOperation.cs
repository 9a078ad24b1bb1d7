using System.Collections.Specialized;

namespace Marlo;

/// <summary>A posted request with what is needed to post it again.</summary>
sealed class RequestOperation(Request request) : IRequestOperation
{
    /// <summary>Ends the transfer in flight.</summary>
    public CancellationTokenSource? webRequest;
    public NameValueCollection requestHeader = [];
    public byte[] postData = [];
    public Action? retryAction;

    public Request Request => request;
    public Response? Response { get; set; }
    public bool IsDone { get; set; }
    public bool IsCanceled { get; private set; }
    public bool IsTimeout { get; set; }
    public bool IsInternetReachable { get; set; }
    public string? ErrorMessage { get; set; }
    public int RetryCount { get; private set; }

    public bool IsSuccess =>
        IsDone && Response?.statusCode == 200 && !IsCanceled && !IsTimeout && IsInternetReachable && string.IsNullOrEmpty(ErrorMessage);

    public bool Retry()
    {
        if (retryAction is null)
        {
            Log.Error("Can not Retry. retryAction is null");
            return false;
        }
        if (!IsDone)
            return false;
        RetryCount++;
        IsDone = IsCanceled = IsTimeout = IsInternetReachable = false;
        Response = null;
        ErrorMessage = null;
        retryAction();
        return true;
    }

    /// <summary>Ends the transfer in flight and says nothing about why.</summary>
    public void Abort() => webRequest?.Cancel();

    public bool Cancel()
    {
        if (IsCanceled)
            return false;
        Abort();
        ErrorMessage = "RequestOperation Cancel";
        return IsCanceled = true;
    }
}
