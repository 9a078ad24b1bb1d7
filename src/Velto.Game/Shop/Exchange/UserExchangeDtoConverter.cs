using static Velto.GameState;

namespace Velto;

/// <summary>Joins an exchange with how often the player has done it.</summary>
public class UserExchangeDtoConverter
{
    /// <param name="userResponse">Null when the player never did it.</param>
    /// <param name="currentServerDateTime">The game day.</param>
    public UserExchangeData ConvertUserGetExchangeListResponse(
        UserGetExchangeListResponseData? userResponse,
        ExchangeMasterResponseData masterResponse,
        DateTime currentServerDateTime
    ) =>
        new()
        {
            ExchangeId = masterResponse.exchange_id,
            DisplayOrder = masterResponse.display_order,
            Name = masterResponse.name,
            Type = Words.ExchangeTypeStringToEnum(masterResponse.type),
            Category = Words.ExchangeCategoryStringToEnum(masterResponse.category),
            IsExchanged = userResponse?.count is not null,
            ExchangeSetAssetId = masterResponse.asset_id,
            UserExchangeCount = Count(userResponse, currentServerDateTime),
            MaxExchangeCount = masterResponse.limit is { } limit
                ? new ExchangeCount
                {
                    Total = limit.total,
                    Daily = limit.daily,
                    Monthly = limit.monthly,
                }
                : null,
            ConditionSet = Works.ConditionDataManager.GetData(masterResponse.condition_set_id),
            RewardList = masterResponse.rewards is { Length: > 0 } rewards
                ? [.. rewards.Select(Works.RewardDataManager.Converter.ConvertExchangeRewardsResponse).OfType<IReward>()]
                : null,
            IsRead = userResponse?.read ?? false,
            ConsumptionSetId = GetConsumptionSetId(userResponse, masterResponse),
        };

    // The server counts anew with the first exchange of a day or month.
    static ExchangeCount Count(UserGetExchangeListResponseData? user, DateTime today)
    {
        if (user?.count is not { } count)
            return new();
        var changed = user.time?.update is > 0 and var update ? DateUtils.ToServerDateTime(update) : today;
        return new()
        {
            Total = count.total,
            Daily = DateUtils.IsDateEquals(changed, today) ? count.daily : 0,
            Monthly = DateUtils.IsMonthEquals(changed, today) ? count.monthly : 0,
        };
    }

    /// <summary>Single things can become dearer each time.</summary>
    public string GetConsumptionSetId(UserGetExchangeListResponseData? userResponse, ExchangeMasterResponseData masterResponse) =>
        masterResponse.extra is not { Length: > 0 } ladder || Words.ExchangeTypeStringToEnum(masterResponse.type) == ExchangeType.MULTIPLE
            ? masterResponse.consumption_set_id
            : ladder[Math.Min(userResponse?.count?.total ?? 0, ladder.Length - 1)]?.consumption_set_id ?? "";
}
