namespace Velto;

/// <summary>Turns what the server grants or promises into rewards with a name to show.</summary>
public class RewardDataManager : AbsDataManager
{
    public RewardDtoConverter Converter { get; } = new();

    /// <summary>Rewards of a kind that the game doesn't know are left out.</summary>
    public List<IReward> GetRewardList(IEnumerable<RewardDto>? rewards) =>
        [.. (rewards ?? []).Select(Converter.ConvertRewardSetRewardsResponse).OfType<IReward>()];

    public string GetRewardName(IReward? reward) => reward is null ? "" : RewardLook.Of(reward).Name ?? "";

    /// <summary>How much of it is stamina, of which nobody can hold more than he has room for.</summary>
    public int GetStamina(IEnumerable<IReward?>? rewards) =>
        (rewards ?? [])
            .Where(static reward => reward is { RewardType: RewardType.POINT, PointType: PointType.STAMINA })
            .Sum(static reward => reward!.Quantity);
}
