namespace Velto;

// Until the counter is built it shows only the offers of an event.
[Family(Loader = "Exchange", Order = 1)]
public partial class ExchangeViewModel : ContentViewModel
{
    [Bound]
    public partial EventExchangeListContentViewModel? EventExchangeListContent { get; set; }
}
