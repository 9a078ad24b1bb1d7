namespace Velto;

/// <summary>How far the chain of challenges has come.</summary>
public class StateTabData
{
    public List<int> FeaturedStates = [];
    public int CurrentState;
    public int TotalState;

    /// <summary>Of each large step.</summary>
    public List<List<IReward>> Rewards = [];
}
