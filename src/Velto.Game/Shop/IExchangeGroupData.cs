namespace Velto;

/// <summary>Offers of the exchange shop that are shown together.</summary>
public interface IExchangeGroupData
{
    string ExchangeGroupId { get; }
    string Title { get; }
    int Order { get; }
    string EventScheduleId { get; }
    string AssetId { get; }
    List<string> Exchanges { get; }
    ITermData? Term { get; }
}
