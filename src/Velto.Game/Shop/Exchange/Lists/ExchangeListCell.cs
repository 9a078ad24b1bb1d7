using Velto.OutGame.Exchange.Views;

namespace Velto.OutGame.Exchange;

/// <summary>One offer: what it brings, what it takes beside what the player holds, and how often it can still be had.</summary>
public class ExchangeListCell : TableCell
{
    [Scene]
    Label _title,
        _paidText,
        _nextPriceText;

    [Scene]
    RewardThumbContainer _rewardThumbContainer;

    [Scene(2)]
    SceneObject[] _consumptionThumbAnchors;

    [Scene]
    SceneObject _requiredGoldTextAnchor,
        _requiredStoneAnchor,
        _currentStoneAnchor,
        _exchangeButtonAnchor;

    [Scene]
    ExchangeLeftCountViewContainer _leftCountView;

    readonly List<ItemThumb> _consumptionItemThumbs = [];
    LabeledNumber? _requiredGold,
        _requiredStone,
        _currentStone;
    SubButton? _exchangeButton;
    Action<List<IReward>>? _onRewardCellLongClick;
    Action<IItemData>? _onConsumptionCellLongClick;

    public virtual void UpdateData(
        IExchangeCellData data,
        Action<List<IReward>>? onRewardCellLongClick,
        Action<IItemData>? onConsumptionCellLongClick
    )
    {
        _onRewardCellLongClick = onRewardCellLongClick;
        _onConsumptionCellLongClick = onConsumptionCellLongClick;
        UpdateContents(data);
        UpdateExchangeButton(((ExchangeCellData)data).IsExchangeable);
    }

    protected void UpdateContents(IExchangeCellData data)
    {
        var exchange = data.ExchangeData;
        _title.Text = exchange.Name;
        Action? showRewards = _onRewardCellLongClick is { } show ? () => show(exchange.RewardList!) : null;
        ExchangeRewards.ShowIn(_rewardThumbContainer, exchange, RewardThumbSize.SIZE_240, showRewards);
        UpdatePrice(data, 1);
        _nextPriceText.Text = exchange.NextPrice > 0 ? I18nHelper.Get("EXCHANGE_NEXT_PRICE", exchange.NextPrice) : "";
        UpdateLeftView(exchange.MaxExchangeCount, exchange.UserExchangeCount);
    }

    /// <summary>Of so many exchanges at once.</summary>
    protected void UpdatePrice(IExchangeCellData data, int count)
    {
        UpdateConsumptions(data, count);
        UpdateRequiredGold(data.ConsumptionSet, data.GoldPossessionNum, count);
    }

    // ---- the button

    void UpdateExchangeButton(bool isExchangeable)
    {
        if (isExchangeable)
            ExchangeButton.EnableTap();
        else
            ExchangeButton.DisableTap();
    }

    SubButton ExchangeButton =>
        _exchangeButton.Live
        ?? (
            _exchangeButton = CommonUIFactory.Instance.CreateSubButton(
                SubButton.ButtonType.ORANGE,
                _exchangeButtonAnchor,
                SubButton.ButtonWidth.WIDTH_288,
                I18nHelper.Get("ITEM_EXHANGABLE")
            )
        );

    public void UpdateExchangeButtonEvent(Action action) => ExchangeButton.OnClickHandler = action;

    // ---- the price

    void UpdateConsumptions(IExchangeCellData data, int count)
    {
        foreach (var thumb in _consumptionItemThumbs)
            thumb.Live?.Object.Destroy();
        _consumptionItemThumbs.Clear();
        _requiredStone.Live?.Object.Active = false;
        _currentStone.Live?.Object.Active = false;
        _paidText.SetActive(false);
        var costs = data.ConsumptionSet?.UserConsumptions ?? [];
        var items = Array.FindAll(costs, static cost => cost.ConsumptionType == ConsumptionType.ITEM);
        if (items.Length > 0)
            ShowItems(items, count);
        else if (Array.Find(costs, static cost => cost.ConsumptionType == ConsumptionType.STONE) is { } stones)
            ShowStones(data, stones, count);
    }

    void ShowItems(IUserConsumptionData[] costs, int count)
    {
        foreach (var (cost, anchor) in costs.Zip(_consumptionThumbAnchors))
        {
            if (cost.Item is not { } item)
                continue;
            var thumb = AddThumb(
                new(item, ItemThumbData.ThumbSize.Size140, ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY)
                {
                    quantity = cost.UserItem?.Quantity ?? 0,
                    useQuantity = count * cost.Quantity,
                },
                anchor
            );
            if (thumb.Button is { } button && _onConsumptionCellLongClick is { } show)
                button.OnClickHandler = button.OnLongClickHandler = () => show(item);
        }
        // Two things leave no room for words.
        if (costs is [{ Item: { } only } price])
            ShowAmounts(
                count * price.Quantity,
                price.UserItem?.Quantity ?? 0,
                "OWN",
                LabelType.AB,
                ABInfoResolver.GetPropItemThumbInfo(only.AssetId)
            );
    }

    void ShowStones(IExchangeCellData data, IUserConsumptionData cost, int count)
    {
        var isPaid = cost.StonePaymentType == StonePaymentType.PAID_ONLY;
        var required = count * cost.Quantity;
        AddThumb(
            new()
            {
                assetId = VeltoConfig.STONE_ASSET_ID,
                size = ItemThumbData.ThumbSize.Size140,
                type = ItemThumbData.ThumbType.WITH_USEQUANTITY,
                useQuantity = required,
            },
            _consumptionThumbAnchors[0]
        ).ButtonEnable = false;
        _paidText.SetActive(isPaid);

        var held = isPaid ? data.PaidStoneNum : data.StonePossessionNum;
        ShowAmounts(required, held, isPaid ? "PAID" : "OWN", LabelType.STONE, null);
    }

    void ShowAmounts(int required, int held, string heldKey, LabelType type, LoadAssetBundleInfo? picture)
    {
        _requiredStone = _requiredStone.Live ?? CreateNumber(_requiredStoneAnchor, "REQUIRED", type);
        _requiredStone.Object.Active = true;
        _requiredStone.SetLabel(I18nHelper.Get("REQUIRED"), type, picture);
        _requiredStone.SetNumber(required);

        _currentStone = _currentStone.Live ?? CreateNumber(_currentStoneAnchor, heldKey, type);
        _currentStone.Object.Active = true;
        _currentStone.SetLabel(I18nHelper.Get(heldKey), type, picture);
        _currentStone.SetNumber(held);
    }

    ItemThumb AddThumb(ItemThumbData data, SceneObject anchor)
    {
        var thumb = CommonUIFactory.Instance.CreateItemThumb(data, anchor, null);
        _consumptionItemThumbs.Add(thumb);
        return thumb;
    }

    void UpdateRequiredGold(IUserConsumptionSetData? price, int goldPossessionNum, int count)
    {
        if (price is null)
        {
            Log.Error("ConsumptionSet is null");
            return;
        }
        _requiredGold = _requiredGold.Live ?? CreateNumber(_requiredGoldTextAnchor, "NEED", LabelType.GOLD);
        var required = count * price.RequireGold;
        _requiredGold.SetNumber(required);
        _requiredGold.Object.Active = required > 0;
        _requiredGold.SetNumTextColor(goldPossessionNum < required ? VeltoConfig.CAUTION_RED_TEXT_COLOR : Color.White);
    }

    static LabeledNumber CreateNumber(SceneObject anchor, string labelKey, LabelType type) =>
        CommonUIFactory.Instance.CreateSmallLabeledNumber(anchor, I18nHelper.Get(labelKey), type);

    // ---- the stock

    void UpdateLeftView(IExchangeCount? max, IExchangeCount? count)
    {
        _leftCountView.Object.Active = max is not null;
        if (max is not null)
            _leftCountView.Init().UpdateCount(max, count);
    }
}
