namespace Velto;

/// <summary>Fetches whole files that are no assets, such as a movie. Only safe addresses.</summary>
public static class WebFiles
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    /// <summary>Fails with an HttpRequestException, or a TaskCanceledException when it takes too long.</summary>
    public static async Task<byte[]> Get(string url)
    {
        if (!Web.Allows(url, out var address))
            throw new HttpRequestException($"'{url}' is no safe address");
        using var end = new CancellationTokenSource(Patience);
        return await Web.Client.GetByteArrayAsync(address, end.Token).ConfigureAwait(false);
    }
}
