namespace Marlo;

/// <summary>Tells when the machine runs short of memory, so that caches can be given up.</summary>
public sealed class MemoryWarningReciever : Component
{
    const float CheckSeconds = 10;

    [ThreadStatic]
    static MemoryWarningReciever? _instance;
    double _nextCheck = CheckSeconds;
    bool _short;

    public static MemoryWarningReciever? Instance => _instance.Live;

    public event Action? OnMemoryWarning;

    /// <summary>The first receiver stays for the whole run, later ones go.</summary>
    protected override void OnWake()
    {
        if (Instance is null)
        {
            _instance = this;
            Object.Parent = Engine.Current.Root;
        }
        else
            Object.Destroy();
    }

    protected override void OnFrame()
    {
        if (Clock.RealNow < _nextCheck)
            return;
        _nextCheck = Clock.RealNow + CheckSeconds;
        var memory = GC.GetGCMemoryInfo();
        var isShort = memory.MemoryLoadBytes > memory.HighMemoryLoadThresholdBytes;
        if (isShort && !_short)
            DidReceiveMemoryWarning("");
        _short = isShort;
    }

    public void DidReceiveMemoryWarning(string message) => OnMemoryWarning?.Invoke();

    public void Destory()
    {
        if (Instance == this)
            _instance = null;
    }
}
