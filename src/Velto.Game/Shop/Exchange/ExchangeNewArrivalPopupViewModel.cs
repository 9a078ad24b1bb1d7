namespace Velto;

/// <summary>Offers that the player hasn't seen yet.</summary>
[Family(Loader = "Exchange", Order = 8)]
public partial class ExchangeNewArrivalPopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial List<ExchangeNewArrivalCellData>? NewArrivalExchanges { get; set; }
}
