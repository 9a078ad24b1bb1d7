namespace Velto;

/// <summary>Fetches web pages as text. Only safe addresses; a page that moves is not followed.</summary>
public static class WebPages
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    /// <returns>The page, or why there is none.</returns>
    public static async Task<(string? Html, string? Error)> Get(
        string url,
        IReadOnlyDictionary<string, string> header,
        CancellationToken timeUp = default
    )
    {
        if (!Web.Allows(url, out var address))
            return (null, $"'{url}' is no safe address");
        using var end = CancellationTokenSource.CreateLinkedTokenSource(timeUp);
        end.CancelAfter(Patience);
        try
        {
            using var message = new HttpRequestMessage(HttpMethod.Get, address);
            foreach (var (name, value) in header)
                message.Headers.TryAddWithoutValidation(name, value);
            using var response = await Web.Client.SendAsync(message, end.Token).ConfigureAwait(false);
            return response.IsSuccessStatusCode
                ? (await response.Content.ReadAsStringAsync(end.Token).ConfigureAwait(false), null)
                : (null, $"{(int)response.StatusCode} {response.ReasonPhrase}");
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or IOException)
        {
            return (null, e.Message);
        }
    }
}
