namespace Velto;

/// <summary>Events that have offers of their own.</summary>
[Family(Loader = "Exchange", Order = 4)]
public partial class ExchangeEventListViewModel : ViewModel
{
    [Bound]
    public partial List<ExchangeEventCellData>? ExchangeEvents { get; set; }

    [Command]
    public partial void ExecuteClickExchangeEventCell(string arg);
}
