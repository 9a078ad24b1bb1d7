namespace Velto;

/// <summary>The square picture of a weapon with rarity, attribute and the number that its list is sorted by.</summary>
public class WeaponThumb : RatedThumbnail
{
    static readonly Remembered<WeaponCategory, Sprite> StandIns = new(static category =>
        Sprite.Known($"weapon_{category}".ToLowerInvariant()) ?? Sprite.Named("missing")
    );

    [Scene]
    Label _thumbFooterText;

    [Scene]
    SceneObject _starContainer;

    [Scene]
    Image _frame,
        _selectedImage,
        _lockImage,
        _installedIcon,
        _liberateImage,
        _liberatedImage,
        _textIcon;
    readonly AssetThumbFrameReference _frameReference = AssetThumbFrameReference.Default;
    readonly ThumbnailTextIconReference _textIconRef = ThumbnailTextIconReference.Default;
    CommonDegreeStar? _degreeStar;
    Action? _clickAction,
        _longClickAction;

    public WeaponThumbData? ThumbData { get; private set; }
    public CommonDegreeStar DegreeStar =>
        _degreeStar.Live
        ?? (
            _degreeStar = CommonUIFactory.Instance.CreateCommonDegreeStar(
                _starContainer,
                CommonDegreeStar.CommonDegreeStarType.THUMBNAIL,
                0,
                0
            )
        );

    public void UpdateData(WeaponThumbData? data, Action<string, bool>? onComplete)
    {
        if (data is null)
            return;
        ThumbData = data;
        _standIn.Sprite = StandIns[data.category];
        UpdateWeaponItemImage(data.assetId, onComplete);
        _frame.Sprite = _frameReference.GetFrame(data.rare);
        _back.Sprite = _frameReference.GetBack(data.attr, data.rare);
        RareIcon.UpdateIcon(data.rare);
        AttrIcon.UpdateIcon(data.attr);
        SetLiberatedIcon(ServiceContainer.WorkManager.WeaponLiberateWork.IsLiberationWeapon(data.weaponId) ? data.liberate : -1);
        SetType(data);
    }

    public void SetType(WeaponThumbData data)
    {
        var isStars = data.type == WeaponThumbData.Type.STAR;
        _starContainer.Active = isStars;
        _thumbFooterText.Object.Active = !isStars && data.type != WeaponThumbData.Type.NONE;
        if (isStars)
            DegreeStar.UpdateStar(data.limitBreak, data.liberate);
        var value = data.type switch
        {
            WeaponThumbData.Type.TOTAL_POWER => data.totalPower,
            WeaponThumbData.Type.P_ATTACK => data.parameter?.PhysicalAttack ?? 0,
            WeaponThumbData.Type.P_DEFENCE => data.parameter?.PhysicalDefense ?? 0,
            WeaponThumbData.Type.HP => data.parameter?.Hp ?? 0,
            WeaponThumbData.Type.M_ATTACK => data.parameter?.MagicAttack ?? 0,
            WeaponThumbData.Type.M_DEFENCE => data.parameter?.MagicDefense ?? 0,
            WeaponThumbData.Type.AUTO_SKILL_LV => data.autoSkillLv,
            WeaponThumbData.Type.EVOLVE_PT => data.evolvePt,
            WeaponThumbData.Type.SPECIAL_SKILL_TYPE => data.specialSkillInclude,
            _ => (int?)null,
        };
        _thumbFooterText.Write(value ?? data.lv, before: value is null ? "Lv." : "");
    }

    /// <summary>-1 shows neither mark, 0 that it is still sealed.</summary>
    public void SetLiberatedIcon(int liberate)
    {
        _liberateImage.Object.Active = liberate == 0;
        _liberatedImage.Object.Active = liberate is not (0 or -1);
    }

    public void SetSize(WeaponThumbData.Size size) => SetSize(ScaleOf((int)size));

    public void SetSelectedIcon(bool isShown) => _selectedImage.Object.Active = isShown;

    public void SetLockIcon(bool isShown) => _lockImage.Object.Active = isShown;

    public void SetInstalledIcon(bool isShown) => _installedIcon.Object.Active = isShown;

    public void SetTextIcon(WeaponThumbnailTextIconType type)
    {
        _textIcon.Sprite = _textIconRef.ResolveWeaponThumbText(type);
        _textIcon.UseNativeSize();
        _textIcon.Object.Active = type != WeaponThumbnailTextIconType.NULL;
    }

    public void SetClickHandler(Action? clickAction) => Button?.OnClickHandler = _clickAction = clickAction;

    public void SetLongClickHandler(Action? longClickAction) => Button?.OnLongClickHandler = _longClickAction = longClickAction;

    protected override void OnDestroyed()
    {
        if (_clickAction is not null)
            SetClickHandler(null);
        if (_longClickAction is not null)
            SetLongClickHandler(null);
    }
}
