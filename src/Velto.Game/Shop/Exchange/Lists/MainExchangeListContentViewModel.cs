namespace Velto;

/// <summary>The usual offers beside the events that have some.</summary>
[Family(Loader = "Exchange", Order = 2)]
public partial class MainExchangeListContentViewModel : ViewModel
{
    [Bound]
    public partial ExchangeCategory CurrentExchangeCategoryType { get; set; }
    public partial ExchangeListViewModel? NormalExchangeList { get; set; }
    public partial ExchangeEventListViewModel? ExchangeEventList { get; set; }

    [Bound]
    public partial int NormalExchangeableCount { get; set; }

    [Bound]
    public partial int EventExchangeableCount { get; set; }

    [Command]
    public partial void ExecuteChangeExchangeCategoryType(ExchangeCategory arg);
}
