using Silk.NET.OpenGL;

namespace Velto;

/// <summary>The graphics memory for the corners of a few frames, written in turns.</summary>
/// <remarks>Asking the driver for fresh memory in each frame takes longer than all else that flat drawing does.</remarks>
sealed unsafe class VertexStream(GL gl)
{
    const int FRAMES = 3,
        SMALLEST_ROOM = 16384;
    const ulong PATIENCE = 5_000_000_000; // nanoseconds

    // Each tells when the card has drawn the frame that last used that part.
    readonly nint[] _fences = new nint[FRAMES];
    int _frame,
        _room,
        _used;

    public uint Buffer { get; } = gl.GenBuffer();

    /// <returns>The number of the first of them in the buffer.</returns>
    public int Write(ReadOnlySpan<FlatVertex> corners)
    {
        if (corners.IsEmpty)
            return 0;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, Buffer);
        if (_used + corners.Length > _room)
            Grow(_used + corners.Length);
        var first = _frame * _room + _used;
        var to = gl.MapBufferRange(
            BufferTargetARB.ArrayBuffer,
            first * sizeof(FlatVertex),
            (nuint)(corners.Length * sizeof(FlatVertex)),
            MapBufferAccessMask.WriteBit | MapBufferAccessMask.UnsynchronizedBit
        );
        if (to is null)
            throw new InvalidOperationException($"No graphics memory for {corners.Length} corners: {gl.GetError()}.");
        corners.CopyTo(new(to, corners.Length));
        gl.UnmapBuffer(BufferTargetARB.ArrayBuffer);
        _used += corners.Length;
        return first;
    }

    // What was drawn from the old memory keeps it for as long as it is needed.
    void Grow(int needed)
    {
        _room = Math.Max(SMALLEST_ROOM, needed * 3 / 2);
        _used = 0;
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(FRAMES * _room * sizeof(FlatVertex)), null, BufferUsageARB.StreamDraw);
    }

    public void EndFrame()
    {
        _fences[_frame] = gl.FenceSync(SyncCondition.SyncGpuCommandsComplete, SyncBehaviorFlags.None);
        _frame = (_frame + 1) % FRAMES;
        _used = 0;
        if (_fences[_frame] == 0)
            return;
        gl.ClientWaitSync(_fences[_frame], SyncObjectMask.Bit, PATIENCE);
        gl.DeleteSync(_fences[_frame]);
    }
}
