using System.Buffers;

namespace Vessa;

/// <summary>An answer that is kept in memory: lists and addresses.</summary>
sealed class DataTransfer(Action<byte[]?, Error?> onComplete) : Transfer
{
    const int LargestBody = 64 << 20;

    public byte[]? Data { get; private set; }

    public override void Complete() => onComplete(Error is null ? Data : null, Error);

    protected override void FailToStore(Exception e) =>
        Fail(DownloadErrorCode.IOUnknownReason, $"Unknown error: url='{Url}' exception_msg='{e.Message}'");

    protected override async Task Receive(Stream body, Func<CancellationToken> patience)
    {
        using var data = new MemoryStream((int)Math.Min(ContentLength, BufferBytes));
        var buffer = ArrayPool<byte>.Shared.Rent(BufferBytes);
        try
        {
            while (await Read(body, buffer, patience()).ConfigureAwait(false) is > 0 and var count)
            {
                Received += count;
                Statistics.Network.Count(count, isContent: false);
                if (Received > LargestBody)
                    throw new HttpRequestException($"The answer is larger than {LargestBody} bytes");
                data.Write(buffer, 0, count);
            }
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(buffer);
        }
        Data = data.ToArray();
    }
}
