namespace Velto;

/// <summary>What the last mission gave.</summary>
public class TrophyOpenResultData
{
    public List<IReward> Rewards = [];

    /// <summary>The player carried too much for all of its weapons.</summary>
    public bool IsPartlyAmongPresents;
}
