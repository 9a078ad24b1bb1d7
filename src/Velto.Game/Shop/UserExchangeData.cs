namespace Velto;

/// <inheritdoc cref="IUserExchangeData"/>
public class UserExchangeData : IUserExchangeData
{
    public string ExchangeId { get; set; } = "";
    public ExchangeType Type { get; set; }
    public ExchangeCategory Category { get; set; }
    public string Name { get; set; } = "";
    public IExchangeCount? UserExchangeCount { get; set; }
    public IExchangeCount? MaxExchangeCount { get; set; }
    public int DisplayOrder { get; set; }
    public int UpperLimit { get; set; }
    public IConditionSetData? ConditionSet { get; set; }
    public List<IReward>? RewardList { get; set; }
    public string ConsumptionSetId { get; set; } = "";
    public int NextPrice { get; set; }
    public bool IsRead { get; set; }
    public bool IsExchanged { get; set; }
    public string ExchangeSetAssetId { get; set; } = "";

    public UserExchangeData() { }

    public UserExchangeData(IUserExchangeData? source)
    {
        if (source is null)
            return;
        ExchangeId = source.ExchangeId;
        Type = source.Type;
        Category = source.Category;
        Name = source.Name;
        UserExchangeCount = new ExchangeCount(source.UserExchangeCount);
        MaxExchangeCount = new ExchangeCount(source.MaxExchangeCount);
        DisplayOrder = source.DisplayOrder;
        UpperLimit = source.UpperLimit;
        ConditionSet = new ConditionSetData(source.ConditionSet);
        RewardList = source.RewardList;
        ConsumptionSetId = source.ConsumptionSetId;
        NextPrice = source.NextPrice;
        IsRead = source.IsRead;
        IsExchanged = source.IsExchanged;
        ExchangeSetAssetId = source.ExchangeSetAssetId;
    }

    /// <summary>Whether the player may still take it; a limit below 1 is none.</summary>
    public bool IsInStock =>
        MaxExchangeCount is not { } max
        || UserExchangeCount is not { } count
        || !(Reached(max.Daily, count.Daily) || Reached(max.Monthly, count.Monthly) || Reached(max.Total, count.Total));

    static bool Reached(int limit, int count) => limit >= 1 && count == limit;
}
