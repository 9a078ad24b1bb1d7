namespace Velto;

/// <summary>What can be exchanged in one event.</summary>
[Family(Loader = "Exchange", Order = 5)]
public partial class EventExchangeListContentViewModel : ViewModel
{
    [Bound]
    public partial ExchangeEventCellData? ExchangeEvent { get; set; }
    public partial ExchangeListViewModel? EventExchangeList { get; set; }

    [Command]
    public partial void ExecuteClickExchangeBackButton();

    [Command]
    public partial void ExecuteTransitionToEventTopFromExchange(string arg);
}
