using R3;

namespace Velto;

/// <summary>The square picture of a character with rarity, attribute and one number.</summary>
public class CharaThumb : RatedThumbnail
{
    [Scene]
    Label _thumbFooterText;

    [Scene]
    SceneObject _starContainer;

    [Scene]
    Image _frameImage,
        _textIcon,
        _organaizedIcon,
        _joinedIcon,
        _expBoostIcon;
    readonly AssetThumbFrameReference _charaFrameRef = AssetThumbFrameReference.Default;
    readonly ThumbnailTextIconReference _textIconRef = ThumbnailTextIconReference.Default;
    Color _color = Color.White;
    Graphic[]? _graphics; // a list greys and restores cells as they pass
    CommonDegreeStar? _degreeStar;

    public CommonDegreeStar DegreeStar => _degreeStar.Live ?? (_degreeStar = MakeStars());

    public string Id { get; set; } = "";
    public CharaThumbData? ThumbData { get; private set; }

    /// <summary>Whether it takes taps.</summary>
    public new ObservableProperty<bool> Enabled { get; } = new("Enabled", true);

    public float Alpha
    {
        set => SetAlpha(value);
    }

    /// <summary>False greys it out.</summary>
    public bool IsActive
    {
        set => SetColor(value ? Color.White : VeltoConfig.THUMBNAIL_GRAYOUT_COLOR);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Enabled.Bind(Switch).EndWith(this);
    }

    CommonDegreeStar MakeStars()
    {
        var stars = CommonUIFactory.Instance.CreateCommonDegreeStar(_starContainer, CommonDegreeStar.CommonDegreeStarType.THUMBNAIL, 0, 0);
        ColorUtils.SetColorRecursive(stars.Object, _color);
        _graphics = null;
        return stars;
    }

    // Only a change: the button has not woken yet when the first value comes, and would put the scale back to 1.
    void Switch(bool isOn)
    {
        if (isOn == ButtonEnable)
            return;
        if (isOn)
            Button?.EnableTap();
        else
            Button?.DisableTap();
    }

    public void UpdateData(CharaThumbData? data, Action<string, bool>? onComplete)
    {
        if (data is null || !data.CheckData())
        {
            onComplete?.Invoke("", false);
            return;
        }
        ThumbData = data;
        UpdateCharaFaceupImage(data, onComplete);
        Id = data.id;
        _frameImage.Sprite = _charaFrameRef.GetFrame(data.rare);
        _back.Sprite = _charaFrameRef.GetBack(data.attr, data.rare);
        RareIcon.UpdateIcon(data.rare);
        AttrIcon.UpdateIcon(data.attr);
        SetMode(data);
        SetExpBoostIcon(data.isExpBoost);
    }

    public void SetMode(CharaThumbData data)
    {
        var isStars = data.mode == CharaThumbData.Mode.LIMITBREAK;
        _starContainer.Active = isStars;
        _thumbFooterText.Object.Active = !isStars && data.mode != CharaThumbData.Mode.NONE;
        if (isStars)
            DegreeStar.UpdateStar(data.limitBreak, 0);
        var value = data.mode switch
        {
            CharaThumbData.Mode.TOTAL_POWER => data.totalPower,
            CharaThumbData.Mode.P_ATTACK => data.param?.PhysicalAttack ?? 0,
            CharaThumbData.Mode.P_DEFENCE => data.param?.PhysicalDefense ?? 0,
            CharaThumbData.Mode.HP => data.param?.Hp ?? 0,
            CharaThumbData.Mode.M_ATTACK => data.param?.MagicAttack ?? 0,
            CharaThumbData.Mode.M_DEFENCE => data.param?.MagicDefense ?? 0,
            _ => (int?)null,
        };
        _thumbFooterText.Write(value ?? data.lv, before: value is null ? "Lv." : "");
    }

    public void SetSize(CharaThumbData.Size size)
    {
        RareIcon.Object.Active = AttrIcon.Object.Active = (int)size > MarksFrom;
        SetSize(ScaleOf((int)size));
    }

    public void SetAlpha(float alpha) => Object.Alpha = alpha;

    /// <summary>Also for the marks that are shown later, and beyond the next press.</summary>
    public void SetColor(Color color)
    {
        if (color == _color)
            return;
        _color = color;
        foreach (var graphic in _graphics ??= [.. Object.AllBelow<Graphic>(inactive: true)])
        {
            graphic.Color = color with { A = graphic.Alpha };
            Button?.SetDefaultColor(graphic, color);
        }
    }

    public void SetTextIcon(CharaThumbnailTextIconType type)
    {
        _textIcon.Sprite = _textIconRef.ResolveCharaThumbText(type);
        _textIcon.UseNativeSize();
        _textIcon.Object.Active = type != CharaThumbnailTextIconType.NULL;
    }

    public void SetOrganizedIcon(bool isShown) => _organaizedIcon.Object.Active = isShown;

    public void SetJoinedIcon(bool isShown) => _joinedIcon.Object.Active = isShown;

    public void SetExpBoostIcon(bool isShown) => _expBoostIcon.Object.Active = isShown;

    public void SetActiveRareIcon(bool isShown) => RareIcon.Object.Active = isShown;

    public void SetActiveAttributeIcon(bool isShown) => AttrIcon.Object.Active = isShown;
}
