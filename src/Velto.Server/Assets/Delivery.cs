using System.Security.Cryptography;
using Google.Protobuf;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Vessa.Proto;

namespace Velto.Server;

/// <summary>
/// Hands out the bundles of a folder. Files may come and change while the services run: each question for the newest
/// revision looks again, and only what is new is read.
/// </summary>
sealed class Delivery(string folder)
{
    const string Ending = ".dat";
    const int MostNames = 12_000;

    // Of all services in this process, as tests have them by the dozen. Each would read the whole world while its client runs out of patience.
    static readonly Dictionary<(string Path, DateTime Written, long Size), string> Digests = [];

    readonly Lock _gate = new();
    readonly Dictionary<string, Known> _known = []; // by name
    Dictionary<string, Known> _objects = []; // by digest: of files that are alike, any one
    Database _list = new() { Revision = 0 };
    int _lastId;

    sealed record Known(string Path, DateTime Written, Data Entry);

    public void Map(WebApplication app)
    {
        app.MapGet("/assets/v1/revision/{version:int}", (int version) => Answer(new Database { Revision = Look().Revision }));
        // The whole list always: it is small, and a client that has it merges nothing.
        app.MapGet("/assets/v1/list/{version:int}/{revision:int}", (int version, int revision) => Answer(Look()));
        foreach (var kind in new[] { "ab", "r" })
            app.MapPost(
                $"/assets/v1/{kind}/{{version:int}}/{{revision:int}}",
                async (HttpContext context) =>
                {
                    using var reader = new StreamReader(context.Request.Body);
                    var names = (await reader.ReadToEndAsync()).Split(',', MostNames + 1);
                    if (names.Length > MostNames)
                        return Results.StatusCode(StatusCodes.Status413PayloadTooLarge);
                    var root = $"{context.Request.Scheme}://{context.Request.Host}/assets/files/";
                    return Answer(
                        new UrlList
                        {
                            Url = { names.Select(name => new Url { Revision = _list.Revision, Url_ = root + Uri.EscapeDataString(name) }) },
                        }
                    );
                }
            );
        app.MapGet(
            "/assets/v1/ab/{version:int}/{revision:int}/{name}",
            (string name) => Results.Redirect("/assets/files/" + Uri.EscapeDataString(name))
        );
        app.MapGet(
            "/tolvane/contents/tutorial/{name}",
            (string name) =>
                Movies().FirstOrDefault(file => file.Name == name) is { } movie
                    ? Results.File(movie.FullName, "application/octet-stream")
                    : Results.NotFound()
        );
        // Only what the list names can be had, so no name leads out of the folder.
        app.MapGet(
            "/assets/files/{name}",
            (string name) =>
            {
                if (_list.Revision == 0)
                    Look(); // the client has its list from before the services were started again
                // One that was replaced is gone, and whoever asks for it needs the newer list.
                return _objects.TryGetValue(name, out var file) && File.GetLastWriteTimeUtc(file.Path) == file.Written
                    ? Results.File(file.Path, "application/octet-stream")
                    : Results.NotFound();
            }
        );
    }

    // Found among those that are there, so that no name leads out of their folder.
    FileInfo[] Movies() =>
        new DirectoryInfo(Path.Combine(folder, "contents", "tutorial")) is { Exists: true } movies ? movies.GetFiles() : [];

    static IResult Answer(IMessage message) => Results.Bytes(message.ToByteArray(), "application/x-protobuf");

    /// <summary>The first look reads every file, and is best taken before anybody waits for it.</summary>
    public Database Look()
    {
        lock (_gate)
        {
            var changed = _list.Revision == 0;
            var present = new HashSet<string>();
            if (Directory.Exists(folder))
                foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*" + Ending, SearchOption.AllDirectories))
                {
                    var name = Path.GetRelativePath(folder, file.FullName).Replace('\\', '/').ToLowerInvariant();
                    if (file.Length == 0)
                        continue;
                    present.Add(name);
                    if (_known.TryGetValue(name, out var known) && known.Written == file.LastWriteTimeUtc)
                        continue;
                    changed = true;
                    _known[name] = new(file.FullName, file.LastWriteTimeUtc, Read(name, file, known?.Entry.Id ?? ++_lastId));
                }
            foreach (var gone in _known.Keys.Except(present).ToList())
                changed |= _known.Remove(gone);
            if (!changed)
                return _list;
            _objects = _known.Values.DistinctBy(known => known.Entry.Md5).ToDictionary(known => known.Entry.Md5);
            return _list = new()
            {
                Revision = Next(),
                AssetBundleList = { _known.Values.Select(known => known.Entry).OrderBy(entry => entry.Id) },
            };
        }
    }

    static Data Read(string name, FileInfo file, int id)
    {
        var digest = DigestOf(file);
        return new()
        {
            Id = id,
            Name = name,
            Size = (int)file.Length,
            Md5 = digest,
            ObjectName = digest,
            State = Data.Types.State.Latest,
        };
    }

    static string DigestOf(FileInfo file)
    {
        lock (Digests)
        {
            var version = (file.FullName, file.LastWriteTimeUtc, file.Length);
            if (Digests.TryGetValue(version, out var known))
                return known;
            using var stream = file.OpenRead();
            return Digests[version] = Convert.ToHexStringLower(MD5.HashData(stream));
        }
    }

    // Rises over restarts too, without being kept anywhere.
    int Next() =>
        Math.Max(
            _list.Revision + 1,
            (int)(DateTimeOffset.UtcNow.ToUnixTimeSeconds() - new DateTimeOffset(2026, 1, 1, 0, 0, 0, default).ToUnixTimeSeconds())
        );
}
