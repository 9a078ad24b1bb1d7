namespace Velto;

/// <summary>An offer of the exchange shop with the player's exchanges of it.</summary>
public interface IUserExchangeData : IUserExchangeOptionalData
{
    string ExchangeId { get; }
    ExchangeType Type { get; }
    ExchangeCategory Category { get; }
    string Name { get; }
    IExchangeCount? UserExchangeCount { get; }
    IExchangeCount? MaxExchangeCount { get; }
    int DisplayOrder { get; }
    int UpperLimit { get; }
    IConditionSetData? ConditionSet { get; }
    List<IReward>? RewardList { get; }
    string ConsumptionSetId { get; }

    /// <summary>How much of the same it takes the next time; 0 when the price stays.</summary>
    int NextPrice { get; }
    bool IsRead { get; }
    bool IsExchanged { get; }
    string ExchangeSetAssetId { get; }
}
