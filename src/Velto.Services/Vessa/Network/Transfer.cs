using System.Buffers;
using System.Security.Cryptography;

namespace Vessa;

/// <summary>One exchange with the delivery service, from its admission to its single answer. Runs on workers.</summary>
abstract class Transfer
{
    /// <summary>A transfer ends when nothing has arrived for so long; slow is not dead.</summary>
    public static readonly TimeSpan StallTimeout = TimeSpan.FromSeconds(10);
    protected const int BufferBytes = 128 << 10;

    readonly CancellationTokenSource _abort = new();
    long _reported;

    public string Name = "";
    public string Url = "";
    public Dictionary<string, string>? Header;
    public byte[]? PostData;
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

    /// <summary>The first error stays.</summary>
    public void Abort(Error error)
    {
        Error ??= error;
        _abort.Cancel();
    }

    public async Task Run(HttpClient http)
    {
        using var stall = CancellationTokenSource.CreateLinkedTokenSource(_abort.Token);
        CancellationToken Patience()
        {
            stall.CancelAfter(StallTimeout);
            return stall.Token;
        }
        var status = 0;
        try
        {
            if (!Web.Allows(Url, out var address)) throw new HttpRequestException("Not a safe address");
            using var message = new HttpRequestMessage(PostData is null ? HttpMethod.Get : HttpMethod.Post, address);
            if (PostData is not null) message.Content = new ByteArrayContent(PostData);
            if (Header is not null) foreach (var (name, value) in Header) message.Headers.TryAddWithoutValidation(name, value);
            using var response = await http.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, Patience()).ConfigureAwait(false);
            status = (int)response.StatusCode;
            if (status != 200) throw new HttpRequestException(response.ReasonPhrase);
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
            Error ??= Uri.TryCreate(Url, UriKind.Absolute, out var address) && !Web.IsReachable(address)
                ? new Error(DownloadErrorCode.NetworkUnreachable, "Network is not reachable!")
                : new Error(status == 200 ? DownloadErrorCode.NetworkCommunication : DownloadErrorCode.ConvertErrorCode(status),
                    $"Download error: url='{Url}' status={status} system_errors='{e.Message}'");
        }
        catch (Exception e) { FailToWrite(e); }
    }

    public void FailToWrite(Exception e) => Fail(DownloadErrorCode.FromIOException(e), $"Failed to write file: url='{Url}', message='{e.Message}'");

    // A body that breaks off is the network's fault; other input and output errors are the disk's.
    protected static async ValueTask<int> Read(Stream body, Memory<byte> buffer, CancellationToken patience)
    {
        try { return await body.ReadAsync(buffer, patience).ConfigureAwait(false); }
        catch (IOException e) { throw new HttpRequestException(e.Message, e); }
    }

    protected void Fail(string code, string message) => Error ??= new Error(code, message);

    /// <summary>Tells the caller what has arrived since the last time.</summary>
    public void Report()
    {
        if (OnProgress is null || _reported == Received) return;
        _reported = Received;
        OnProgress((ulong)_reported, (ulong)ContentLength);
    }
}

/// <summary>An answer that is kept in memory: lists and addresses.</summary>
sealed class DataTransfer(Action<byte[]?, Error?> onComplete) : Transfer
{
    const int LargestBody = 64 << 20;

    public byte[]? Data { get; private set; }

    public override void Complete() => onComplete(Error is null ? Data : null, Error);

    protected override async Task Receive(Stream body, Func<CancellationToken> patience)
    {
        using var data = new MemoryStream((int)Math.Min(ContentLength, LargestBody));
        var buffer = ArrayPool<byte>.Shared.Rent(BufferBytes);
        try
        {
            while (await Read(body, buffer, patience()).ConfigureAwait(false) is > 0 and var count)
            {
                Received += count;
                Statistics.Network.Count(count, isContent: false);
                if (Received > LargestBody) throw new HttpRequestException($"The answer is larger than {LargestBody} bytes");
                data.Write(buffer, 0, count);
            }
        }
        finally { ArrayPool<byte>.Shared.Return(buffer); }
        Data = data.ToArray();
    }
}

/// <summary>A file that goes to the disk and is checked against its digest.</summary>
/// <param name="size">No more than this is taken from the service.</param>
/// <param name="place">Brings the checked file to where it belongs.</param>
sealed class FileTransfer(string path, string md5, int size, Func<Error?> place, Action<Error?> onComplete) : Transfer
{
    // Most bundles fit: the network goes on with the next one while a worker checks and stores this one.
    const int InMemory = 1 << 20;

    byte[]? _held;

    public override void Complete() => onComplete(Error);

    protected override async Task Receive(Stream body, Func<CancellationToken> patience)
    {
        if (size <= InMemory)
        {
            _held = ArrayPool<byte>.Shared.Rent(size + 1);
            while (Received <= size && await Read(body, _held.AsMemory((int)Received, size + 1 - (int)Received), patience()).ConfigureAwait(false) is > 0 and var count) Count(count);
            return;
        }
        using var digest = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
        var buffer = ArrayPool<byte>.Shared.Rent(BufferBytes);
        try
        {
            using var file = Create();
            while (await Read(body, buffer, patience()).ConfigureAwait(false) is > 0 and var count)
            {
                if (Received + count > size) break;
                digest.AppendData(buffer, 0, count);
                RandomAccess.Write(file, buffer.AsSpan(0, count), Received);
                Count(count);
            }
        }
        finally { ArrayPool<byte>.Shared.Return(buffer); }
        Check(digest.GetCurrentHash());
    }

    // Nobody else uses the path; a new file costs half of what replacing one does.
    Microsoft.Win32.SafeHandles.SafeFileHandle Create() => File.OpenHandle(path, FileMode.CreateNew, FileAccess.Write, FileShare.None);

    void Count(int bytes)
    {
        Received += bytes;
        Statistics.Network.Count(bytes, isContent: true);
    }

    void Check(ReadOnlySpan<byte> digest)
    {
        var real = Convert.ToHexStringLower(digest);
        if (Received != size || real != md5) Fail(DownloadErrorCode.NetworkMd5Checksum, $"MD5 is differed: url='{Url}' expected_MD5={md5} real_md5={real}");
    }

    public override void Store()
    {
        if (_held is { } held)
        {
            if (Error is null) Check(MD5.HashData(held.AsSpan(0, (int)Math.Min(Received, size))));
            if (Error is null)
            {
                using var file = Create();
                RandomAccess.Write(file, held.AsSpan(0, size), 0);
            }
            ArrayPool<byte>.Shared.Return(held);
            _held = null;
        }
        if (Error is not null) File.Delete(path);
        else if (place() is { } error) Fail(error.Code, error.Message);
    }
}
