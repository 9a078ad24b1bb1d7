namespace Velto;

/// <summary>The items that a step of growth uses up, each with how many it needs and how many the player has.</summary>
public class CultivationConsumptionHolder : Component
{
    const float CENTRED_PITCH = 230;

    [Scene(5)]
    SceneObject[] _itemThumbAnchors;

    [Scene]
    SceneObject _emptyPlaces;

    readonly List<ItemThumb> _itemThumbnails = [];

    /// <summary>For an evolution.</summary>
    public void SetConsumptionItems(List<IUserItemData>? items, Action<IUserItemData>? onClicked) =>
        Show(Entries(items), ItemType.EVOLVE, ItemThumbData.ThumbSize.Size180, onClicked);

    /// <summary>For a character's limit break.</summary>
    public void SetConsumptionItems(List<CharacterLimitBreakItemData>? entries, Action<IUserItemData>? onClicked) =>
        Show(entries, ItemType.LIMITBREAK, ItemThumbData.ThumbSize.Size180, onClicked);

    public void SetConsumptionItemsForLiberate(List<IUserItemData>? items, Action<IUserItemData>? onClicked) =>
        Show(Entries(items), null, ItemThumbData.ThumbSize.Size140, onClicked);

    public void SetConsumptionItemsEmpty() => _itemThumbnails.ForEach(static thumb => thumb.SetActive(false));

    /// <summary>For a popup: only the items that are shown, in the middle.</summary>
    public void Centre()
    {
        _emptyPlaces.Active = false;
        var count = _itemThumbnails.Count(static thumb => thumb.Object.Active);
        var pitch = Math.Min(CENTRED_PITCH, Object.Size.X / Math.Max(1, count));
        for (var index = 0; index < count; index++)
            _itemThumbAnchors[index].SetAnchoredPosX((index - (count - 1) / 2f) * pitch);
    }

    static List<CharacterLimitBreakItemData>? Entries(List<IUserItemData>? items) =>
        items?.ConvertAll(static item => new CharacterLimitBreakItemData(item, item.UseQuantity));

    /// <param name="kind">Others are left out; none takes all.</param>
    public void Show(
        List<CharacterLimitBreakItemData>? entries,
        ItemType? kind,
        ItemThumbData.ThumbSize size,
        Action<IUserItemData>? onClicked
    )
    {
        if (entries is not { Count: > 0 })
            return;
        var shown = entries.FindAll(entry => kind is null || entry.Data.Type == kind);
        if (shown.Count == 0 || shown.Count > _itemThumbAnchors.Length)
        {
            Log.Error("something wrong");
            return;
        }
        SetConsumptionItemsEmpty();
        foreach (var (index, (item, useQuantity)) in shown.Index())
        {
            var data = new ItemThumbData(item, size, ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY)
            {
                quantity = item.Quantity,
                useQuantity = useQuantity,
            };
            var thumb = ShowThumb(index, data);
            thumb.Button?.OnClickHandler = thumb.Button.OnLongClickHandler = onClicked is null ? null : () => onClicked(item);
        }
    }

    ItemThumb ShowThumb(int index, ItemThumbData data)
    {
        if (index == _itemThumbnails.Count)
            _itemThumbnails.Add(CommonUIFactory.Instance.CreateItemThumb(data, _itemThumbAnchors[index], null));
        else
            _itemThumbnails[index].UpdateData(data, null);
        _itemThumbnails[index].SetActive(true);
        return _itemThumbnails[index];
    }
}
