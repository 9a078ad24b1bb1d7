namespace Velto;

/// <summary>All ways to draw from a set: one row for each kind of payment, of which it shows those on offer.</summary>
public class GachaPremiumView : GachaOfferView
{
    [Scene(5)]
    GachaButtonHolder[] _buttonHolders;

    [Scene]
    Label _ticketTxt,
        _explanationTitle,
        _explanationText,
        _explanationButtonText;

    [Scene]
    SceneObject _ticketGo;

    public void Setup(GachaDetailData data)
    {
        if (data.userPointData is { } points)
            _ticketTxt.Text = $"{points.UserTicket:N0}";
        else
            Log.Error("userPointData is null");
        foreach (var holder in _buttonHolders)
            holder.SetVisible(false);
        _ticketGo.Active = data.displayDataList.Any(static option => option.UserConsumption?.PointType == PointType.GACHA_TICKET);
        foreach (var option in data.displayDataList)
            Show(option);
        if (data.pointType == PointType.STONE)
        {
            _explanationTitle.Text = I18nHelper.Get("GACHA_EXPLANATION_TITLE", data.gachaSetData.Name);
            _explanationText.Text = data.gachaSetData.Description;
            _explanationButtonText.Text = I18nHelper.Get("GACHA_BUTTON_RATE_EXPLANATION", data.gachaSetData.Name);
        }
        _ratioPopupButton.OnClickHandler = () => onRatioTap?.Invoke(GachaRatioType.DEFAULT);
        _fixedRatioPopupButton.OnClickHandler = () => onFixedRatioTap?.Invoke(GachaRatioType.FIXED);
    }

    void Show(GachaDisplayData option)
    {
        if (!option.IsWithInTerm || UseTypeOf(option) is not { } useType)
            return;
        var isPlural = option.DisplayDrawCount > 1;
        if (Array.Find(_buttonHolders, holder => holder.isPlural == isPlural && holder.useType == useType) is not { } found)
        {
            Log.Error("[gacha] 一致するボタンがありません.");
            return;
        }
        if (useType == GachaUseType.TICKET && !option.IsGachaLimitClear)
            return;
        found.SetVisible(true);
        found.UpdateData(option);
        found.onGachaButtonTap = _ => onGachaButtonTap?.Invoke(option);
        found.onBonusButtonTap = _ => onBonusButtonTap?.Invoke(option);
    }

    static GachaUseType? UseTypeOf(GachaDisplayData option)
    {
        switch (option.UserConsumption)
        {
            case { ConsumptionType: ConsumptionType.STONE, StonePaymentType: StonePaymentType.PAID_ONLY }:
                return GachaUseType.PAID_STONE;
            case { ConsumptionType: ConsumptionType.STONE }:
                return GachaUseType.STONE;
            case { ConsumptionType: ConsumptionType.POINT, PointType: PointType.GACHA_TICKET }:
                return GachaUseType.TICKET;
        }
        if (option.PointType == PointType.STEP)
            return GachaUseType.STEP;
        Log.Error("Incorrect Use Type");
        return null;
    }
}
