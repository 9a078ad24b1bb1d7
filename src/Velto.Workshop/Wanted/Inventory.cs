using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>What the game asks for, held against what can be made.</summary>
sealed class Inventory
{
    readonly Want[] _wants;
    readonly HashSet<string> _brokenStories;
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
        Want[] all = [.. wants];
        _wants = [.. all.DistinctBy(static want => want.Path)];
        _brokenStories =
        [
            .. all.Where(static want => Path.GetExtension(want.Place.File) == ".story" && Catalogue.Find(want.Path) is null)
                .Select(static want => Path.GetFileNameWithoutExtension(want.Place.File)),
        ];
        _asked = [.. _wants.Select(static want => Catalogue.Find(want.Path)).OfType<ContentItem>()];
        var used = _asked.SelectMany(WithNeeds).ToHashSet();
        _unused = [.. Catalogue.All.Values.Where(item => !used.Contains(item.Path))];
    }

    /// <summary>The content folder. What is unused stays until its maker goes: it may be a list here that lacks it.</summary>
    /// <remarks>A story that names what nobody makes is left out: the game refuses a story that is missing, and would count a maimed one as read.</remarks>
    public IEnumerable<ContentItem> Kept => _asked.Concat(_unused).Where(item => !_brokenStories.Contains(item.Path));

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
