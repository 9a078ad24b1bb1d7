namespace Velto;

/// <summary>What the last mission gave.</summary>
public class TrophyOpenResultData
{
    public List<IReward> Rewards = [];

    /// <summary>Weapons that found no room wait there.</summary>
    public bool IsPartlyAmongPresents;
}
