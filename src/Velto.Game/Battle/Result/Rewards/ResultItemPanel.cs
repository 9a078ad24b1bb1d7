namespace Velto;

/// <summary>The boxes that the enemies dropped, and what was in them, one picture for each piece.</summary>
public class ResultItemPanel : ResultCellBase
{
    const float LEAST_HEIGHT = 794,
        ITEM_INTERVAL = 0.07f,
        PRESENTS_TEXT_HEIGHT = 54;

    [Scene]
    Label _goldBoxNumText,
        _silverBoxNumText,
        _bronzeBoxNumText,
        _emptyText,
        _presentsText;

    [Scene]
    SceneObject _well;

    [Scene]
    ScrollArea _itemScrollRect;

    [Scene]
    Grid _itemGridTransform;
    readonly List<ResultRewardItem> _items = [];

    HitArea _scrollViewPortImage => _itemScrollRect.Object.Get<HitArea>()!;

    protected override void OnWake()
    {
        IsShow = true;
        SetScrollEnabled(false);
    }

    public void SetItemBoxNum(int gold, int silver, int bronze)
    {
        _goldBoxNumText.Write(gold);
        _silverBoxNumText.Write(silver);
        _bronzeBoxNumText.Write(bronze);
    }

    public void SetItemGrid(IEnumerable<IReward>? items)
    {
        foreach (var reward in items ?? [])
            for (var piece = 0; piece < reward.Quantity; piece++)
                if (CreateRewardThumb(reward) is { } item)
                    _items.Add(item);
        _emptyText.Object.Active = _items.Count == 0;
        _itemGridTransform.Arrange();
        _itemScrollRect.Content.Size = _itemGridTransform.Object.Size;
    }

    /// <summary>Tells below the finds that some had no room in the bag.</summary>
    public void ShowPresentsText()
    {
        _presentsText.SetActive(true);
        _well.Size -= new Vector2(0, PRESENTS_TEXT_HEIGHT);
        _well.Offset += new Vector2(0, PRESENTS_TEXT_HEIGHT / 2);
    }

    public ResultRewardItem? CreateRewardThumb(IReward reward)
    {
        // The grid sizes its cells, and a thumbnail sizes itself.
        var cell = new SceneObject("Find", _itemGridTransform.Object);
        VeltoThumbnailBase? thumb = reward.RewardType switch
        {
            RewardType.WEAPON => CommonUIFactory.Instance.CreateWeaponThumb(
                new(reward.Weapon!, WeaponThumbData.Size.SIZE_180, WeaponThumbData.Type.NONE),
                cell,
                null
            ),
            RewardType.ITEM => CommonUIFactory.Instance.CreateItemThumb(
                new(reward.Item!, ItemThumbData.ThumbSize.Size180, ItemThumbData.ThumbType.SIMPLE),
                cell,
                null
            ),
            _ => null,
        };
        if (thumb is null)
            Log.Error($"Invalid RewardType , RewardType : {reward.RewardType}");
        return thumb?.Object.GetOrAdd<ResultRewardItem>();
    }

    public void SetOffsetBgHeight(float offset) => Object.SetHeight(LEAST_HEIGHT + offset);

    public async Routine OpenItemRewards()
    {
        foreach (var item in _items)
        {
            item.Show();
            await Wait.Seconds(ITEM_INTERVAL);
        }
        SetItemPanelScrollEnabled();
    }

    public void SkipOpenItemRewards()
    {
        foreach (var item in _items)
            item.ShowOnSkip();
        SetItemPanelScrollEnabled();
        _items.FirstOrDefault()?.PlayOpenSE();
    }

    public void SetItemPanelScrollEnabled() => SetScrollEnabled(_itemScrollRect.Reach.Y > 0);

    // A list that can't move leaves its taps to the page.
    void SetScrollEnabled(bool canScroll)
    {
        _itemScrollRect.Enabled = canScroll;
        _scrollViewPortImage.Hittable = canScroll;
    }
}
