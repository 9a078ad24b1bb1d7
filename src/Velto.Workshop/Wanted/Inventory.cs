using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>What the game asks for, held against what can be made.</summary>
sealed class Inventory
{
    readonly Want[] _wants;
    readonly ContentItem[] _asked,
        _unused;

    public Inventory(GameData data)
        : this(
            typeof(IWants)
                .Assembly.GetTypes()
                .Where(static type => type.IsAssignableTo(typeof(IWants)) && !type.IsAbstract)
                .OrderBy(static type => type.Name, StringComparer.Ordinal)
                .SelectMany(type => ((IWants)Activator.CreateInstance(type)!).Of(data))
        ) { }

    public Inventory(IEnumerable<Want> wants)
    {
        _wants = [.. wants.DistinctBy(static want => want.Path)];
        _asked = [.. _wants.Select(static want => Catalogue.Find(want.Path)).OfType<ContentItem>()];
        var used = _asked.SelectMany(WithNeeds).ToHashSet();
        _unused = [.. Catalogue.All.Values.Where(item => !used.Contains(item.Path))];
    }

    /// <summary>The content folder. What is unused stays until its maker goes: it may be a list here that lacks it.</summary>
    public IEnumerable<ContentItem> Kept => _asked.Concat(_unused);

    public IEnumerable<Finding> Missing =>
        _wants.SelectMany(static want =>
            (Catalogue.Find(want.Path) is { } item ? WithNeeds(item) : [want.Path])
                .Where(static path => Catalogue.Find(path) is null)
                .Select(path => new Finding(want.Place, $"nobody makes '{path}'"))
        );

    public IEnumerable<Finding> Unused =>
        _unused.Select(static item => new Finding(
            new($"src/Velto.Content/{item.From[^1]}", 0),
            $"'{item.Path}' is made, but nothing asks for it (see src/Velto.Workshop/Wanted)"
        ));

    static IEnumerable<string> WithNeeds(ContentItem item) =>
        item.Needs.SelectMany(static need => Catalogue.Find(need) is { } found ? WithNeeds(found) : [need]).Append(item.Path);
}
