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
            Type = Utility.ExchangeTypeStringToEnum(masterResponse.type),
            Category = Utility.ExchangeCategoryStringToEnum(masterResponse.category),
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
            NextPrice = GetNextPrice(userResponse, masterResponse),
        };

    // The server counts anew with the first exchange of a day or month.
    static IExchangeCount Count(UserGetExchangeListResponseData? user, DateTime today)
    {
        if (user?.count is not { } count)
            return new ExchangeCount();
        var changed = user.time?.update is > 0 and var update ? DateUtils.ToServerDateTime(update) : today;
        return new ExchangesDone(
            count.total,
            DateUtils.IsDateEquals(changed, today) ? count.daily : 0,
            DateUtils.IsMonthEquals(changed, today) ? count.monthly : 0
        );
    }

    public string GetConsumptionSetId(UserGetExchangeListResponseData? userResponse, ExchangeMasterResponseData masterResponse) =>
        PriceAfter(userResponse?.count?.total ?? 0, masterResponse);

    /// <summary>Single things can become dearer each time.</summary>
    static string PriceAfter(int exchanges, ExchangeMasterResponseData master) =>
        master.extra is not { Length: > 0 } ladder || Utility.ExchangeTypeStringToEnum(master.type) == ExchangeType.MULTIPLE
            ? master.consumption_set_id
            : ladder[Math.Min(exchanges, ladder.Length - 1)]?.consumption_set_id ?? "";

    static int GetNextPrice(UserGetExchangeListResponseData? user, ExchangeMasterResponseData master)
    {
        var exchanges = user?.count?.total ?? 0;
        var next = PriceAfter(exchanges + 1, master);
        return next == PriceAfter(exchanges, master)
            ? 0
            : Works.ConsumptionDataManager.GetData(next)?.Consumptions?.FirstOrDefault()?.Quantity ?? 0;
    }
}
