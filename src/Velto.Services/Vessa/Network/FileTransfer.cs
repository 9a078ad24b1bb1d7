using System.Buffers;
using System.Security.Cryptography;

namespace Vessa;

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
            while (
                Received <= size
                && await Read(body, _held.AsMemory((int)Received, size + 1 - (int)Received), patience()).ConfigureAwait(false)
                    is > 0
                        and var count
            )
                Count(count);
            return;
        }
        using var digest = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
        var buffer = ArrayPool<byte>.Shared.Rent(BufferBytes);
        try
        {
            using var file = Create();
            while (await Read(body, buffer, patience()).ConfigureAwait(false) is > 0 and var count)
            {
                if (Received + count > size)
                    break;
                digest.AppendData(buffer, 0, count);
                RandomAccess.Write(file, buffer.AsSpan(0, count), Received);
                Count(count);
            }
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(buffer);
        }
        Check(digest.GetCurrentHash());
    }

    // Nobody else uses the path; a new file costs half of what replacing one does.
    Microsoft.Win32.SafeHandles.SafeFileHandle Create()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!); // somebody may have cleaned up
        return File.OpenHandle(path, FileMode.CreateNew, FileAccess.Write, FileShare.None);
    }

    protected override void FailToStore(Exception e) =>
        Fail(DownloadErrorCode.FromIOException(e), $"Failed to write file: path='{path}', message='{e.Message}");

    void Count(int bytes)
    {
        Received += bytes;
        Statistics.Network.Count(bytes, isContent: true);
    }

    void Check(ReadOnlySpan<byte> digest)
    {
        var real = Convert.ToHexStringLower(digest);
        if (Received != size || real != md5)
            Fail(DownloadErrorCode.NetworkMd5Checksum, $"MD5 is differed: url='{Url}' expected_MD5={md5} real_md5={real}");
    }

    public override void Store()
    {
        try
        {
            if (Error is null && _held is { } held)
            {
                Check(MD5.HashData(held.AsSpan(0, (int)Math.Min(Received, size))));
                if (Error is null)
                {
                    using var file = Create();
                    RandomAccess.Write(file, held.AsSpan(0, size), 0);
                }
            }
            if (Error is null && place() is { } error)
                Fail(error.Code, error.Message);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            FailToStore(e);
        }
        // On a full disk each further try would take from the room that the player has just made.
        if (Error is not null)
            FileUtil.FileDelete(path);
        if (_held is not null)
            ArrayPool<byte>.Shared.Return(_held);
        _held = null;
    }
}
