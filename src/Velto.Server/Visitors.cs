using System.Diagnostics;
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
    long _alone = Stopwatch.GetTimestamp(); // the machine's clock may be put right meanwhile

    /// <summary>Whether anybody has ever come.</summary>
    public bool HaveCome { get; private set; }

    /// <summary>Somebody of another edition has come while nobody was here: these services end, and let nobody in any more.</summary>
    public bool IsOutdated { get; private set; }

    /// <summary>How long nobody has been here.</summary>
    public TimeSpan Alone
    {
        get
        {
            lock (_gate)
                return _here > 0 ? TimeSpan.Zero : Stopwatch.GetElapsedTime(_alone);
        }
    }

    /// <summary>What only the services of one data folder can answer: the port may have passed to others, who may have heard earlier answers.</summary>
    /// <param name="word">Thought up anew for each visit.</param>
    internal static string Proof(string secret, string word) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(word)));

    internal void Map(WebApplication app, string secret, string edition) =>
        app.MapGet(
            Path,
            async (HttpContext context, string? word, string? wanted) =>
            {
                if (!Enter(isAtHome: wanted is null || wanted == edition))
                {
                    context.Response.StatusCode = StatusCodes.Status410Gone;
                    return;
                }
                try
                {
                    await context.Response.WriteAsync($"{Greeting} {Environment.ProcessId} {Proof(secret, word ?? "")}\n");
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

    bool Enter(bool isAtHome)
    {
        lock (_gate)
        {
            IsOutdated |= !isAtHome && _here == 0;
            if (!IsOutdated)
                Count(1);
            return !IsOutdated;
        }
    }

    void Count(int change)
    {
        lock (_gate)
        {
            _here += change;
            _alone = Stopwatch.GetTimestamp();
            HaveCome = true;
        }
    }
}
