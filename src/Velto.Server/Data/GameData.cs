using System.Collections;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Velto.Server;

/// <summary>All that the game is made of, as read from gamedata/: the master tables and what only the services know.</summary>
public sealed class GameData
{
    static readonly VeltoApiSerializer Serializer = new();

    readonly Dictionary<Type, IDictionary> _byId = [];
    readonly Dictionary<(string Table, string Id), Place> _places = [];
    Dictionary<string, (string Hash, byte[] Bytes)> _packed = [];

    GameData(string folder) => Folder = folder;

    public string Folder { get; }
    public MasterResponseDto Master { get; } = new();
    public ServerTables Own { get; } = new();

    /// <summary>Where the player lives.</summary>
    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    /// <summary>How far the clock by which the tables' hours stand is ahead of UTC, in milliseconds.</summary>
    public long Offset { get; set; } = DateUtils.JAPAN;
    public IReadOnlyList<Finding> Faults { get; private set; } = [];

    /// <summary>Changes whenever any table does, so that a client knows when to ask again.</summary>
    public string Version { get; private set; } = "";

    /// <summary>Reads everything. Faults are kept rather than thrown, so that one run shows them all.</summary>
    public static GameData Load(string folder)
    {
        var data = new GameData(folder);
        var faults = new List<Finding>();
        var rows = new List<Row>();
        foreach (
            var file in Directory
                .EnumerateFiles(Path.Combine(folder, "master"), "*.rows", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
        )
            rows.AddRange(
                RowFile.Read(Path.GetRelativePath(Path.GetDirectoryName(folder)!, file).Replace('\\', '/'), File.ReadAllText(file), faults)
            );

        TakeOverKinds(rows, faults);
        var binder = new RowBinder(faults);
        var tables = rows.Where(row => !row.Id.StartsWith('('))
            .GroupBy(row => row.Table)
            .ToDictionary(table => table.Key, table => table.ToList());
        var fields = RowBinder
            .Fields(typeof(MasterResponseDto))
            .Values.Select(field => (Owner: (object)data.Master, Field: field))
            .Concat(RowBinder.Fields(typeof(ServerTables)).Values.Select(field => (Owner: (object)data.Own, Field: field)))
            .ToList();
        foreach (var unknown in tables.Keys.Except(fields.Select(field => field.Field.Name)))
            faults.Add(new(tables[unknown][0].Place, $"there is no table '{unknown}'"));

        // The sets that other rows wrote in place come into being while those are bound, so their tables wait.
        foreach (var (owner, field) in fields.OrderBy(field => field.Field.Name is "condition_set" or "consumption_set" or "enemy_set"))
        {
            var own = tables.GetValueOrDefault(field.Name) ?? [];
            if (field.Name.EndsWith("_set"))
                own.AddRange(binder.Sets.Where(set => set.Table == field.Name));
            field.SetValue(
                owner,
                field.Name == "common_setting" ? data.CommonSetting(binder, own, faults) : data.Table(binder, field, own, faults)
            );
        }
        data.Faults = faults;
        Followers.Fill(data);
        DropPlaces.Fill(data);
        Companions.Fill(data);
        data.Pack();
        return data;
    }

    /// <summary>Rows of one table, in the order of the files.</summary>
    public IEnumerable<T> All<T>()
        where T : class => _byId.TryGetValue(typeof(T), out var rows) ? ((Dictionary<string, T>)rows).Values : [];

    public T? Find<T>(string? id)
        where T : class =>
        id != null && _byId.TryGetValue(typeof(T), out var rows) ? ((Dictionary<string, T>)rows).GetValueOrDefault(id) : null;

    /// <summary>The row that a caller named. A name that no row has is the caller's mistake.</summary>
    public T Get<T>(string? id)
        where T : class =>
        Find<T>(id) ?? throw new Refusal($"there is no {typeof(T).Name.Replace("MasterResponseData", "").ToLowerInvariant()} '{id}'");

    /// <summary>A line of one of the data's files, as seen from beside their folder.</summary>
    public Place LineOf(string name, int line) => new($"{Path.GetFileName(Folder.TrimEnd('/'))}/{name}", line);

    /// <summary>Where a row stands, for whoever has found a fault in it.</summary>
    public Place PlaceOf(string table, string? id) => _places.GetValueOrDefault((table, id ?? ""), LineOf($"master ({table})", 0));

    /// <summary>A table as it travels, with its hash; null for a name that no table has.</summary>
    public (string Hash, byte[] Bytes)? Packed(string table) => _packed.TryGetValue(table, out var packed) ? packed : null;

    /// <summary>Packs the tables again, after the services have written their own addresses or other hours into them.</summary>
    public void Pack()
    {
        var fresh = new Dictionary<string, (string Hash, byte[] Bytes)>();
        foreach (var field in RowBinder.Fields(typeof(MasterResponseDto)).Values)
        {
            var table = field.GetValue(Master)!;
            var hash = RowBinder.Fields(field.FieldType)["hash"];
            hash.SetValue(table, null);
            hash.SetValue(table, Convert.ToHexStringLower(MD5.HashData(Serializer.Get(field.FieldType).Pack(table))));
            fresh[field.Name] = ((string)hash.GetValue(table)!, Serializer.Get(field.FieldType).Pack(table));
        }
        _packed = fresh; // at once: somebody may be fetching them
        Version = Convert.ToHexStringLower(
            MD5.HashData(Encoding.UTF8.GetBytes(string.Concat(_packed.Values.Select(packed => packed.Hash))))
        );
    }

    object CommonSetting(RowBinder binder, List<Row> rows, List<Finding> faults)
    {
        var groups = new RowRecord(0);
        var setting = new CommonSettingMasterResponseDto { data = new() };
        foreach (var row in rows)
        {
            Remember(row, faults);
            groups.Members.Clear();
            groups.Members[row.Id] = row.Members;
            var group = (CommonSettingMasterResponseData)
                binder.Bind(typeof(CommonSettingMasterResponseData), new(row.Table, row.Id, [], groups, row.Place));
            if (RowBinder.Fields(typeof(CommonSettingMasterResponseData)).TryGetValue(row.Id, out var field))
                field.SetValue(setting.data, field.GetValue(group));
        }
        return setting;
    }

    object Table(RowBinder binder, FieldInfo field, List<Row> rows, List<Finding> faults)
    {
        var wrapper = field.FieldType.IsArray ? null : Activator.CreateInstance(field.FieldType);
        var data = wrapper == null ? null : RowBinder.Fields(field.FieldType)["data"];
        var type = (data?.FieldType ?? field.FieldType).GetElementType()!;
        var members = RowBinder.Fields(type);
        var key = members.GetValueOrDefault(field.Name + "_id") ?? members.GetValueOrDefault("set_id") ?? members.Values.First();
        var byId = (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(typeof(string), type))!;
        foreach (var row in rows)
        {
            var record = binder.Bind(type, row);
            if (row.Members.Members.TryGetValue(key.Name, out var other))
                faults.Add(new(row.Place with { Line = other.Line }, $"the row's name is its '{key.Name}' already"));
            key.SetValue(record, row.Id);
            Remember(row, faults);
            byId[row.Id] = record;
        }
        _byId[type] = byId;
        var array = Array.CreateInstance(type, byId.Count);
        byId.Values.CopyTo(array, 0);
        if (wrapper == null)
            return array;
        data!.SetValue(wrapper, array);
        return wrapper;
    }

    void Remember(Row row, List<Finding> faults)
    {
        if (!_places.TryAdd((row.Table, row.Id), row.Place))
            faults.Add(new(row.Place, $"'{row.Id}' stands in this table already, at {_places[(row.Table, row.Id)]}"));
    }

    /// <summary>Gives each row the members of its kinds that it does not name itself; the first kind that has one wins.</summary>
    static void TakeOverKinds(List<Row> rows, List<Finding> faults)
    {
        var kinds = new Dictionary<(string, string), Row>();
        foreach (var row in rows.Where(row => row.Id.StartsWith('(')))
            if (!kinds.TryAdd((row.Table, row.Id), row))
                faults.Add(new(row.Place, $"the kind {row.Id} is given twice"));
        var done = new HashSet<Row>();
        foreach (var row in rows)
            Take(row);

        void Take(Row row)
        {
            if (!done.Add(row))
                return;
            foreach (var name in row.Kinds)
                if (!kinds.TryGetValue((row.Table, $"({name})"), out var kind))
                    faults.Add(new(row.Place, $"the table {row.Table} has no kind ({name})"));
                else
                {
                    Take(kind);
                    foreach (var (member, value) in kind.Members.Members)
                        row.Members.Members.TryAdd(member, value);
                }
        }
    }
}
