namespace Velto;

/// <summary>Offers one below the other.</summary>
[Family(Loader = "Exchange", Order = 3)]
public partial class ExchangeListViewModel : ViewModel
{
    [Bound]
    public partial List<ExchangeCellData>? Exchanges { get; set; }

    [Command]
    public partial void ExecuteClickExchangeCell(ExchangeCellData arg);

    [Command]
    public partial void ExecuteShowExchangeDetailPopup(List<IReward> arg);

    [Command]
    public partial void ExecuteShowConsumptionDetailPopup(IItemData arg);
}
