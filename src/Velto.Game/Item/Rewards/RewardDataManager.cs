using static Velto.GameState;

namespace Velto;

/// <summary>Turns what the server grants or promises into rewards with a name to show.</summary>
public class RewardDataManager : AbsDataManager
{
    public RewardDtoConverter Converter { get; } = new();

    /// <summary>Rewards of a kind that the game doesn't know are left out.</summary>
    public List<IReward> GetRewardList(IEnumerable<RewardDto>? rewards) =>
        [.. (rewards ?? []).Select(Converter.ConvertRewardSetRewardsResponse).OfType<IReward>()];

    public string GetRewardName(IReward? reward) =>
        reward switch
        {
            { RewardType: RewardType.POINT, PointType: PointType.GOLD } => I18nHelper.Get("END"),
            { RewardType: RewardType.POINT, PointType: PointType.GACHA_TICKET } => I18nHelper.Get("TICKET_GACHA"),
            { RewardType: RewardType.POINT, PointType: PointType.STAMINA } => I18nHelper.Get("STAMINA"),
            { RewardType: RewardType.CHARACTER } => Works.CharacterDataManager.GetData(reward.Character?.CharacterId)?.Name,
            { RewardType: RewardType.ITEM } => reward.Item?.Name,
            { RewardType: RewardType.STONE } => I18nHelper.Get("STONE"),
            { RewardType: RewardType.WEAPON } => Works.WeaponDataManager.GetData(reward.Weapon?.WeaponId)?.BaseName,
            { RewardType: RewardType.WEAPON_BOX_EXPAND } => I18nHelper.Get("REWARD_WEAPON_LIMIT_BREAK"),
            _ => null,
        } ?? "";
}
