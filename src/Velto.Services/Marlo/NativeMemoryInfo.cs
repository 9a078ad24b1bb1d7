namespace Marlo;

/// <summary>For the log around garbage collections.</summary>
public static class NativeMemoryInfo
{
    /// <summary>Bytes that the game holds in memory, as the system counts them.</summary>
    public static uint GetAppUsedMemorySize() => (uint)Math.Min(uint.MaxValue, Environment.WorkingSet);
}
