namespace Velto.Content;

/// <summary>All music by its name: what loops, and the short pieces that are over soon.</summary>
static class Repertoire
{
    const string FOLDER = "source/Music/",
        ENDING = ".score";

    // A piece in the making takes some 200 MB.
    static readonly SemaphoreSlim Stage = new(3);

    public static IEnumerable<ContentItem> All()
    {
        foreach (
            var resource in typeof(Repertoire)
                .Assembly.GetManifestResourceNames()
                .Where(static name => name.StartsWith(FOLDER, StringComparison.Ordinal) && name.EndsWith(ENDING, StringComparison.Ordinal))
        )
        {
            var id = resource[FOLDER.Length..^ENDING.Length];
            string[] own = [$"Music/{id}{ENDING}"];
            var played = new Lazy<(byte[] Ogg, float LoopFrom)>(() =>
            {
                using var text = new StreamReader(typeof(Repertoire).Assembly.GetManifestResourceStream(resource)!);
                Stage.Wait();
                try
                {
                    var (sound, loopFrom) = Band.Play(new(text.ReadToEnd()), loops: !id.StartsWith("me_", StringComparison.Ordinal));
                    return (sound.Ogg(0.2f), (float)loopFrom / Recording.RATE);
                }
                finally
                {
                    Stage.Release();
                }
            });
            yield return new(id, ["Music", "Sounds"], () => new BundleWriter().Sound(id, played.Value.Ogg, played.Value.LoopFrom).ToArray())
            {
                Own = own,
            };
            if (!id.StartsWith("me_", StringComparison.Ordinal))
                yield return new(
                    $"property/{id}_property",
                    ["Music", "Sounds"],
                    () =>
                        new BundleWriter()
                            .Data(
                                $"{id}_property",
                                "AudioProperty",
                                System.Text.Json.JsonSerializer.Serialize(new { start = played.Value.LoopFrom })
                            )
                            .ToArray()
                )
                {
                    Own = own,
                };
        }
    }
}
