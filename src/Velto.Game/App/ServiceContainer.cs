namespace Velto;

/// <summary>Where every part of the game finds the others: one set of managers for the whole run, made at the first use.</summary>
public sealed class ServiceContainer : ConstructableBehaviour
{
    const int DEFAULT_TIMEOUT = 20;

    // A game lives on one thread, so that several can run side by side.
    [ThreadStatic]
    static ServiceContainer? _instance;

    readonly VeltoMasterDataApiManager _veltoMasterDataApiManager = new();
    readonly VeltoMasterDataManager _veltoMasterDataManager;
    readonly VeltoUserDataApiManager _veltoUserDataApiManager = new();
    readonly VeltoUserDataManager _veltoUserDataManager = new();
    readonly VeltoDataStorageManager _veltoDataStorageManager = new(VeltoConfig.SHARED_SECRET);
    readonly VeltoNativePlatformDataManager _veltoNativePlatformDataManager = new();
    readonly VeltoApiCustomSerializer _veltoApiSerializer = new();
    readonly VeltoMasterToDictionaryManager _veltoMasterToDictionaryManager = new();
    readonly Lock _lock = new();
    VeltoNativePlatformManager? _veltoNativePlatformManager;
    WorkManager? _workManager;
    ApiConnectionManager? _apiConnectionManager;

    public ServiceContainer() => _veltoMasterDataManager = new(_veltoDataStorageManager);

    public static ServiceContainer Instance =>
        _instance.Live ?? new SceneObject(nameof(ServiceContainer), Engine.Current.Root).Add<ServiceContainer>();

    public static VeltoMasterDataApiManager VeltoMasterDataApiManager => Instance._veltoMasterDataApiManager;
    public static VeltoMasterDataManager VeltoMasterDataManager => Instance._veltoMasterDataManager;
    public static VeltoUserDataApiManager VeltoUserDataApiManager => Instance._veltoUserDataApiManager;
    public static VeltoUserDataManager VeltoUserDataManager => Instance._veltoUserDataManager;
    public static VeltoDataStorageManager VeltoDataStorageManager => Instance._veltoDataStorageManager;
    public static VeltoNativePlatformManager VeltoNativePlatformManager => Mine(ref Instance._veltoNativePlatformManager);
    public static VeltoNativePlatformDataManager VeltoNativePlatformDataManager => Instance._veltoNativePlatformDataManager;
    public static WorkManager WorkManager => Mine(ref Instance._workManager);
    public static ApiConnectionManager ApiConnectionManager => Mine(ref Instance._apiConnectionManager);
    public static VeltoApiSerializer VeltoApiSerializer => Instance._veltoApiSerializer;
    public static VeltoMasterToDictionaryManager VeltoMasterToDictionaryManager => Instance._veltoMasterToDictionaryManager;

    protected override bool OnConstruct()
    {
        // Its parts ask for the container while they are made.
        _instance = this;
        VeltoApiClient.Init(VeltoConfig.SHARED_SECRET, DEFAULT_TIMEOUT);
        VeltoNativePlatformManager.Init();
        return true;
    }

    /// <summary>Waits until no other thread holds it.</summary>
    public bool ObtainLock()
    {
        lock (_lock)
            return true;
    }

    // Asked for again while it is being made, it is found on the object.
    static T Mine<T>(ref T? held)
        where T : Component, new() => held ?? (held = Instance.Object.GetOrAdd<T>());
}
