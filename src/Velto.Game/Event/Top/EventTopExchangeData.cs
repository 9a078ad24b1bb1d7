namespace Velto;

/// <summary>An event's offers on its page, and the items they take.</summary>
public class EventTopExchangeData
{
    public IExchangeGroupData? EventExchangeGroup { get; set; }
    public List<IUserExchangeData> Exchanges { get; set; } = [];
    public bool HasExchangeable { get; set; }
    public List<IUserItemData> ExchangeCollectionItems { get; set; } = [];
}
