namespace Velto;

/// <summary>The assets of one file. Opening decodes everything in the background; then the file is closed, and the assets live until they are destroyed.</summary>
public sealed class Bundle
{
    readonly Asset[] _assets,
        _inner;

    /// <param name="inner">What only the others show, such as the skin of a model.</param>
    internal Bundle(Asset[] assets, Asset[] inner)
    {
        _assets = assets;
        _inner = inner;
    }

    /// <summary>Throws an IOException or InvalidDataException that names the file and the entry. A relative path lies in the packaged content.</summary>
    public static async Routine<Bundle> Open(string file)
    {
        var path = Path.Combine(Engine.Current.Settings.Content ?? "", file);
        return await Workers.Run(() => BundleReader.Read(File.ReadAllBytes(path), path));
    }

    /// <summary>From bytes that are at hand already; safe on a worker.</summary>
    public static Bundle Read(byte[] bytes, string name) => BundleReader.Read(bytes, name);

    /// <summary>The settings in a file as JSON, for tools that look at them without their classes.</summary>
    public static IEnumerable<string> Settings(byte[] bytes) => BundleReader.Settings(bytes);

    /// <summary>In the order of the file.</summary>
    public IReadOnlyList<Asset> All => _assets;

    /// <summary>The first asset of the type, or the one of that name; a bundle with a single asset gives it whatever the name.</summary>
    public T? Get<T>(string? name = null)
        where T : Asset => _assets.OfType<T>().FirstOrDefault(asset => name is null || _assets.Length == 1 || asset.Name == name);

    public void DestroyAssets()
    {
        foreach (var asset in (Asset[])[.. _assets, .. _inner])
            asset.Destroy();
    }
}
