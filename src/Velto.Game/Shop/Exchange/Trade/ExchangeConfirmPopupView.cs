using Velto.OutGame.Exchange;

namespace Velto;

/// <summary>The offer once more, a counter, and what all of it costs.</summary>
public class ExchangeConfirmPopupView : ExchangeConfirmPopupViewBase
{
    const int EXCHANGE_MIN_NUM = 1,
        MOST_AT_ONCE = 999; // the server takes no more in one go

    [Scene]
    ExchangeConfirmCell _exchangeCell;

    [Scene]
    Counter _counter;

    [Scene]
    SceneObject _useGoldDiffNumberAnchor;

    DiffNumber _useGoldDiffNumber = null!;
    MainButton? _okButton;
    ExchangeConfirmData? _data;
    int _count;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _okButton = AddFooterChoice("CANCEL", "OK", Accept);
        _useGoldDiffNumber = CommonUIFactory.Instance.CreateLargeDiffNumber(
            _useGoldDiffNumberAnchor,
            I18nHelper.Get("OWN"),
            LabelType.GOLD,
            null
        );
        SetupContent(ExchangeConfirmPopup?.ExchangeConfirm);
        return base.CreatePopup(data);
    }

    void Accept()
    {
        ExchangeConfirmPopup!.IsCanceled = false;
        ExecuteExchangeComfirmExecute(_count);
    }

    void SetupContent(ExchangeConfirmData? data)
    {
        if (data?.ExchangeData is null)
            return;
        _data = data;
        _exchangeCell.UpdateData(data, null, null);
        _useGoldDiffNumberAnchor.Active = data.ConsumptionSet is { RequireGold: > 0 };
        _counter.Setup(EXCHANGE_MIN_NUM, LimitCount(data), OnChangeCount, EXCHANGE_MIN_NUM);
    }

    /// <summary>As often as it can be paid and is left.</summary>
    public static int LimitCount(ExchangeConfirmData data)
    {
        var affordable = data.ExchangeData.Type == ExchangeType.SINGLE ? 1 : data.ConsumptionSet?.ConsumeLimit ?? 0;
        var stock = StockCount(data.ExchangeData.MaxExchangeCount, data.ExchangeData.UserExchangeCount);
        return Math.Min(Math.Min(affordable, stock), MOST_AT_ONCE);
    }

    // Each limit holds by itself. One below 1 is none.
    static int StockCount(IExchangeCount? max, IExchangeCount? current) =>
        Math.Min(Left(max?.Daily, current?.Daily), Math.Min(Left(max?.Monthly, current?.Monthly), Left(max?.Total, current?.Total)));

    static int Left(int? limit, int? used) => limit >= 1 ? Math.Max(0, limit.Value - (used ?? 0)) : int.MaxValue;

    void OnChangeCount(int count)
    {
        _count = count;
        if (count > 0)
            _okButton?.EnableTap();
        else
            _okButton?.DisableTap();
        _exchangeCell.UpdateCount(count);
        var gold = _data!.GoldPossessionNum;
        _useGoldDiffNumber.SetNumber(gold, gold - count * (_data.ConsumptionSet?.RequireGold ?? 0));
    }
}
