namespace Velto;

/// <summary>A weapon in a grid. Whether it is chosen or greyed is the screen's to say, each time the cell is filled.</summary>
/// <remarks>A greyed cell still reports its taps. For more on a cell, derive from it and override <see cref="Fill"/>.</remarks>
public class WeaponCellView : TableCell
{
    public enum WeaponCellType
    {
        /// <summary>Several can be chosen; each gets a tick.</summary>
        MULTI_SELECTABLE,

        /// <summary>One can be chosen; a frame closes in on it.</summary>
        BASE_WEAPON,
    }

    [Scene]
    SceneObject _thumbAnchor;

    [Scene]
    Template<CellTargetingImage> _targetingImgTemplate;

    readonly WeaponThumbData _thumbData = new();
    WeaponThumb? _thumb;
    CellTargetingImage? _targetingImg;
    Action<WeaponCellView>? _onCellClick,
        _onCellLongClick;
    Action? _click,
        _longClick;
    bool _isSelected,
        _isDisabled;

    public WeaponThumb? Thumb => _thumb.Live;
    public IUserWeaponData WeaponData { get; private set; } = null!;
    public CellTargetingImage TargetingImg => _targetingImg.Live ?? (_targetingImg = _targetingImgTemplate.Create(Object));
    public WeaponCellType CellType { get; set; }

    public bool IsSelected
    {
        get => _isSelected;
        set
        {
            _isSelected = value;
            Thumb?.SetSelectedIcon(value && CellType == WeaponCellType.MULTI_SELECTABLE);
            if (value && CellType == WeaponCellType.BASE_WEAPON)
                TargetingImg.HideAndShow(Object);
            else
                _targetingImg.Live?.Hide();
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

    /// <param name="sortkey">Chooses the number below the picture.</param>
    /// <param name="updateCellCallback">Writes <see cref="IsSelected"/> and <see cref="IsDisabled"/>; a cell that is used again still has its last ones.</param>
    public void UpdateCell(
        IUserWeaponData data,
        WeaponCellType type,
        Sortkey sortkey,
        Action<WeaponCellView>? onCellClick,
        Action<WeaponCellView>? onCellLongClick,
        Action<WeaponCellView>? updateCellCallback
    )
    {
        _thumbData.SetWeaponThumbData(data, WeaponThumbData.Size.SIZE_210, sortkey);
        UpdateCell(data, type, _thumbData, onCellClick, onCellLongClick, updateCellCallback);
    }

    public void UpdateCell(
        IUserWeaponData data,
        WeaponCellType type,
        WeaponThumbData thumb,
        Action<WeaponCellView>? onCellClick,
        Action<WeaponCellView>? onCellLongClick,
        Action<WeaponCellView>? updateCellCallback
    )
    {
        WeaponData = data;
        CellType = type;
        var picture = Thumb ?? CreateThumb(thumb.size);
        picture.UpdateData(thumb, null);
        picture.SetLockIcon(data.IsLock);
        picture.SetInstalledIcon(data.IsInstalled);
        Fill(picture);
        updateCellCallback?.Invoke(this);
        IsDisabled = _isDisabled; // also on a picture that has just been made
        _onCellClick = onCellClick;
        _onCellLongClick = onCellLongClick;
        picture.SetClickHandler(onCellClick is null ? null : _click);
        picture.SetLongClickHandler(onCellLongClick is null ? null : _longClick);
    }

    /// <summary>What a kind of cell shows besides: marks on the picture of <see cref="WeaponData"/>.</summary>
    protected virtual void Fill(WeaponThumb thumb) { }

    WeaponThumb CreateThumb(WeaponThumbData.Size size)
    {
        _click = () => _onCellClick?.Invoke(this);
        _longClick = () => _onCellLongClick?.Invoke(this);
        _thumb = CommonUIFactory.Instance.CreateWeaponThumb(size, _thumbAnchor);
        _thumb.Button?.SetSeType(VeltoButtonBase.SeType.SELECT);
        return _thumb;
    }
}
