namespace Velto;

/// <summary>Effects to load, and who waits for them.</summary>
public class EffectLoaderInfo
{
    static int _staticId;

    public readonly int id = Interlocked.Increment(ref _staticId);
    public string[]? effectAssetNames;
    public Action? onComplete;
    public Action? onError;
    public Action<float, string>? onProgress;
}
