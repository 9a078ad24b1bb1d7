namespace Velto;

/// <summary>The square picture of an item with its counts.</summary>
public class ItemThumb : RatedThumbnail
{
    static readonly Remembered<ItemType, Sprite> StandIns = new(static type =>
        Sprite.Known($"item_{type}".ToLowerInvariant()) ?? Sprite.Named("missing")
    );

    [Scene]
    Image _rarityBaseFrame,
        _selectedImage,
        _fragmentImage;

    [Scene]
    SceneObject _useCategoryIconAnchor,
        _quantityLabel;

    [Scene]
    Label _quantity,
        _useQuantityText;
    readonly ItemFrameReference _itemFrameRef = ItemFrameReference.Default;
    readonly ItemContentsReference _contentRef = ItemContentsReference.Default;
    ItemThumbData.ThumbSize _size;
    int? _owned;
    UseCategoryIcon? _useCategoryIcon;

    public ItemThumbData? ThumbData { get; private set; }
    public UseCategoryIcon UseCategoryIcon =>
        _useCategoryIcon.Live
        ?? (_useCategoryIcon = CommonUIFactory.Instance.CreateUseCategoryIcon(ItemType.OTHER, _useCategoryIconAnchor));

    protected override void OnWake()
    {
        base.OnWake();
        _ = UseCategoryIcon; // as early as the other marks
    }

    public void UpdateData(ItemThumbData? data, Action<string, bool>? onComplete)
    {
        if (data is null)
            return;
        Describe(data);
        if (string.IsNullOrEmpty(data.assetId))
            Refuse(onComplete);
        else
            UpdateWeaponItemImage(data.assetId, onComplete);
    }

    /// <summary>A reward that needn't be an item.</summary>
    public void UpdateData(ItemThumbData data, RewardLook look, Action<string, bool>? onComplete)
    {
        if (look.Sign is { } sign)
        {
            UpdateOwn(data, sign, onComplete);
            return;
        }
        Describe(data);
        if (look.Picture is null)
            Refuse(onComplete);
        else
            UpdateImage(look.Picture, onComplete);
    }

    void Describe(ItemThumbData data)
    {
        ThumbData = data;
        _rarityBaseFrame.Sprite = _itemFrameRef.GetRarityBaseFrame(data.rarity);
        _back.Sprite = AssetThumbFrameReference.Default.GetBack(data.attr, data.rarity);
        _standIn.Sprite = StandIns[data.assetId == VeltoConfig.STONE_ASSET_ID ? ItemType.STONE : data.itemUseType];
        SetSize(data.size, data.isForciblyVisibleIcon);
        SetType(data.type);
        RareIcon.UpdateIcon(data.rarity);
        AttrIcon.UpdateIcon(data.attr);
        UseCategoryIcon.UpdateIcon(data.itemUseType);
        SetFragment(data.itemUseType);
        if (data.type is ItemThumbData.ThumbType.WITH_QUANTITY or ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY)
            UpdateQuantity(data.quantity);
        if (data.type is ItemThumbData.ThumbType.WITH_USEQUANTITY or ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY)
            UpdateUseQuantity(data.useQuantity);
    }

    public void UpdateGoldThumb(ItemThumbData? data, Action<string, bool>? onComplete) =>
        UpdateOwn(data, _contentRef.GetGoldTexture(), onComplete);

    public void UpdateTicketThumb(ItemThumbData? data, Action<string, bool>? onComplete) =>
        UpdateOwn(data, _contentRef.GetTicketTexture(), onComplete);

    public void UpdateStaminaThumb(ItemThumbData? data, Action<string, bool>? onComplete) =>
        UpdateOwn(data, _contentRef.GetStaminaTexture(), onComplete);

    void UpdateOwn(ItemThumbData? data, Sprite picture, Action<string, bool>? onComplete)
    {
        if (data is not null)
            Describe(data);
        CancelLoading();
        Show(null, isAwaited: false);
        OnLoadComplete();
        OnLoadSuccess();
        _thumbnail.Sprite = picture;
        _thumbnail.Look = Look.Plain;
        _thumbnail.Enabled = true;
        onComplete?.Invoke("", true);
    }

    public void SetSize(ItemThumbData.ThumbSize size, bool isForciblyVisibleIcon)
    {
        _size = size;
        var scale = ScaleOf((int)size);
        RareIcon.Object.Active = AttrIcon.Object.Active = UseCategoryIcon.Object.Active = isForciblyVisibleIcon || (int)size > MarksFrom;
        _quantityLabel.Scale = new(1 / scale.X, 1 / scale.Y, 1); // the count stays readable on small thumbnails
        SetSize(scale);
    }

    public void SetType(ItemThumbData.ThumbType type)
    {
        _quantityLabel.Active = type is ItemThumbData.ThumbType.WITH_QUANTITY or ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY;
        _useQuantityText.Object.Active =
            type is ItemThumbData.ThumbType.WITH_USEQUANTITY or ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY;
        // On a small thumbnail the count that is held would cover the one that is needed.
        var isCrowded = type == ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY && (int)_size <= MarksFrom;
        _quantityLabel.Offset = new(0, isCrowded ? -18 : 0);
    }

    public void SetFragment(ItemType type)
    {
        var isFragment = type == ItemType.FRAGMENT;
        _fragmentImage.Object.Active = isFragment;
        _thumbnail.Object.Size = new(isFragment ? 224 : 256);
    }

    public virtual void UpdateQuantity(int quantity)
    {
        _owned = quantity;
        _quantity.Color = Color.White;
        _quantity.Write(quantity);
    }

    public virtual void UpdateUseQuantity(int useQuantity)
    {
        var isSmall = _size == ItemThumbData.ThumbSize.Size90;
        _useQuantityText.Object.Scale = isSmall ? new(_originalThumbSize / 90, 1) : Vector3.One;
        _useQuantityText.Object.Offset = new(0, isSmall ? -90 : -69.9f);
        _useQuantityText.Style = _useQuantityText.Style with { Size = isSmall ? 30 : 46 };
        _useQuantityText.Write(useQuantity, before: isSmall ? "<size=20>×</size>" : "<size=36>×</size>");
        _useQuantityText.Object.Active = useQuantity >= 0;
        _quantity.Color = _owned < useQuantity ? VeltoConfig.CAUTION_RED_TEXT_COLOR : Color.White;
    }

    public void ShowSelectedImage(bool isShow) => _selectedImage.Object.Active = isShow;
}
