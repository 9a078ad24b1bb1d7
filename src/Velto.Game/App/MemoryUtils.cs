using System.Diagnostics;
using System.Runtime;

namespace Velto;

/// <summary>Frees memory at moments when nobody notices, and notes what it gained.</summary>
public static class MemoryUtils
{
    /// <param name="inBackground">The picture goes on meanwhile, and the gain shows only later.</param>
    public static void GCCollect(string label, bool inBackground = false)
    {
        if (Engine.Current.Display is null)
            return; // no picture that could stutter later, and other games may share the process
        // Left alone, the collector may turn this or a later collection into one that stops the picture for a tenth of a second.
        GCSettings.LatencyMode = inBackground ? GCLatencyMode.SustainedLowLatency : GCLatencyMode.Interactive;
        var before = GetGCTotalMemorySize();
        var watch = Stopwatch.StartNew();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: !inBackground);
        watch.Stop();
        Log.Info(
            FormattableString.Invariant(
                $"{label}[GC COLLECT] {before:#,0} -> {GetGCTotalMemorySize():#,0}Kb time:{watch.ElapsedMilliseconds}ms"
            )
        );
    }

    /// <summary>In KB.</summary>
    public static long GetGCTotalMemorySize() => GC.GetTotalMemory(forceFullCollection: false) / 1024;
}
