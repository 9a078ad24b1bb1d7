using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Velto.Content;

/// <summary>A short text that changes when something changes that shapes an item. The makers' own source lies in this assembly for that.</summary>
static class Stamp
{
    const string FOLDER = "source/";
    static readonly string[] Files =
    [
        .. typeof(Stamp)
            .Assembly.GetManifestResourceNames()
            .Where(static name => name.StartsWith(FOLDER, StringComparison.Ordinal))
            .Select(static name => name[FOLDER.Length..])
            .Order(StringComparer.Ordinal),
    ];
    static readonly Lazy<HashSet<string>> Owned = new(static () => [.. Catalogue.All.Values.SelectMany(static item => item.Own)]);
    static readonly ConcurrentDictionary<string, string> Digests = [],
        Stamps = [];

    public static string Of(ContentItem item) =>
        Stamps.GetOrAdd(
            item.Path,
            _ =>
                Digest(
                    string.Concat([
                        .. SourcesOf(item).Select(Source),
                        item.Data,
                        .. item.Needs.Select(static need => Of(Catalogue.Get(need))),
                    ])
                )
        );

    public static IEnumerable<string> SourcesOf(ContentItem item) =>
        item.From.SelectMany(folder =>
        {
            var files = Files.Where(file => file.StartsWith(folder, StringComparison.Ordinal));
            return files.Any(item.Own.Contains) ? files.Where(file => item.Own.Contains(file) || !Owned.Value.Contains(file)) : files;
        });

    static string Source(string file) =>
        Digests.GetOrAdd(
            file,
            static file =>
            {
                using var text = new StreamReader(typeof(Stamp).Assembly.GetManifestResourceStream(FOLDER + file)!);
                return Digest(text.ReadToEnd());
            }
        );

    static string Digest(string text) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)))[..12];
}
