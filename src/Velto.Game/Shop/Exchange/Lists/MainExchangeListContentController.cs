namespace Velto;

/// <summary>Turns to the other tab.</summary>
public class MainExchangeListContentController : MainExchangeListContentControllerBase
{
    protected override void ChangeExchangeCategoryType(MainExchangeListContentViewModel viewModel, ExchangeCategory arg) =>
        viewModel.CurrentExchangeCategoryType = arg;
}
