using System.Threading.Channels;

namespace Velto.Server;

/// <summary>Frames on their way to one connection. One that falls too far behind is closed, rather than served with gaps.</summary>
sealed class Outbox
{
    const int MostFrames = 8192,
        MostBytes = 8 << 20;

    readonly Channel<byte[]> _frames = Channel.CreateBounded<byte[]>(MostFrames);
    readonly CancellationTokenSource _overflow = new();
    int _bytes;

    public CancellationToken Overflowed => _overflow.Token;

    public void Add(byte[] frame)
    {
        if (Interlocked.Add(ref _bytes, frame.Length) > MostBytes || _frames.Reader.Count == MostFrames)
            _overflow.CancelAsync(); // not on this thread, which holds its service's lock
        else if (!_overflow.IsCancellationRequested)
            _frames.Writer.TryWrite(frame);
    }

    public void Close() => _frames.Writer.TryComplete();

    public async IAsyncEnumerable<byte[]> TakeAll([System.Runtime.CompilerServices.EnumeratorCancellation] CancellationToken end)
    {
        await foreach (var frame in _frames.Reader.ReadAllAsync(end))
        {
            Interlocked.Add(ref _bytes, -frame.Length);
            yield return frame;
        }
    }
}
