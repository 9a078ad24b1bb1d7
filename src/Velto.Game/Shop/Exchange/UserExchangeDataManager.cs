using static Velto.GameState;

namespace Velto;

/// <summary>All that can be exchanged, and how often the player has done it.</summary>
public class UserExchangeDataManager : AbsCachedDictionaryDataManager<string, IUserExchangeData>
{
    const double DAY = 86_400_000;

    public List<IUserExchangeData> GetValidAllDataList() =>
        GetAllDataList().FindAll(static exchange => Works.ConditionDataManager.CheckConditionSetSatisfied(exchange.ConditionSet));

    /// <summary>Those that the player hasn't looked at and that were not there for long.</summary>
    public List<IUserExchangeData> FilterNewExchanges(List<IUserExchangeData> exchanges)
    {
        var now = DateUtils.Now();
        return exchanges.FindAll(exchange =>
            !exchange.IsRead
            && !(exchange.ConditionSet?.Conditions ?? []).Any(condition =>
                condition is { ConditionType: ConditionType.TIME, TimeType: ConditionTimeType.NOW }
                && (now - condition.Start) / DAY > VeltoConfig.EXCHANGE_NEW_DAYS
            )
        );
    }

    public bool IsExchangeable(IUserExchangeData? exchangeData, IUserConsumptionSetData? consumptionSetData) =>
        exchangeData is { IsInStock: true } && consumptionSetData is { IsSatisfied: true };

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnExchangeMasterChanged += ClearCachedData;
        user.OnUserGetExchangeResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserExchangeData> LoadData()
    {
        var now = DateUtils.Now();
        var done = ById(User.userGetExchange?.list, static row => row, static row => row.exchange_id);
        return ById<ExchangeMasterResponseData, IUserExchangeData>(
            Master.exchange?.data,
            row => Convert(row, done.GetValueOrDefault(row.exchange_id ?? ""), now),
            static exchange => exchange.ExchangeId
        );
    }

    static UserExchangeData Convert(ExchangeMasterResponseData row, UserGetExchangeListResponseData? user, long now) =>
        new()
        {
            ExchangeId = row.exchange_id,
            DisplayOrder = row.display_order,
            Name = row.name,
            Type = Words.ExchangeTypeStringToEnum(row.type),
            Category = Words.ExchangeCategoryStringToEnum(row.category),
            IsExchanged = user?.count is not null,
            ExchangeSetAssetId = row.asset_id,
            UserExchangeCount = Count(user, now),
            MaxExchangeCount = row.limit is { } limit
                ? new ExchangeCount
                {
                    Total = limit.total,
                    Daily = limit.daily,
                    Monthly = limit.monthly,
                }
                : null,
            ConditionSet = Works.ConditionDataManager.GetData(row.condition_set_id),
            RewardList = row.rewards is { Length: > 0 } rewards
                ? [.. rewards.Select(Works.RewardDataManager.Converter.ConvertExchangeRewardsResponse).OfType<IReward>()]
                : null,
            IsRead = user?.read ?? false,
            ConsumptionSetId = GetConsumptionSetId(user, row),
        };

    // The server counts anew with the first exchange of a day or month.
    static ExchangeCount Count(UserGetExchangeListResponseData? user, long now)
    {
        if (user?.count is not { } count)
            return new();
        var changed = user.time?.update is > 0 and var update ? update : now;
        return new()
        {
            Total = count.total,
            Daily = DateUtils.IsServerDateEquals(changed, now) ? count.daily : 0,
            Monthly = DateUtils.IsServerMonthEquals(changed, now) ? count.monthly : 0,
        };
    }

    /// <summary>Single things can become dearer each time.</summary>
    public static string GetConsumptionSetId(UserGetExchangeListResponseData? user, ExchangeMasterResponseData row) =>
        row.extra is not { Length: > 0 } ladder || Words.ExchangeTypeStringToEnum(row.type) == ExchangeType.MULTIPLE
            ? row.consumption_set_id
            : ladder[Math.Min(user?.count?.total ?? 0, ladder.Length - 1)]?.consumption_set_id ?? "";
}
