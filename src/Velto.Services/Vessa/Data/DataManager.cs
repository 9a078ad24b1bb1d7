using Google.Protobuf;
using Marlo;
using State = Vessa.Proto.Data.Types.State;

namespace Vessa;

/// <summary>The list of everything that can be downloaded, kept on this machine and brought up to date by the service.</summary>
/// <remarks>Items stay the same objects through updates; a deleted one stays with that mark.</remarks>
public sealed class DataManager : IDatabase
{
    const string Tag = "Vessa/DataManager",
        DirName = "pdb",
        CacheFileName = "vessacachekqz";

    readonly string _dataPath;
    readonly SecureFile _file;
    readonly Dictionary<string, Item> _assetBundleDictionary = [];
    readonly Dictionary<string, Item> _resourceDictionary = [];
    IList<string> _tags = [];

    internal DataManager(string root, int appId, int version, AESCrypt? crypt)
    {
        _dataPath = FileUtil.UnsafePathCombine(root, DirName, appId, version, CacheFileName);
        _file = new(_dataPath, crypt);
        Open();
    }

    /// <summary>0 when no list is held.</summary>
    public int Revision { get; private set; }

    void Open()
    {
        Replace(new Proto.Database());
        try
        {
            if (_file.Load() is not { } bytes || Parse(bytes) is not { } database)
                return;
            Info(
                $"Read local DB: revision={database.Revision}, tag count={database.Tagname.Count}, AB count={database.AssetBundleList.Count}, resource count={database.ResourceList.Count}"
            );
            Replace(database);
        }
        catch (Exception e)
        {
            Warn("Something was wrong when reading local db: " + e.Message);
            FileUtil.FileDelete(_dataPath);
            Replace(new Proto.Database());
        }
    }

    /// <summary>Takes over a whole list, or the changes since <see cref="Revision"/>. After an error the saved list is in force again.</summary>
    public DownloadError? ApplyToDatabase(byte[] downloadedBytes, bool reset)
    {
        if (Parse(downloadedBytes) is not { } database)
            return new Error(DownloadErrorCode.NetworkUnknownReason, "Failed to deserialize database");
        if (database.Revision == Revision && !reset)
        {
            Info("Local DB is up-to-date: current=" + Revision);
            return null;
        }
        var isWhole = Revision == 0 || reset;
        Info(isWhole ? "Constructing new DB: revison=" + database.Revision : $"Updating DB: revision={Revision} => {database.Revision}");
        try
        {
            if (isWhole)
                Replace(database);
            else
                Merge(database);
        }
        catch (Exception e)
        {
            Warn(
                $"Something was wrong when {(isWhole ? "replacing, and will reset with local db" : "updating, and will read local db again")}: {e.Message}"
            );
            Open();
            return new Error(
                DownloadErrorCode.NetworkUnknownReason,
                isWhole ? "Failed to reset with new data" : "Failed to update with new data"
            );
        }
        return _file.Save(isWhole ? downloadedBytes : Write().ToByteArray());
    }

    // An unknown state could mean anything, so the whole list counts as unreadable.
    internal static Proto.Database? Parse(byte[] bytes)
    {
        try
        {
            var database = Proto.Database.Parser.ParseFrom(bytes);
            return database
                .AssetBundleList.Concat(database.ResourceList)
                .All(static data => data.State is >= State.None and <= State.Delete)
                ? database
                : null;
        }
        catch (InvalidProtocolBufferException)
        {
            return null;
        }
    }

    void Replace(Proto.Database database)
    {
        _assetBundleDictionary.Clear();
        _resourceDictionary.Clear();
        foreach (var data in database.AssetBundleList)
            _assetBundleDictionary.Add(data.Name, Create(data, database.Tagname));
        foreach (var data in database.ResourceList)
            _resourceDictionary.Add(data.Name, Create(data, database.Tagname));
        Link(database);
        Revision = database.Revision;
        _tags = database.Tagname;
    }

    void Merge(Proto.Database database)
    {
        Merge(_assetBundleDictionary, database.AssetBundleList, database.Tagname);
        Merge(_resourceDictionary, database.ResourceList, database.Tagname);
        Link(database);
        Revision = database.Revision;
        _tags = database.Tagname;
    }

    static void Merge(Dictionary<string, Item> items, IEnumerable<Proto.Data> changes, IList<string> tags)
    {
        foreach (var data in changes)
        {
            if (!items.TryGetValue(data.Name, out var item))
                items.Add(data.Name, Create(data, tags));
            else
            {
                if (data.State == State.Add)
                    Warn("Record already exists but state is 'ADD': " + data.Name);
                item.SetData(data, tags);
            }
        }
    }

    static Item Create(Proto.Data data, IList<string> tags)
    {
        var item = new Item();
        item.SetData(data, tags);
        return item;
    }

    void Link(Proto.Database database)
    {
        var items = _assetBundleDictionary.Values.ToDictionary(static item => item.id);
        foreach (var data in database.AssetBundleList)
            _assetBundleDictionary[data.Name].SetDependencies(data, items);
        foreach (var item in _assetBundleDictionary.Values)
            item.Forget(); // what they need may need something else now
    }

    Proto.Database Write()
    {
        var places = _tags.Select(static (tag, place) => (tag, place)).ToDictionary();
        var database = new Proto.Database { Revision = Revision };
        database.AssetBundleList.Add(_assetBundleDictionary.Values.Select(item => item.Write(places)));
        database.ResourceList.Add(_resourceDictionary.Values.Select(item => item.Write(places)));
        database.Tagname.Add(_tags);
        return database;
    }

    /// <summary>In any letter case. None for a deleted item, or one that needs a deleted item, unless that is allowed.</summary>
    public Item? GetAssetBundleItemByName(string name, bool allowDeleted = false) =>
        GetItemByName(_assetBundleDictionary, VessaUtil.FastToLower(name), allowDeleted);

    public Item? GetResourceItemByName(string name, bool allowDeleted = false) => GetItemByName(_resourceDictionary, name, allowDeleted);

    static Item? GetItemByName(Dictionary<string, Item> items, string name, bool allowDeleted)
    {
        if (!items.TryGetValue(name, out var item) || allowDeleted || VessaManager.AllowDeleted || item.IsValid)
            return item;
        Warn("Trying to use item with deleted flag (maybe dependencies): " + name);
        return null;
    }

    /// <summary>Those that carry every given tag.</summary>
    public HashSet<Item> GetAssetBundleItemsByTag(IList<string> tags) => ByTag(_assetBundleDictionary, tags);

    public HashSet<Item> GetResourceItemsByTag(IList<string> tags) => ByTag(_resourceDictionary, tags);

    static HashSet<Item> ByTag(Dictionary<string, Item> items, IList<string> tags) =>
        [.. Offered(items).Where(item => tags.All(item.tags.Contains))];

    /// <summary>Where the cache keeps the files of all that the list offers.</summary>
    internal HashSet<string> GetBuckets() =>
        [
            .. Offered(_assetBundleDictionary).Select(static item => VessaCaching.Bucket(item, isResource: false)),
            .. Offered(_resourceDictionary).Select(static item => VessaCaching.Bucket(item, isResource: true)),
        ];

    static IEnumerable<Item> Offered(Dictionary<string, Item> items) => items.Values.Where(static item => item.state != State.Delete);

    public HashSet<Item> GetDeletedAssetBundleItems() => Deleted(_assetBundleDictionary);

    public HashSet<Item> GetDeletedResourceItems() => Deleted(_resourceDictionary);

    static HashSet<Item> Deleted(Dictionary<string, Item> items) => [.. items.Values.Where(static item => item.state == State.Delete)];

    public string[] GetAllAssetBundleNames() => Names(_assetBundleDictionary);

    public string[] GetAllResourceNames() => Names(_resourceDictionary);

    static string[] Names(Dictionary<string, Item> items) => [.. Offered(items).Select(static item => item.name)];

    public long GetTotalAssetBundlesSize(IList<string> names) => names.Sum(name => GetAssetBundleItemByName(name)?.size ?? 0L);

    public long GetTotalResourcesSize(IList<string> names) => names.Sum(name => GetResourceItemByName(name)?.size ?? 0L);

    static void Info(string text) => VessaManager.Logger.Log(LogLevel.Info, Tag, text);

    static void Warn(string text) => VessaManager.Logger.Log(LogLevel.Warning, Tag, text);
}
