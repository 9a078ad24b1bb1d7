namespace Velto;

/// <summary>The game's content as the server gives it: 56 tables, kept on this machine between runs.</summary>
[ChangeEvents(typeof(MasterResponseDto), "On{0}MasterChanged", Flag = "isUpdatedLocal{0}")]
public sealed partial class VeltoMasterDataManager(VeltoDataStorageManager storage) : RecordCache<MasterResponseDto>
{
    const string Hash = "__hash";
    readonly HashSet<string> _soughtInStorage = [];
    bool _isAnyMasterChanged; // since the set was last read

    /// <summary>After all tables of a download have been stored.</summary>
    public event Action? OnAnyMasterChanged;

    /// <summary>Tables that no download of this run brought come from the storage.</summary>
    public MasterResponseDto MasterData
    {
        get
        {
            _isAnyMasterChanged = false;
            return Complete();
        }
    }

    MasterResponseDto Complete()
    {
        if (_soughtInStorage.Count < Slots.Length)
            foreach (var slot in Slots)
                if (_soughtInStorage.Add(slot.Name))
                    slot.SetValue(Record, storage.GetStorage(slot.FieldType, slot.Name));
        return Record;
    }

    public MasterResponseDto GetMasterData() => MasterData;

    public void SaveMasterData(MasterResponseDto? masterData)
    {
        if (masterData is null)
            return;
        Merge(masterData);
        _isAnyMasterChanged |= Slots.Any(slot => slot.GetValue(masterData) is not null);
        if (_isAnyMasterChanged)
            Raise(OnAnyMasterChanged, "any table");
    }

    /// <summary>Tells the server which state of a table is held here. Empty when the table itself is lost, or it would never come again.</summary>
    /// <remarks>Also when the stored hash is another table's: a full disk takes a new hash sooner than a new table.</remarks>
    public string GetHashCode(string key) =>
        Array.Find(Slots, slot => slot.Name == key)?.GetValue(Complete()) is ApiRecord table
        && HashOf(table) is { } hash
        && hash == storage.GetStorage<string>(key + Hash)
            ? hash
            : "";

    public void DeleteMasterData()
    {
        Clear();
        _soughtInStorage.Clear();
        storage.DeleteAllMasterDataStorage();
    }

    protected override void Stored(string slot, ApiRecord table)
    {
        _soughtInStorage.Add(slot);
        storage.SaveStorage(table, slot);
        storage.SaveStorage(HashOf(table), slot + Hash);
        MarkUpdated(slot);
    }

    static string? HashOf(ApiRecord table) => (string?)table.GetType().GetField("hash")!.GetValue(table);
}
