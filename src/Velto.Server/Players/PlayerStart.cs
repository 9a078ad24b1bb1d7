namespace Velto.Server;

/// <summary>Where somebody begins whom the services see for the first time.</summary>
public enum PlayerStart
{
    /// <summary>The forced tutorial counts as done, without its rewards, and the title leads home.</summary>
    New,

    /// <summary>With the forced tutorial, as people do.</summary>
    FirstDay,

    /// <summary>Far enough to found or join a guild, and in none.</summary>
    Rank5,

    /// <summary>Some days into the job, with enough of everything.</summary>
    Veteran,
}
