using System.Text.RegularExpressions;
using State = Vessa.Proto.Data.Types.State;

namespace Vessa;

/// <summary>One asset bundle or resource of the list.</summary>
public sealed partial class Item
{
    const int LargestSize = 1 << 30;

    Item[]? _flatDependencies;

    public int id { get; private set; }
    public string name { get; private set; } = "";
    public string objectName { get; private set; } = "";
    public int size { get; private set; }
    public uint crc { get; private set; }
    public string md5 { get; private set; } = "";
    public int priority { get; private set; }
    public State state { get; private set; }
    public string[] tags { get; private set; } = [];
    public Item[] dependencies { get; private set; } = [];

    /// <summary>The service's entry can be trusted with a file of ours: its names become part of paths and addresses, its size books space.</summary>
    public bool IsSafe { get; private set; }

    /// <summary>Neither the item nor anything it needs is gone or refused.</summary>
    public bool IsValid => IsUsable && Array.TrueForAll(FlatDependencies, static item => item.IsUsable);
    bool IsUsable => state != State.Delete && IsSafe;

    /// <summary>All that must be loaded with it, each once. Cycles end.</summary>
    public Item[] FlatDependencies => _flatDependencies ??= Flatten();
    public string[] AllDependentNames => Array.ConvertAll(FlatDependencies, static item => item.name);

    public IEnumerable<Item> GetFamily() => FlatDependencies.Prepend(this);

    public void SetData(Proto.Data data, IList<string> tagNames)
    {
        id = data.Id;
        name = data.Name;
        objectName = data.ObjectName;
        size = data.Size;
        crc = data.Crc;
        md5 = data.Md5;
        priority = data.Priority;
        state = data.State;
        tags = [.. data.Tagid.Select(tag => tagNames[tag - 1])];
        IsSafe =
            state == State.Delete
            || name.Length > 0 && size is > 0 and <= LargestSize && Digest().IsMatch(md5) && ObjectName().IsMatch(objectName);
        if (!IsSafe)
            VessaManager.Logger.Log(LogLevel.Error, "Vessa/Data/Item", "Something wrong with item in DB: " + this);
    }

    public void SetDependencies(Proto.Data data, Dictionary<int, Item> items)
    {
        dependencies = [.. data.Dependencie.Select(number => items[number])];
        _flatDependencies = null;
    }

    internal void Forget() => _flatDependencies = null;

    public Proto.Data Write(Dictionary<string, int> tagDictionary)
    {
        var data = new Proto.Data
        {
            Id = id,
            Name = name,
            Size = size,
            Md5 = md5,
            ObjectName = objectName,
        };
        if (crc != 0)
            data.Crc = crc;
        if (priority != 0)
            data.Priority = priority;
        if (state != State.None)
            data.State = state;
        data.Tagid.Add(tags.Select(tag => tagDictionary[tag] + 1));
        data.Dependencie.Add(dependencies.Select(static item => item.id));
        return data;
    }

    Item[] Flatten()
    {
        var seen = new HashSet<Item> { this };
        var found = new List<Item>();
        Visit(this);
        return [.. found];

        void Visit(Item item)
        {
            foreach (var next in item.dependencies)
                if (seen.Add(next))
                {
                    found.Add(next);
                    Visit(next);
                }
        }
    }

    [GeneratedRegex("^[0-9a-f]{32}$")]
    internal static partial Regex Digest();

    [GeneratedRegex("^[A-Za-z0-9_.-]{1,100}$")]
    internal static partial Regex ObjectName();

    public override string ToString() =>
        $"[Vessa.Data.Item: id={id}, name={name}, size={size}, crc={crc}, priority={priority}, tags=[{string.Join(", ", tags)}], deps=[{string.Join(", ", dependencies.Select(static item => item.name))}], state={state}, md5={md5}, objectName={objectName}";
}
