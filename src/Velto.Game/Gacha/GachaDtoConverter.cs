using static Velto.GameState;

namespace Velto;

/// <summary>Makes draws and what they brought of the server's records.</summary>
public class GachaDtoConverter
{
    public GachaData ConvertGachaMasterResponse(GachaMasterResponseData row) =>
        new()
        {
            GachaId = row.gacha_id,
            Disappear = row.disappear,
            DrawType = Utility.GachaDrawTypeStringToEnum(row.draw_type),
            Name = row.name,
            Description = row.description,
            Labels = Labels(row.labels),
            GachaConsumption = Works.ConsumptionDataManager.GetData(row.consumption_set_id)!,
            Discount = ConvertGachaDiscountResponse(row.discount),
            Term = row.term is { } term ? Term(term.start, term.end) : null,
            DrawCount = row.bulk_draw_count,
            MaxDrawCount = row.max_continuous_draw_count,
            ExecuteLimit = Limit(Works.ConditionDataManager.GetData(row.condition_set_id)),
            Bonuses = row.bonuses is not { Length: > 0 } bonuses
                ? null
                :
                [
                    .. bonuses.Select(static bonus => new GachaBonusData
                    {
                        Reward = Works.RewardDataManager.Converter.ConvertGachaBonusRewardResponse(bonus.rewards?.FirstOrDefault()),
                        DisplayQuantity = bonus.display_quantity,
                    }),
                ],
        };

    // A set can also ask for a rank or a date, which limits no number of draws.
    static GachaExecuteLimitData? Limit(IConditionSetData? set) =>
        set?.Conditions?.FirstOrDefault(static condition =>
            condition.ConditionType is ConditionType.GACHA_COUNT_RESTRICTION or ConditionType.GACHA_SET_COUNT_RESTRICTION
        )
            is { ExecuteCountLimitData: var limit }
            ? new(limit!.daily, limit.total)
            : null;

    public GachaDiscountData? ConvertGachaDiscountResponse(GachaDiscountMasterResponseData? discount) =>
        discount is null
            ? null
            : new()
            {
                Type = Utility.GachaDiscountTypeStringToEnum(discount.type),
                DiscountPriceList = discount.prices is not { Length: > 0 } prices ? null : [.. prices.Select(ConvertGachaPricesResponse)],
            };

    public GachaDiscountPriceData ConvertGachaPricesResponse(GachaPricesMasterResponseData price) =>
        new()
        {
            Count = price.count,
            ConsumptionSet = Works.ConsumptionDataManager.GetData(price.consumption_set_id),
            Labels = Labels(price.labels),
        };

    static GachaLabelType[]? Labels(List<string>? labels) =>
        labels is { Count: > 0 } ? [.. labels.Select(Utility.GachaLabelTypeStringToEnum)] : null;

    public IGachaDrawResultData ConvertGachaDrawResponse(GachaDrawResponseDto? response)
    {
        if (response?.rewards is not { Length: > 0 })
            Log.Error("[gacha] invalid gacha response. rewards are null.");
        return new GachaDrawResultData
        {
            Rewards = [.. (response?.rewards ?? []).Select(ConvertGachaDrawRewardsResponse)],
            Bonuses = Works.RewardDataManager.GetRewardList(response?.bonus_rewards),
        };
    }

    public GachaRewardData ConvertGachaDrawRewardsResponse(GachaDrawRewardsResponseData reward)
    {
        var point = Utility.PointTypeStringToEnum(reward.type);
        return new()
        {
            IsNew = reward.is_new,
            WeaponReward = Works.WeaponDataManager.GetData(reward.weapon_id),
            CharacterReward = Works.CharacterDataManager.GetData(reward.character_id),
            ItemReward =
                point != PointType.STONE
                    ? Works.ItemDataManager.GetData(reward.item_id)
                    : new ItemData
                    {
                        AssetId = VeltoConfig.STONE_GACHA_ANIM_ASSET_ID,
                        Name = RewardListItem.WithQuantity(I18nHelper.Get("STONE"), reward.quantity),
                    },
            PointType = point,
            Quantity = reward.quantity,
        };
    }
}
