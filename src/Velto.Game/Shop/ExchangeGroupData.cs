namespace Velto;

/// <inheritdoc cref="IExchangeGroupData"/>
public class ExchangeGroupData : IExchangeGroupData
{
    public string ExchangeGroupId { get; set; } = "";
    public string Title { get; set; } = "";
    public int Order { get; set; }
    public string EventScheduleId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public List<string> Exchanges { get; set; } = [];
    public ITermData? Term { get; set; }

    public ExchangeGroupData() { }

    public ExchangeGroupData(IExchangeGroupData? source)
    {
        if (source is null)
            return;
        ExchangeGroupId = source.ExchangeGroupId;
        Title = source.Title;
        Order = source.Order;
        EventScheduleId = source.EventScheduleId;
        AssetId = source.AssetId;
        Exchanges = source.Exchanges;
        Term = new TermData(source.Term);
    }

    public override string ToString() =>
        $"[ExchangeGroupData: ExchangeGroupId={ExchangeGroupId}, Title={Title}, Order={Order}, "
        + $"EventScheduleId={EventScheduleId}, AssetId={AssetId}, Exchanges={Exchanges}, Term={Term}]";
}
