namespace Velto;

/// <summary>What the last mission gave.</summary>
public class TrophyOpenResultData
{
    public List<IReward> Rewards = [];
}
