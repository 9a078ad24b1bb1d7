namespace Velto;

/// <summary>Gives whoever serves guilds for the whole run the Works.</summary>
public class GuildService : GuildServiceBase
{
    public WorkManager WorkManager => ServiceContainer.WorkManager;
}
