using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Velto.Content;

/// <summary>The folder with all that was made. Only what is missing, or whose makers have changed since, is made again.</summary>
public static class ContentStore
{
    const string STAMPS = "made.json";
    static readonly Lock Writing = new();
    static readonly Lazy<SortedDictionary<string, string>> Made = new(Stamps);

    /// <summary>In a work tree beside the solution, else in the player's own data.</summary>
    public static string Folder { get; } = Find();

    static string Find()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (File.Exists(Path.Combine(at.FullName, "Velto.slnx"))) return Path.Combine(at.FullName, "content");
        return Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Velto", "content");
    }

    /// <summary>Makes the wanted files, several at a time; tells how many are done and which one is next.</summary>
    public static void Make(IEnumerable<ContentItem> wanted, Action<int, int, string>? progress = null)
    {
        ContentItem[] due;
        lock (Writing) due = [.. wanted.Where(static item => Made.Value.GetValueOrDefault(item.Path) != Stamp(item) || !File.Exists(FileOf(item.Path)))];
        if (due.Length == 0) return;
        var done = 0;
        foreach (var part in due.GroupBy(static item => item.IsPicture).OrderBy(static part => part.Key)) Parallel.ForEach(Partitioner.Create(part, EnumerablePartitionerOptions.NoBuffering), item =>
        {
            progress?.Invoke(done, due.Length, item.Path);
            var file = FileOf(item.Path);
            var bytes = item.Make();
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            var draft = $"{file}.{Guid.NewGuid():N}.new";                   // two pictures may need the same model at once
            File.WriteAllBytes(draft, bytes);
            File.Move(draft, file, overwrite: true);
            lock (Writing)
            {
                Made.Value[item.Path] = Stamp(item);
                File.WriteAllText(Path.Combine(Folder, STAMPS), JsonSerializer.Serialize(Made.Value));
            }
            progress?.Invoke(Interlocked.Increment(ref done), due.Length, item.Path);
        });
    }

    /// <summary>Opens one of them, made on the spot when it is missing or old.</summary>
    public static Bundle Read(string path)
    {
        Make([Catalogue.Find(path) ?? throw new KeyNotFoundException($"Nobody can make '{path}'.")]);
        return Bundle.Read(File.ReadAllBytes(FileOf(path)), path);
    }

    static string FileOf(string path) => Path.Combine(Folder, Path.HasExtension(path) ? path : path + ".dat");

    static SortedDictionary<string, string> Stamps()
    {
        var file = Path.Combine(Folder, STAMPS);
        try { return File.Exists(file) ? JsonSerializer.Deserialize<SortedDictionary<string, string>>(File.ReadAllText(file)) ?? [] : []; }
        catch (JsonException) { return []; }                                  // cut off while it was written: make everything again
    }

    static readonly ConcurrentDictionary<string, string> Sources = [];

    // The makers' own source lies in this assembly, so that it can tell whether it has changed.
    static string Stamp(ContentItem item) => string.Concat(item.From.Select(static folder => Sources.GetOrAdd(folder, static folder =>
    {
        var assembly = typeof(ContentStore).Assembly;
        var all = new StringBuilder();
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.StartsWith($"source/{folder}", StringComparison.Ordinal)).Order(StringComparer.Ordinal))
            using (var text = new StreamReader(assembly.GetManifestResourceStream(name)!)) all.Append(text.ReadToEnd());
        return Digest(all.ToString());
    }))) + (item.Data.Length == 0 ? "" : Digest(item.Data));

    static string Digest(string text) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)))[..8];
}
