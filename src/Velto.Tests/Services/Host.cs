using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;

namespace Velto.Tests;

/// <summary>A web server on a free port of this machine whose answers the test decides.</summary>
sealed class Host : IDisposable
{
    readonly WebApplication _app;

    public Host(RequestDelegate answer)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        _app = builder.Build();
        _app.UseWebSockets();
        _app.Run(answer);
        _app.StartAsync().GetAwaiter().GetResult();
    }

    public string Url => _app.Urls.First();

    public void Dispose() => _app.DisposeAsync().AsTask().GetAwaiter().GetResult();
}
