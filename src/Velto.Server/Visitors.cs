using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Velto.Server;

/// <summary>
/// Counts the clients that use these services. Each keeps one connection open for as long as it lives, so that even a
/// client that was killed is known to be gone.
/// </summary>
public sealed class Visitors
{
    internal const string Path = "/visit",
        Greeting = "velto";

    readonly Lock _gate = new();
    int _here;
    DateTime _alone = DateTime.UtcNow;

    /// <summary>Whether anybody has ever come.</summary>
    public bool HaveCome { get; private set; }

    /// <summary>How long nobody has been here.</summary>
    public TimeSpan Alone
    {
        get
        {
            lock (_gate)
                return _here > 0 ? TimeSpan.Zero : DateTime.UtcNow - _alone;
        }
    }

    /// <summary>What only the services of one data folder can say: a port may have passed to those of another.</summary>
    internal static string Proof(string secret) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    internal void Map(WebApplication app, string secret) =>
        app.MapGet(
            Path,
            async (HttpContext context) =>
            {
                Count(1);
                try
                {
                    await context.Response.WriteAsync($"{Greeting} {Environment.ProcessId} {Proof(secret)}\n");
                    await context.Response.Body.FlushAsync();
                    await Task.Delay(Timeout.Infinite, context.RequestAborted);
                }
                catch (OperationCanceledException)
                {
                    // That is how every visit ends.
                }
                finally
                {
                    Count(-1);
                }
            }
        );

    void Count(int change)
    {
        lock (_gate)
        {
            _here += change;
            _alone = DateTime.UtcNow;
            HaveCome = true;
        }
    }
}
