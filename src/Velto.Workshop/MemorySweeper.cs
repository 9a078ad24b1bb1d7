using System.Runtime.InteropServices;

namespace Velto.Workshop;

/// <summary>While it lives, memory that nobody uses goes back to the system whenever the process has grown large.</summary>
/// <remarks>Left alone, the collector and the C library both hoard what large pictures and sounds have freed: more than all that is in use.</remarks>
sealed class MemorySweeper : IDisposable
{
    const long LARGE = 1300L << 20,
        WORTH_SWEEPING = 200L << 20;
    static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    readonly ManualResetEventSlim _ended = new();

    // A thread of its own: the pool's are all at work.
    public MemorySweeper() => new Thread(Watch) { IsBackground = true, Name = "Sweeper" }.Start();

    void Watch()
    {
        var limit = LARGE;
        while (!_ended.Wait(Pause))
        {
            if (Environment.WorkingSet < limit)
                continue;
            Sweep();
            limit = Math.Max(LARGE, Environment.WorkingSet + WORTH_SWEEPING);
        }
    }

    static unsafe void Sweep()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // Only the GNU library has it, and needs it.
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }

    public void Dispose() => _ended.Set();
}
