namespace Velto;

/// <summary>Turns the server's records into those that rules and screens read. There is one for each feature, for the whole run.</summary>
public abstract class AbsDataManager
{
    /// <summary>Records by their ids; of two with the same id the later counts. A faulty row is reported and left out, so that it costs only itself.</summary>
    protected static Dictionary<string, V> ById<R, V>(IEnumerable<R?>? rows, Func<R, V?> convert, Func<V, string?> id)
        where R : class
        where V : class
    {
        var records = new Dictionary<string, V>();
        foreach (var row in rows ?? [])
        {
            if (row is null)
                continue;
            try
            {
                if (convert(row) is { } record && id(record) is { Length: > 0 } key)
                    records[key] = record;
            }
            catch (Exception e)
            {
                Log.Error($"A row can't be read: {row}", e);
            }
        }
        return records;
    }
}

/// <summary>A data manager whose records have ids. This one builds them anew at every question: for short lists only.</summary>
public abstract class AbsDictionaryDataManager<K, V> : AbsDataManager
    where K : notnull
    where V : class
{
    public virtual V? GetData(K? id) => id is null ? null : LoadData()?.GetValueOrDefault(id);

    /// <summary>A new list, in the server's order.</summary>
    public virtual List<V> GetAllDataList() => [.. LoadData()?.Values ?? Enumerable.Empty<V>()];

    public virtual bool IsEmptyData() => LoadData() is not { Count: > 0 };

    public virtual bool IsContainData(K? id) => GetData(id) is not null;

    protected abstract Dictionary<K, V>? LoadData();
}

/// <summary>Keeps its records until one of the server's tables or answers that they come from has changed.</summary>
/// <remarks>Everybody gets the same records: whoever wants to change one makes a copy.</remarks>
public abstract class AbsCachedDictionaryDataManager<K, V> : AbsDictionaryDataManager<K, V>
    where K : notnull
    where V : class
{
    Dictionary<K, V>? _cachedDataMap;

    protected AbsCachedDictionaryDataManager() =>
        RegisterDataDependency(ServiceContainer.VeltoMasterDataManager, ServiceContainer.VeltoUserDataManager);

    /// <summary>Builds all records now, so that the first screen need not wait.</summary>
    public void Init() => _cachedDataMap = LoadData();

    public override V? GetData(K? id) => id is null ? null : LoadCachedData()?.GetValueOrDefault(id);

    public override List<V> GetAllDataList() => [.. LoadCachedData()?.Values ?? Enumerable.Empty<V>()];

    public override bool IsEmptyData() => LoadCachedData() is not { Count: > 0 };

    protected Dictionary<K, V>? LoadCachedData() => _cachedDataMap ??= LoadData();

    /// <summary>Subscribes <see cref="ClearCachedData"/> to the changes of everything that the records are built from.</summary>
    protected abstract void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user);

    /// <summary>A manager that sorts its records further drops those lists here too.</summary>
    protected virtual void ClearCachedData() => _cachedDataMap = null;
}
