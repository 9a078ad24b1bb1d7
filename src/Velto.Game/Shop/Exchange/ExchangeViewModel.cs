namespace Velto;

/// <summary>The counter at which things are exchanged: the usual offers and those of events, or the offers of one event.</summary>
[Family(Loader = "Exchange", Order = 1)]
public partial class ExchangeViewModel : ContentViewModel
{
    [Bound]
    public partial ExchangeContentType CurrentExchangeContentType { get; set; }

    [Bound]
    public partial int EventItemNoti { get; set; }
    public partial MainExchangeListContentViewModel? MainExchangeListContent { get; set; }
    public partial EventExchangeListContentViewModel? EventExchangeListContent { get; set; }
    public partial List<string>? NewExchangeItemList { get; set; }

    [Command]
    public partial void ExecuteShowNewArrivalPopup();

    [Command]
    public partial void ExecuteEnableViewTouch();

    [Command]
    public partial void ExecuteDisableViewTouch();
}
