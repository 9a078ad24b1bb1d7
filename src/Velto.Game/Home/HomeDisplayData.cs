namespace Velto;

/// <summary>What the home screen shows of the player's guild and work.</summary>
public class HomeDisplayData
{
    public IUserGuildData? UserGuildData { get; set; }

    /// <summary>Null outside the guild's hours of stronger rewards.</summary>
    public ITermData? CurrentXBoostTerm { get; set; }
    public bool IsActiveWarpMaterial { get; set; }
}
