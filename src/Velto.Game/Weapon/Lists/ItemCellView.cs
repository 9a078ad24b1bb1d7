namespace Velto;

/// <summary>An item in a grid of things to use up, with how many of it are chosen.</summary>
public class ItemCellView : TableCell
{
    const int NONE_CHOSEN = -1;

    [Scene]
    SceneObject _thumbAnchor;

    readonly ItemThumbData _thumbData = new();
    ItemThumb? _thumb;
    UserItemData? _data;
    Action<ItemCellView>? _onCellClick,
        _onCellLongClick;
    bool _isSelected,
        _isDisabled;

    public ItemThumb? Thumb => _thumb.Live;
    public IUserItemData? ItemData => _data;

    public bool IsSelected
    {
        get => _isSelected;
        set
        {
            _isSelected = value;
            Thumb?.ShowSelectedImage(value);
            if (!value)
                Thumb?.UpdateUseQuantity(NONE_CHOSEN);
        }
    }

    public bool IsDisabled
    {
        get => _isDisabled;
        set
        {
            _isDisabled = value;
            if (Thumb?.Button is { } button && button.DisableView != value)
                button.DisableView = value;
        }
    }

    public void UpdateCell(UserItemData data, ItemThumbData.ThumbSize size, ItemThumbData.ThumbType type)
    {
        _data = data;
        CreateThumb(data, size, type);
        Thumb?.ShowSelectedImage(_isSelected);
        Thumb?.UpdateUseQuantity(_isSelected ? data.UseQuantity : NONE_CHOSEN);
        IsDisabled = _isDisabled;
    }

    public void CreateThumb(UserItemData data, ItemThumbData.ThumbSize size, ItemThumbData.ThumbType type)
    {
        _thumbData.SetItemThumbData(data, size, type);
        if (Thumb is { } thumb)
        {
            thumb.UpdateData(_thumbData, null);
            return;
        }
        _thumb = CommonUIFactory.Instance.CreateItemThumb(_thumbData, _thumbAnchor, null);
        _thumb.Button?.SetSeType(VeltoButtonBase.SeType.SELECT);
    }

    /// <param name="useQuantity">Below 1 the item is no longer chosen.</param>
    /// <param name="useSelectedIcon">Also ticks it.</param>
    public void UpdateUseQuantity(int useQuantity, bool useSelectedIcon)
    {
        _data?.UseQuantity = useQuantity;
        _isSelected = useQuantity >= 1;
        Thumb?.UpdateUseQuantity(_isSelected ? useQuantity : NONE_CHOSEN);
        if (useSelectedIcon)
            Thumb?.ShowSelectedImage(_isSelected);
    }

    public void SetTappedDelegate(Action<ItemCellView> onCellClick, Action<ItemCellView> onCellLongClick)
    {
        _onCellClick = onCellClick;
        _onCellLongClick = onCellLongClick;
        Thumb?.Button?.OnClickHandler ??= () => _onCellClick?.Invoke(this);
        Thumb?.Button?.OnLongClickHandler ??= () => _onCellLongClick?.Invoke(this);
    }
}
