using System.Runtime.CompilerServices;

namespace Vessa;

/// <summary>Sets the client up with the values on its scene object, for scenes that run without the game. There is one at a time; it stays through all scenes.</summary>
/// <remarks>Fill the fields while the object is inactive.</remarks>
[Spare]
public sealed class SetupHelper : Component
{
    static readonly ConditionalWeakTable<Engine, SetupHelper> Instances = [];

    /// <summary>Brings the list of assets up to date as well.</summary>
    public bool autoDbUpdate = true;

    /// <summary>Bytes; 0 is without limit.</summary>
    public int maximumAvailableDiskSpace;

    /// <summary>Seconds after which an unused asset may go; 0 is never.</summary>
    public int expirationDelay;
    public bool allowDeleted;
    public VessaSettings Settings = new();
    bool _isSetUp;

    public static bool HasInstance => Instances.TryGetValue(Engine.Current, out _);

    /// <summary>A new one when there is none.</summary>
    public static SetupHelper Instance =>
        Instances.TryGetValue(Engine.Current, out var instance)
            ? instance
            : Engine.Current.Root.AllBelow<SetupHelper>().FirstOrDefault() ?? VessaManager.Internal.VessaSceneObject.Add<SetupHelper>();

    /// <summary>The update has come to its end, well or not.</summary>
    public bool IsAutoUpdateFinished { get; private set; }
    public bool IsReady => _isSetUp && VessaManager.DbRevision >= 1 && VessaManager.Caching.IsReady;

    protected override void OnWake()
    {
        if (!Instances.TryAdd(Engine.Current, this))
        {
            Destroy();
            return;
        }
        Object.Parent = Engine.Current.Root;
        VessaManager.Setup(Settings, reset: false);
        if (Settings.cachingType != CachingType.VessaFullCache)
        {
            VessaManager.Caching.MaximumAvailableDiskSpace = maximumAvailableDiskSpace;
            VessaManager.Caching.ExpirationDelay = expirationDelay;
        }
        VessaManager.AllowDeleted = allowDeleted;
        if (autoDbUpdate)
            VessaManager.StartDbUpdate(_ => IsAutoUpdateFinished = true);
        _isSetUp = true;
    }

    protected override void OnDestroyed()
    {
        if (Instances.TryGetValue(Engine.Current, out var instance) && instance == this)
            Instances.Remove(Engine.Current);
    }
}
