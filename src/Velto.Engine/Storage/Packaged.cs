namespace Velto;

/// <summary>What is packaged with the client, by path without ending: <c>Packaged.Load&lt;Texture&gt;("Default/adv_bg2d_default")</c>.</summary>
/// <remarks>A bundle, or a plain picture, sound or text.</remarks>
public static class Packaged
{
    static readonly string[] Endings = [".dat", ".png", ".jpg", ".webp", ".ogg", ".json", ".txt", ".pem", ".crt"];

    /// <summary>Null, with an error in the log, when there is none. Kept once loaded.</summary>
    public static T? Load<T>(string path)
        where T : Asset
    {
        var engine = Engine.Current;
        if (engine.Settings.Content is not { } folder)
            return null;
        if (!engine.Packaged.TryGetValue(path, out var found) || found.Any(static asset => asset.IsDestroyed))
            engine.Packaged[path] = found = Read(folder, path);
        if (found.OfType<T>().FirstOrDefault() is { } asset)
            return asset;
        Log.Error(found.Count == 0 ? $"Nothing is packaged as '{path}'." : $"The packaged '{path}' holds no {typeof(T).Name}.");
        return null;
    }

    /// <summary>Reads it beside the scene, so that loading it costs no frame its time.</summary>
    public static async Routine Fetch(string path)
    {
        var engine = Engine.Current;
        if (engine.Settings.Content is not { } folder || engine.Packaged.ContainsKey(path))
            return;
        var found = await Workers.Run(() => Read(folder, path));
        engine.Packaged.TryAdd(path, found);
    }

    /// <summary>For who has another way when there is none.</summary>
    public static bool Has(string path) =>
        Engine.Current.Settings.Content is { } folder
        && (
            Engine.Current.Packaged.GetValueOrDefault(path) is [_, ..]
            || Endings.Any(ending => File.Exists(Path.Combine(folder, path + ending)))
        );

    static IReadOnlyList<Asset> Read(string folder, string path)
    {
        foreach (var ending in Endings)
        {
            var file = Path.Combine(folder, path + ending);
            if (!File.Exists(file))
                continue;
            try
            {
                var bytes = File.ReadAllBytes(file);
                return ending == ".dat" ? BundleReader.Read(bytes, file).All : [BundleReader.Plain(Path.GetFileName(path), ending, bytes)];
            }
            catch (Exception e) when (e is IOException or InvalidDataException)
            {
                Log.Error($"The packaged '{path}' can't be read", e);
            }
        }
        return [];
    }
}
