namespace Velto.Server;

/// <summary>The services of this machine ended before anybody could join them.</summary>
public sealed class ServicesDoNotStartException(string log, bool isDiskFull)
    : IOException($"The game's services do not start; '{log}' says more.")
{
    public bool IsDiskFull => isDiskFull;
}
