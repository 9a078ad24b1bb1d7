/*
 * Starts one load for each name and counts the answers down in a captured variable, so the last
 * answer to arrive triggers onComplete, whatever the order. Failures count like successes, and a
 * name that stands twice in the list is answered twice.
 */
namespace Vessa;

/// <summary>The same for many assets at once.</summary>
[Spare]
public static class VessaLoaderExtensions
{
    /// <param name="onComplete">Called once, after the last one; never for an empty list.</param>
    public static void PreDownload(
        this ILoader loader,
        IList<string> names,
        Action<string, DownloadError?>? onPartialComplete,
        Action? onComplete,
        OnDownloadProgress? onProgress = null
    )
    {
        // Set before the loop because a cached file is answered within the call: with three names,
        // the first two cached, it falls from 3 to 1 while the loop still runs.
        var left = names.Count;
        foreach (var name in names.ToArray())
            loader.PreDownload(
                name,
                error =>
                {
                    onPartialComplete?.Invoke(name, error);
                    if (--left == 0)
                        onComplete?.Invoke();
                },
                onProgress
            );
    }

    public static void LoadFromCacheOrDownload<T>(
        this ILoader<T> loader,
        IList<string> names,
        Action<string, T?, LoadError?>? onPartialComplete,
        Action? onComplete,
        OnDownloadProgress? onProgress = null
    )
    {
        var left = names.Count;
        foreach (var name in names.ToArray())
            loader.LoadFromCacheOrDownload(
                name,
                (asset, error) =>
                {
                    onPartialComplete?.Invoke(name, asset, error);
                    if (--left == 0)
                        onComplete?.Invoke();
                },
                onProgress
            );
    }
}
