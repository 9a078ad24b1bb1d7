using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.Logging;

namespace Velto.Tests;

/// <summary>A web server on a free port of this machine.</summary>
sealed class Host : IDisposable
{
    readonly WebApplication _app;

    /// <summary>The test itself decides what it answers.</summary>
    public Host(RequestDelegate answer)
        : this(app =>
        {
            app.UseWebSockets();
            app.Run(answer);
        }) { }

    /// <param name="listen">How it is reached, unless by plain HTTP.</param>
    public Host(Action<WebApplication> serve, Action<KestrelServerOptions>? listen = null)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder
            .WebHost.UseKestrelHttpsConfiguration()
            .ConfigureKestrel(listen ?? (static kestrel => kestrel.Listen(IPAddress.Loopback, 0)));
        _app = builder.Build();
        serve(_app);
        _app.StartAsync().GetAwaiter().GetResult();
    }

    public string Url => _app.Urls.First();
    public int Port => new Uri(Url).Port;

    public void Dispose() => _app.DisposeAsync().AsTask().GetAwaiter().GetResult();
}
