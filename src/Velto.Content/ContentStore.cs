using System.Collections.Concurrent;
using System.Text.Json;

namespace Velto.Content;

/// <summary>The folder with all that was made. Only what is missing, or whose makers have changed since, is made again.</summary>
public static class ContentStore
{
    const string STAMPS = "made.json";
    const string WHOLE = "whole"; // an empty file that lies there as long as nothing is missing
    const int STAMPS_AT_ONCE = 100;

    // More would only wait for the studio, each with its memory.
    static readonly int SideBySide = Math.Min(Environment.ProcessorCount, 8);
    static readonly Lock Writing = new();
    static readonly Lazy<ConcurrentDictionary<string, string>> Made = new(Stamps);
    static readonly ConcurrentDictionary<string, Lock> InTheMaking = [];

    /// <summary>Of the sources that this program was built from; none for a published game that was carried elsewhere.</summary>
    public static string? WorkTree { get; } = FindWorkTree();

    /// <summary>Beside the solution, or beside a published game, which takes the world along.</summary>
    public static string Folder { get; } = Path.Combine(WorkTree ?? AppContext.BaseDirectory, "content");

    /// <summary>None where no whole world has been made yet; a few files may already lie there.</summary>
    public static string? FolderIfMade => File.Exists(Path.Combine(Folder, WHOLE)) ? Folder : null;

    static string? FindWorkTree()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (File.Exists(Path.Combine(at.FullName, "Velto.slnx")))
                return at.FullName;
        return null;
    }

    /// <summary>For those who can't go on without any of them.</summary>
    public static void Make(IEnumerable<ContentItem> wanted)
    {
        if (TryMake(wanted).FirstOrDefault() is ({ } path, var fault))
            throw new InvalidDataException($"'{path}' could not be made.", fault);
    }

    /// <summary>Makes the wanted files, several at a time; tells how many are done and which one that was.</summary>
    /// <returns>Those that could not be made, each with the reason; they stop no others.</returns>
    public static IReadOnlyCollection<(string Path, Exception Fault)> TryMake(
        IEnumerable<ContentItem> wanted,
        Action<int, int, string>? progress = null
    )
    {
        ContentItem[] due = [.. wanted.Where(IsDue)];
        var failed = new ConcurrentQueue<(string, Exception)>();
        if (due.Length == 0)
            return failed;
        var done = 0;
        try
        {
            // Pictures wait for the one studio, so what needs neither it nor models is made meanwhile.
            var later = due.ToLookup(static item =>
                item.IsPicture ? "picture"
                : item.From.Contains("Geometry") ? "model"
                : "other"
            );
            Each(later["model"]);
            Parallel.Invoke(() => Each(later["picture"]), () => Each(later["other"]));
        }
        finally
        {
            WriteStamps();
        }
        return failed;

        void Each(IEnumerable<ContentItem> items) =>
            Parallel.ForEach(
                Partitioner.Create(items, EnumerablePartitionerOptions.NoBuffering),
                new() { MaxDegreeOfParallelism = SideBySide },
                item =>
                {
                    try
                    {
                        Provide(item);
                    }
                    catch (Exception fault)
                    {
                        failed.Enqueue((item.Path, fault.GetBaseException()));
                    }
                    var number = Interlocked.Increment(ref done);
                    if (number % STAMPS_AT_ONCE == 0)
                        WriteStamps();
                    progress?.Invoke(number, due.Length, item.Path);
                }
            );
    }

    /// <summary>Opens one of them, made on the spot when it is missing or old.</summary>
    public static Bundle Read(string path)
    {
        if (Provide(Catalogue.Get(path)))
            WriteStamps();
        return Bundle.Read(File.ReadAllBytes(FileOf(path)), path);
    }

    /// <summary>Deletes every other file of the folder, but no certificate, which was not made here. Notes whether the world is whole.</summary>
    public static void KeepOnly(IReadOnlyCollection<ContentItem> kept)
    {
        var files = kept.Select(static item => Path.GetFullPath(FileOf(item.Path))).Append(Path.Combine(Folder, STAMPS)).ToHashSet();
        foreach (
            var file in Directory
                .GetFiles(Folder, "*", SearchOption.AllDirectories)
                .Where(file => !files.Contains(file) && Path.GetExtension(file) is not (".pem" or ".crt"))
        )
            File.Delete(file);
        foreach (var path in Made.Value.Keys.Except(kept.Select(static item => item.Path)))
            Made.Value.TryRemove(path, out _);
        WriteStamps();
        if (!kept.Any(IsDue))
            Write(Path.Combine(Folder, WHOLE), []);
    }

    static bool IsDue(ContentItem item) => Made.Value.GetValueOrDefault(item.Path) != Stamp.Of(item) || !File.Exists(FileOf(item.Path));

    static bool Provide(ContentItem item)
    {
        if (!IsDue(item))
            return false;
        // Before the lock and not in the studio: there they would keep all others waiting.
        foreach (var need in item.Needs)
            Provide(Catalogue.Get(need));
        lock (InTheMaking.GetOrAdd(item.Path, static _ => new()))
        {
            if (!IsDue(item))
                return false;
            Write(FileOf(item.Path), item.Make());
            Made.Value[item.Path] = Stamp.Of(item);
            return true;
        }
    }

    // On a full disk they are lost, and what they told of is made again.
    static void WriteStamps()
    {
        try
        {
            lock (Writing)
                Write(
                    Path.Combine(Folder, STAMPS),
                    JsonSerializer.SerializeToUtf8Bytes(
                        new SortedDictionary<string, string>(Made.Value.ToArray().ToDictionary(), StringComparer.Ordinal)
                    )
                );
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }

    // A running game never reads half a file.
    static void Write(string file, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var draft = $"{file}.{Guid.NewGuid():N}.new";
        try
        {
            File.WriteAllBytes(draft, bytes);
            Files.Move(draft, file);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    static string FileOf(string path) => Path.Combine(Folder, Path.HasExtension(path) ? path : path + ".dat");

    static ConcurrentDictionary<string, string> Stamps()
    {
        var file = Path.Combine(Folder, STAMPS);
        try
        {
            return File.Exists(file) ? JsonSerializer.Deserialize<ConcurrentDictionary<string, string>>(File.ReadAllText(file)) ?? [] : [];
        }
        catch (JsonException)
        {
            return []; // damaged: make everything again
        }
    }
}
