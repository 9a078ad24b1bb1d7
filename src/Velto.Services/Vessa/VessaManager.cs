using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using Marlo;
using MD5 = Marlo.MD5;

namespace Vessa;

/// <summary>Everything about assets that the game downloads while it runs: the list of them, the downloads, the cache, and the bundles in memory.</summary>
/// <remarks>For the scene's thread; callbacks come there too.</remarks>
public static class VessaManager
{
    public const string Version = "1.2.2";

    /// <summary>The form in which the client keeps its files: 1.2.2, a byte for each.</summary>
    public const int SaveVersion = 0x10202;
    const string Tag = "Vessa/VessaManager",
        SceneObjectName = "Vessa";

    /// <summary>What belongs to one running game.</summary>
    sealed class Session
    {
        public VessaSettings? Settings;
        public ILogger Logger = new EngineLogger();
        public bool AllowDeleted;
        public DateTime DbUpdateTimeAfterStartup;
        public DataManager? DataManager;
        public VessaAPI? API;
        public VessaCaching? Caching;
        public ILoader<Bundle>? AssetBundleLoader;
        public VessaResourceLoader? ResourceLoader;
        public Downloader? Downloader;
        public LoadExecutor? LoadExecutor;
        public AssetBundleManager? Bundles;
        public SceneObject? Home;
    }

    static readonly ConditionalWeakTable<Engine, Session> Sessions = [];
    static Session Now => Sessions.GetOrCreateValue(Engine.Current);

    static T Ready<T>(T? part) =>
        part ?? throw new InvalidOperationException("The asset client is not set up yet: call VessaManager.Setup first.");

    /// <summary>The library's own parts.</summary>
    internal static class Internal
    {
        public static bool IsReady => Now is { Settings: not null, Caching.IsReady: true };
        public static DataManager DataManager => Ready(Now.DataManager);
        public static VessaAPI API => Ready(Now.API);
        public static VessaCaching Caching => Ready(Now.Caching);
        public static LoadExecutor LoadExecutor => Ready(Now.LoadExecutor);

        /// <summary>Carries the client's components.</summary>
        public static SceneObject VessaSceneObject => Now.Home.Live ?? (Now.Home = new(SceneObjectName, Engine.Current.Root));
    }

    public static ILogger Logger
    {
        get => Now.Logger;
        set => Now.Logger = value;
    }
    public static ILoader<Bundle> AssetBundleLoader => Ready(Now.AssetBundleLoader);

    /// <summary>None while only bundles are cached.</summary>
    public static IResourceLoader? ResourceLoader => Now.ResourceLoader;
    public static IDatabase Database => Internal.DataManager;
    public static ICaching Caching => Internal.Caching;
    public static IExecutor DownloadExecutor => Ready(Now.Downloader);
    public static bool IsSetUp => Now.Settings is not null;
    public static bool IsDownloading => Now.Downloader.Live is { } downloader && downloader.ExecutingCount + downloader.QueuedCount > 0;
    public static IExecutor LoadExecutor => Internal.LoadExecutor;
    public static int DbRevision => Now.DataManager?.Revision ?? 0;

    /// <summary>When the list was last brought up to date in this run.</summary>
    public static DateTime DbUpdateTimeAfterStartup => Now.DbUpdateTimeAfterStartup;

    /// <summary>Lets deleted assets be found as well.</summary>
    public static bool AllowDeleted
    {
        get => Now.AllowDeleted;
        set => Now.AllowDeleted = value;
    }

    /// <summary>False when it is set up already and <paramref name="reset"/> is not wanted. A new set-up keeps loaded bundles and running downloads.</summary>
    public static bool Setup(VessaSettings? settings, bool reset)
    {
        var now = Now;
        if (now.Settings is not null && !reset)
            return false;
        if (settings is null)
        {
            Logger.Log(LogLevel.Error, Tag, "Settings not found!");
            return false;
        }
        var previous = now.Settings;
        if (previous is null)
        {
            var home = Internal.VessaSceneObject;
            now.Downloader = home.Add<Downloader>();
            now.LoadExecutor = home.Add<LoadExecutor>();
            now.Bundles = home.Add<AssetBundleManager>();
        }
        Logger.Log(
            LogLevel.Info,
            Tag,
            $"Setup {settings.appId} with: version={settings.version}, max DL={settings.maxParallelDownload}, max Load={settings.maxParallelLoad}, caching type={(int)settings.cachingType}"
        );
        now.Settings = settings;
        var crypt =
            settings.aesKey.Length == 0
                ? null
                : new AESCrypt(
                    settings.aesKey,
                    MD5.HashBytes(Bytes.StringToByteArray(settings.aesSeed)),
                    128,
                    CipherMode.CBC,
                    PaddingMode.PKCS7
                );
        now.DataManager = new(FileUtil.GetDatabaseRoot(), settings.appId, settings.version, crypt);
        now.API = new(settings, now.Downloader!);
        if (now.Caching is null || previous?.cachingType != settings.cachingType)
        {
            var root = FileUtil.GetCachePath();
            switch (settings.cachingType)
            {
                case CachingType.EngineDefault:
                    var caching = new EngineCaching(root, settings.appId);
                    now.Caching = caching;
                    now.AssetBundleLoader = new EngineAssetBundleLoader(caching);
                    now.ResourceLoader = null;
                    break;
                case CachingType.VessaAutoDelete or CachingType.VessaFullCache:
                    now.Caching = new(root, settings.appId, isAutoDelete: settings.cachingType == CachingType.VessaAutoDelete);
                    now.AssetBundleLoader = new VessaAssetBundleLoader(now.Caching);
                    now.ResourceLoader = new(now.Caching);
                    break;
                default:
                    throw new NotImplementedException($"There is no cache of the type {settings.cachingType}.");
            }
        }
        now.Bundles!.DefaultUnloadAll = settings.unloadAll;
        now.Downloader!.MaxParallel = settings.maxParallelDownload;
        now.LoadExecutor!.MaxParallel = settings.maxParallelLoad;
        VersionChecker.Check(SaveVersion);
        return true;
    }

    /// <summary>Brings the list of assets up to date; from scratch with <paramref name="reset"/>.</summary>
    public static void StartDbUpdate(Action<DownloadError?>? onComplete, bool reset = false)
    {
        var now = Now;
        var database = Internal.DataManager;
        var revision = reset ? 0 : database.Revision;
        Internal.API.GetDatabaseDiff(
            revision,
            (bytes, error) =>
            {
                if (error is null && database != now.DataManager)
                    error = new Error(DownloadErrorCode.NetworkCancel, "The client was set up anew before the list came");
                if (error is null)
                {
                    now.DbUpdateTimeAfterStartup = DateTime.Now;
                    error = database.ApplyToDatabase(bytes!, reset: revision == 0);
                }
                Safely(() => onComplete?.Invoke(error));
            }
        );
    }

    /// <summary>Answers whether the list is the service's latest, the service's revision and an error; look at the error first.</summary>
    public static void IsLatestDb(Action<bool, int, DownloadError?> onComplete) =>
        Internal.API.GetLatestRevision(
            (revision, error) => Safely(() => onComplete(error is not null || revision < 1 || revision == DbRevision, revision, error))
        );

    /// <summary>Loads a bundle and all it needs. The result stops it again; -1 for an unknown name, which answers at once.</summary>
    public static int LoadAssetBundle(string name, Action<IAssetOperator?, LoadError?>? onComplete, OnDownloadProgress? onProgress = null)
    {
        if (Internal.DataManager.GetAssetBundleItemByName(name) is { } item)
            return Ready(Now.Bundles).LoadAssetBundle(item, (loaded, error) => Safely(() => onComplete?.Invoke(loaded, error)), onProgress);
        Safely(() => onComplete?.Invoke(null, Error.CreateDatabaseNotFoundError(name)));
        return -1;
    }

    /// <param name="onComplete">Called after the last one; at once for an empty list.</param>
    public static int[] LoadAssetBundle(
        IList<string> names,
        Action<string, IAssetOperator?, LoadError?>? onPartialComplete,
        Action? onComplete,
        OnDownloadProgress? onProgress = null
    )
    {
        var left = names.Count;
        if (left == 0)
            onComplete?.Invoke();
        return
        [
            .. names.Select(name =>
                LoadAssetBundle(
                    name,
                    (loaded, error) =>
                    {
                        onPartialComplete?.Invoke(name, loaded, error);
                        if (--left == 0)
                            onComplete?.Invoke();
                    },
                    onProgress
                )
            ),
        ];
    }

    public static bool CancelLoadingAssetBundle(int requestId) => Ready(Now.Bundles).CancelLoadingAssetBundle(requestId);

    public static bool SetTopPriorityLoadingAssetBundle(int requestId) => Ready(Now.Bundles).SetRequestTopPriority(requestId);

    public static bool UnloadAssetBundle(string name) => Ready(Now.Bundles).UnloadAssetBundle(name);

    /// <summary>False while the bundle is loaded.</summary>
    public static bool DeleteAssetBundleCache(string name) =>
        !Ready(Now.Bundles).IsLoaded(name) && Internal.Caching.DeleteAssetBundleCached(name);

    public static bool DeleteResourceCache(string name) => Internal.Caching.DeleteResourceCached(name);

    /// <summary>Deletes, in the background, the files that the list doesn't name any more. What is in use stays until the next time.</summary>
    public static void DeleteAllUnused()
    {
        var caching = Internal.Caching;
        var named = Internal.DataManager.GetBuckets();
        if (named.Count == 0)
            return; // the delivery is in trouble, and the player would fetch the whole world again
        Task.Run(() => caching.DeleteOthers(named));
    }

    public static bool IsAssetBundleExists(string name) =>
        Internal.DataManager.GetAssetBundleItemByName(name, allowDeleted: true) is { IsValid: true };

    public static bool IsResourceExists(string name) =>
        Internal.DataManager.GetResourceItemByName(name, allowDeleted: true) is { IsValid: true };

    /// <summary>Bundles that carry every given tag.</summary>
    public static HashSet<string> GetAssetBundleNamesByTag(IList<string> tags, bool includeDependencies) =>
        [
            .. Internal
                .DataManager.GetAssetBundleItemsByTag(tags)
                .SelectMany(item => includeDependencies ? item.GetFamily() : [item])
                .Select(static item => item.name),
        ];

    public static HashSet<string> GetAssetBundleNamesByTag(string tag, bool includeDependencies) =>
        GetAssetBundleNamesByTag([tag], includeDependencies);

    public static HashSet<string> GetResourceNamesByTag(IList<string> tags) =>
        [.. Internal.DataManager.GetResourceItemsByTag(tags).Select(static item => item.name)];

    public static HashSet<string> GetResourceNamesByTag(string tag) => GetResourceNamesByTag([tag]);

    public static string[]? GetAllDependenciesOfAssetBundle(string name)
    {
        if (Internal.DataManager.GetAssetBundleItemByName(name) is { } item)
            return item.AllDependentNames;
        Logger.Log(LogLevel.Warning, Tag, $"GetAllDependenciesOfAssetBundle: '{name}' does not exsists in local database");
        return null;
    }

    /// <summary>Bytes still to be fetched for the bundles and all they need, each counted once.</summary>
    public static long GetTotalAssetBundlesSizeToDownload(IList<string> names) =>
        names
            .Select(static name => Internal.DataManager.GetAssetBundleItemByName(name))
            .OfType<Item>()
            .Where(static item => item.IsValid)
            .SelectMany(static item => item.GetFamily())
            .Distinct()
            .Sum(static item => (long)GetAssetBundleSizeToDownload(item));

    public static int GetAssetBundleSizeToDownload(Item item) => Internal.Caching.IsLatestAssetBundleCached(item) ? 0 : item.size;

    public static long GetTotalResourcesSizeToDownload(IList<string> names) =>
        names
            .Select(static name => Internal.DataManager.GetResourceItemByName(name))
            .OfType<Item>()
            .Where(static item => item.IsValid)
            .Sum(static item => (long)GetResourceSizeToDownload(item));

    public static int GetResourceSizeToDownload(Item item) => Internal.Caching.IsLatestResourceCached(item) ? 0 : item.size;

    /// <summary>A caller's failing answer must not stop the others.</summary>
    internal static void Safely(Action callback)
    {
        try
        {
            callback();
        }
        catch (Exception e)
        {
            Logger.Log(LogLevel.Error, Tag, "A callback failed: " + e);
        }
    }
}
