namespace Velto;

/// <summary>One offer: what it brings, what it takes beside what the player holds, and how often it can still be had.</summary>
public class ExchangeListCell : TableCell
{
    [Scene]
    Label _title,
        _leftCount,
        _paidText;

    [Scene]
    RewardThumbContainer _rewardThumbContainer;

    [Scene]
    SceneObject _setAnchor;

    [Scene(2)]
    SceneObject[] _consumptionThumbAnchors;

    [Scene]
    Label _requiredGold;

    [Scene]
    SubButton _exchangeButton;

    public void UpdateData(ExchangeCellData data, Action<List<IReward>> onRewardCellLongClick, Action<IItemData> onConsumptionCellLongClick)
    {
        var exchange = data.ExchangeData;
        (_title.Text, _leftCount.Text) = (exchange.Name, LeftText(exchange.MaxExchangeCount, exchange.UserExchangeCount));
        ShowRewards(exchange, () => onRewardCellLongClick(exchange.RewardList ?? []));
        ShowConsumptions(data, onConsumptionCellLongClick);

        var gold = data.ConsumptionSet?.RequireGold ?? 0;
        _requiredGold.Object.Active = gold > 0;
        (_requiredGold.Text, _requiredGold.Color) = (
            $"{gold:N0}",
            data.GoldPossessionNum < gold ? VeltoConfig.CAUTION_RED_TEXT_COLOR : Color.White
        );
        if (data.IsExchangeable)
            _exchangeButton.EnableTap();
        else
            _exchangeButton.DisableTap();
    }

    public void UpdateExchangeButtonEvent(Action action) => _exchangeButton.OnClickHandler = action;

    /// <summary>A limit of 0 is none.</summary>
    public static string LeftText(IExchangeCount? max, IExchangeCount? used) =>
        max is null
            ? ""
            : string.Join(
                "   ",
                from each in new (string Key, int Max, int? Used)[]
                {
                    ("LEFT_AMOUNT_TOTAL", max.Total, used?.Total),
                    ("LEFT_AMOUNT_MONTH", max.Monthly, used?.Monthly),
                    ("LEFT_AMOUNT_TODAY", max.Daily, used?.Daily),
                }
                where each.Max != 0
                select I18nHelper.Get("EXCHANGE_LEFT", I18nHelper.Get(each.Key), each.Max - (each.Used ?? 0))
            );

    // One picture stands for a set of several things.
    void ShowRewards(IUserExchangeData exchange, Action onTap)
    {
        _setAnchor.DestroyChildren();
        _rewardThumbContainer.Object.Active = exchange.RewardList is [_];
        if (exchange.RewardList is [var only])
            _rewardThumbContainer.UpdateData(
                only,
                RewardThumbSize.SIZE_240,
                ItemThumbData.ThumbType.WITH_USEQUANTITY,
                _ => onTap(),
                _ => onTap(),
                null
            );
        else if (exchange.RewardList is not null)
            Thumb(new() { assetId = exchange.ExchangeSetAssetId, size = ItemThumbData.ThumbSize.Size240 }, _setAnchor, onTap);
    }

    void ShowConsumptions(ExchangeCellData data, Action<IItemData> onTap)
    {
        foreach (var anchor in _consumptionThumbAnchors)
            anchor.DestroyChildren();
        var costs = data.ConsumptionSet?.UserConsumptions ?? [];
        var items = Array.FindAll(costs, static cost => cost is { ConsumptionType: ConsumptionType.ITEM, Item: not null });
        foreach (var (cost, anchor) in items.Zip(_consumptionThumbAnchors))
            Thumb(
                new(cost.Item!, ItemThumbData.ThumbSize.Size140, ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY)
                {
                    quantity = cost.UserItem?.Quantity ?? 0,
                    useQuantity = cost.Quantity,
                },
                anchor,
                () => onTap(cost.Item!)
            );

        var stones = items.Length > 0 ? null : Array.Find(costs, static cost => cost.ConsumptionType == ConsumptionType.STONE);
        var isPaid = _paidText.Object.Active = stones?.StonePaymentType == StonePaymentType.PAID_ONLY;
        if (stones is null)
            return;
        Thumb(
            new()
            {
                assetId = VeltoConfig.STONE_ASSET_ID,
                size = ItemThumbData.ThumbSize.Size140,
                type = ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY,
                quantity = isPaid ? data.PaidStoneNum : data.StonePossessionNum,
                useQuantity = stones.Quantity,
            },
            _consumptionThumbAnchors[0],
            null
        );
    }

    static void Thumb(ItemThumbData data, SceneObject parent, Action? onTap)
    {
        var thumb = CommonUIFactory.Instance.CreateItemThumb(data, parent, null);
        thumb.ButtonEnable = onTap is not null;
        if (thumb.Button is { } button)
            button.OnClickHandler = button.OnLongClickHandler = onTap;
    }
}
