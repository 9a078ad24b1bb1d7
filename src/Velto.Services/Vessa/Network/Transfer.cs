namespace Vessa;

/// <summary>One exchange with the delivery service, from its admission to its single answer. Runs on workers.</summary>
abstract class Transfer
{
    /// <summary>A transfer ends when nothing has arrived for so long; slow is not dead.</summary>
    public static readonly TimeSpan StallTimeout = TimeSpan.FromSeconds(10);
    protected const int BufferBytes = 128 << 10;

    readonly CancellationTokenSource _abort = new();
    long _reported;
    bool _isComplete;

    public string Name = "";
    public string Url = "";
    public Dictionary<string, string>? Header;
    public byte[]? PostData;

    /// <summary>Once, and without the header, which is for the service alone.</summary>
    public bool FollowsRedirect;
    public Action<ulong, ulong>? OnProgress;

    public Error? Error { get; private set; }
    public long Received { get; protected set; }
    public long ContentLength { get; private set; }

    /// <summary>Called on the worker right after the transfer, before anybody hears of it.</summary>
    public Action<Transfer>? Ended;

    /// <summary>The caller's answer, on the scene's thread.</summary>
    public abstract void Complete();

    protected abstract Task Receive(Stream body, Func<CancellationToken> patience);

    /// <summary>What is left to do without the network; comes also after an error.</summary>
    public virtual void Store() { }

    /// <summary>Ended from outside.</summary>
    public bool IsAborted => _abort.IsCancellationRequested;

    /// <summary>The first error stays. Too late once everything has arrived.</summary>
    public void Abort(Error error)
    {
        lock (_abort)
        {
            if (_isComplete)
                return;
            Error ??= error;
        }
        _abort.Cancel();
    }

    /// <summary>From here on only the transfer itself decides what came of it.</summary>
    public void Seal()
    {
        lock (_abort)
            _isComplete = true;
    }

    public async Task Run(HttpClient http, CancellationToken timeUp)
    {
        using var stall = CancellationTokenSource.CreateLinkedTokenSource(_abort.Token, timeUp);
        CancellationToken Patience()
        {
            stall.CancelAfter(StallTimeout);
            return stall.Token;
        }
        var status = 0;
        try
        {
            using var response = await Send(http, Patience).ConfigureAwait(false);
            status = (int)response.StatusCode;
            if (status != 200)
                throw new HttpRequestException(response.ReasonPhrase);
            ContentLength = response.Content.Headers.ContentLength ?? 0;
            using var body = await response.Content.ReadAsStreamAsync(Patience()).ConfigureAwait(false);
            await Receive(body, Patience).ConfigureAwait(false);
        }
        catch (OperationCanceledException)
        {
            Error ??= new Error(DownloadErrorCode.NetworkTimeout, $"Download timeouted: url='{Url}', duration={StallTimeout.TotalSeconds}");
        }
        catch (Exception e) when (e is HttpRequestException or HttpIOException)
        {
            DownloadErrorCode.ConvertErrorCode(status, out var code);
            Error ??=
                Uri.TryCreate(Url, UriKind.Absolute, out var address) && !Web.IsReachable(address)
                    ? new Error(DownloadErrorCode.NetworkUnreachable, "Network is not reachable!")
                    : new Error(code, $"Download error: url='{Url}' status={status} system_errors='{e.Message}'");
        }
        catch (Exception e)
        {
            FailToStore(e);
        }
    }

    async Task<HttpResponseMessage> Send(HttpClient http, Func<CancellationToken> patience)
    {
        if (!Web.Allows(Url, out var address))
            throw new HttpRequestException("Not a safe address");
        using var message = new HttpRequestMessage(PostData is null ? HttpMethod.Get : HttpMethod.Post, address);
        if (PostData is not null)
            message.Content = new ByteArrayContent(PostData);
        if (Header is not null)
            foreach (var (name, value) in Header)
                message.Headers.TryAddWithoutValidation(name, value);
        var response = await http.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, patience()).ConfigureAwait(false);
        if (!FollowsRedirect || (int)response.StatusCode / 100 != 3 || response.Headers.Location is not { } place)
            return response;
        response.Dispose();
        Url = new Uri(address, place).AbsoluteUri;
        Header = null;
        FollowsRedirect = false;
        return await Send(http, patience).ConfigureAwait(false);
    }

    /// <summary>For what went wrong on this machine.</summary>
    protected abstract void FailToStore(Exception e);

    // A body that breaks off is the network's fault; other input and output errors are the disk's.
    protected static async ValueTask<int> Read(Stream body, Memory<byte> buffer, CancellationToken patience)
    {
        try
        {
            return await body.ReadAsync(buffer, patience).ConfigureAwait(false);
        }
        catch (IOException e)
        {
            throw new HttpRequestException(e.Message, e);
        }
    }

    protected void Fail(string code, string message) => Error ??= new Error(code, message);

    /// <summary>Tells the caller what has arrived since the last time.</summary>
    public void Report()
    {
        if (OnProgress is null || _reported == Received)
            return;
        _reported = Received;
        OnProgress((ulong)_reported, (ulong)ContentLength);
    }
}
