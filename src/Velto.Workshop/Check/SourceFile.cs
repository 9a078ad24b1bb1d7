using Velto.Server;

namespace Velto.Workshop;

/// <summary>A file of this program's own sources, for checks that read them. The data may be a copy elsewhere; these never are.</summary>
sealed record SourceFile(string Name, string Text)
{
    public static IEnumerable<SourceFile> Below(string folder, params string[] endings)
    {
        var top =
            Content.ContentStore.WorkTree
            ?? throw new DirectoryNotFoundException("This needs the game's sources, which lie in no folder above the program.");
        return Directory
            .EnumerateFiles(Path.Combine(top, "src", folder), "*.*", SearchOption.AllDirectories)
            .Where(file => endings.Contains(Path.GetExtension(file)))
            .Order(StringComparer.Ordinal)
            .Select(file => new SourceFile(Path.GetRelativePath(top, file).Replace('\\', '/'), File.ReadAllText(file)));
    }

    public Place PlaceOf(int index) => new(Name, 1 + Text.AsSpan(0, index).Count('\n'));
}
