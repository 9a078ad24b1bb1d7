using Microsoft.Extensions.Hosting;

namespace Velto.Server;

/// <summary>Whoever starts the services ends them. The web host's own lifetime would swallow Ctrl-C for a game that runs them inside itself.</summary>
sealed class HostedByUs : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
