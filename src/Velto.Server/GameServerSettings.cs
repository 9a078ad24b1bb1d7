using System.Net;

namespace Velto.Server;

/// <summary>How the services run. As it stands, it is what a test wants: free ports, a data folder of its own, nothing kept.</summary>
public sealed record GameServerSettings
{
    /// <summary>Where players are kept; null makes a folder that goes when the services end.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The game's data; null takes the one that belongs to this program.</summary>
    public string? GameDataFolder { get; init; }

    /// <summary>Bundles that clients may load; null takes the folder "content" beside the game's data.</summary>
    public string? ContentFolder { get; init; }

    public IPAddress Address { get; init; } = IPAddress.Loopback;

    /// <summary>Game API, pages, assets and rooms; 0 takes a free port.</summary>
    public int Port { get; init; }

    /// <summary>Chat; 0 takes a free port.</summary>
    public int ChatPort { get; init; }

    /// <summary>Tests turn it by hand.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Where new players begin.</summary>
    public PlayerStart Start { get; init; }

    /// <summary>Lets a script or a test make them fail.</summary>
    public Mischief? Mischief { get; init; }

    /// <summary>Gives the same drops and draws every time; null lets chance decide.</summary>
    public int? Seed { get; init; }
}
