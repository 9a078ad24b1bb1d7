namespace Velto.OutGame.Exchange.Views;

/// <summary>What the limits of an offer still leave. A limit of 0 is none.</summary>
public class ExchangeLeftCountViewContainer : Component
{
    [Scene]
    ExchangeLeftCountView _today,
        _month,
        _total;

    public ExchangeLeftCountViewContainer Init()
    {
        _total.Init(I18nHelper.Get("LEFT_AMOUNT_TOTAL"), 0);
        _month.Init(I18nHelper.Get("LEFT_AMOUNT_MONTH"), 0);
        _today.Init(I18nHelper.Get("LEFT_AMOUNT_TODAY"), 0);
        return this;
    }

    public void UpdateCount(IExchangeCount max, IExchangeCount? count)
    {
        count ??= new ExchangeCount();
        UpdateToday(max.Daily, count.Daily);
        UpdateTotal(max.Total, count.Total);
        UpdateMonth(max.Monthly, count.Monthly);
    }

    public void UpdateToday(int max, int count) => Show(_today, max, count);

    public void UpdateTotal(int max, int count) => Show(_total, max, count);

    public void UpdateMonth(int max, int count) => Show(_month, max, count);

    static void Show(ExchangeLeftCountView view, int max, int count)
    {
        view.Object.Active = max != 0;
        view.UpdateCount(max - count);
    }
}
