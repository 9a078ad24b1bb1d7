using static Velto.GameState;

namespace Velto;

/// <summary>All that can be exchanged, and how often the player has done it.</summary>
public class UserExchangeDataManager : AbsCachedDictionaryDataManager<string, IUserExchangeData>
{
    const double DAY = 86_400_000;

    public UserExchangeDtoConverter Converter { get; } = new();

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

    protected override Dictionary<string, IUserExchangeData> LoadData() => GetExchangeDataMap();

    public Dictionary<string, IUserExchangeData> GetExchangeDataMap()
    {
        var today = DateUtils.ToServerDateTime(DateUtils.Now());
        var done = ById(User.userGetExchange?.list, static row => row, static row => row.exchange_id);
        return ById<ExchangeMasterResponseData, IUserExchangeData>(
            Master.exchange?.data,
            row => Converter.ConvertUserGetExchangeListResponse(done.GetValueOrDefault(row.exchange_id ?? ""), row, today),
            static exchange => exchange.ExchangeId
        );
    }
}
