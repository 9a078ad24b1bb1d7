using System.Net;

namespace Velto.Tests;

/// <summary>Stands between the game and its services and spoils answers on demand.</summary>
sealed class BadRoad : IDisposable
{
    readonly HttpListener _door;
    readonly HttpClient _beyond;

    public BadRoad(string baseUrl)
    {
        _beyond = new() { BaseAddress = new(baseUrl) };
        for (var port = Random.Shared.Next(20_000, 60_000); ; port++)
        {
            _door = new();                                  // one that could not start is of no further use
            _door.Prefixes.Add($"{BaseUrl = $"http://127.0.0.1:{port}"}/");
            try { _door.Start(); break; }
            catch (HttpListenerException) when (port < 65_000) { }
        }
        _ = Task.Run(Serve);
    }

    public string BaseUrl { get; private set; } = "";

    /// <summary>What becomes of the next answers, one each; after them all goes well.</summary>
    public Queue<Fate> Fates { get; } = [];

    public enum Fate { Arrives, Lost, Garbled, NeverComes }

    async Task Serve()
    {
        while (_door.IsListening)
        {
            HttpListenerContext context;
            try { context = await _door.GetContextAsync(); }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException) { return; }
            _ = Answer(context);
        }
    }

    async Task Answer(HttpListenerContext context)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, context.Request.RawUrl) { Content = new StreamContent(context.Request.InputStream) };
        foreach (var name in context.Request.Headers.AllKeys) if (name!.StartsWith("x-")) request.Headers.TryAddWithoutValidation(name, context.Request.Headers[name]);
        using var answer = await _beyond.SendAsync(request);
        var body = await answer.Content.ReadAsByteArrayAsync();
        var fate = Fates.TryDequeue(out var next) ? next : Fate.Arrives;
        if (fate == Fate.NeverComes) return;
        context.Response.StatusCode = (int)answer.StatusCode;
        foreach (var (name, values) in answer.Headers) if (name.StartsWith("x-")) context.Response.Headers[name] = values.First();
        context.Response.ContentLength64 = body.Length;
        if (fate == Fate.Lost)
        {
            await context.Response.OutputStream.WriteAsync(body.AsMemory(0, 1));
            context.Response.Abort();
            return;
        }
        if (fate == Fate.Garbled) body[^1] ^= 1;
        await context.Response.OutputStream.WriteAsync(body);
        context.Response.Close();
    }

    public void Dispose()
    {
        _door.Close();
        _beyond.Dispose();
    }
}
