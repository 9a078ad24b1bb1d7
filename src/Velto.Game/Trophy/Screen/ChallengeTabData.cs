namespace Velto;

/// <summary>The challenge that comes next.</summary>
public class ChallengeTabData
{
    public IUserTrophyData? CurrentTrophy;
    public List<IReward> Rewards = [];
    public string Description = "";
    public string Hint = "";
}
