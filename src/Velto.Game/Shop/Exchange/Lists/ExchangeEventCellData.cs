namespace Velto;

/// <summary>An event's offers in the list of events.</summary>
public class ExchangeEventCellData
{
    public int ExchangeableCount { get; set; }
    public IEventScheduleData EventData { get; set; } = null!;
    public List<ExchangeCellData> ExchangeCellList { get; set; } = [];
    public IExchangeGroupData ExchangeGroup = null!;
}
