using Velto.Server;

namespace Velto.Tests;

/// <summary>Services for which it is always the same day, and who draw the same lots: no test meets another event or prize by chance.</summary>
static class SteadyServer
{
    public static GameServer Start(GameServerSettings? settings = null)
    {
        settings ??= new();
        return GameServer.Start(
            settings with
            {
                Clock = settings.Clock == TimeProvider.System ? new ClockFrom() : settings.Clock,
                Seed = settings.Seed ?? 1,
            }
        );
    }
}
