namespace Velto;

/// <summary>A character to look at, painted or in person, behind its values. Zoomed, it has the popup to itself and can be moved or turned.</summary>
public class CharacterDetailPopup : Component
{
    const float ZOOM_SCALE = 1.75f,
        ZOOMED_Y = -420,
        REST_Y = -388,
        MOVE_SECONDS = 0.2f,
        FADE_SECONDS = 0.35f;
    static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST = [CommonAnimType.IDLE2_LOOP];
    static readonly Vector2 IMAGE_POSITION = new(0, 50);

    [Scene]
    CharacterDetailContainer _detail;

    [Scene]
    RarityIcon _rarityIcon;

    [Scene]
    AttributeIcon _attributeIcon;

    [Scene]
    SpecialityIcon _specialityIcon;

    [Scene]
    WeaponCategoryName _attackWeaponCategoryName,
        _deffenceWeaponCategoryName;

    [Scene]
    Label _name,
        _specialityName,
        _cvName,
        _race,
        _cautionText;

    [Scene]
    ModelViewer3D _modelView3d;

    [Scene]
    ImageViewer _imageView;

    [Scene]
    VeltoButtonBase _zoomBtn,
        _zoomRectBtn,
        _smallBtn;

    [Scene]
    SubButton _viewSwitchBtn;

    [Scene]
    SceneObject _model3dAnchor,
        _imageAnchor,
        _ui,
        _sub,
        _buttonGrid,
        _indicator3D,
        _failIndicator3D,
        _limitBreakButtonContainer,
        _characterQuestButtonContainer;

    bool _is3d,
        _isZoom;
    SceneObject _characterContainer = null!;
    CharacterVerticalAlign? _characterVerticalAlign;
    IUserCharacterData? _data;
    OutGameCharaController? _characterController;

    public VeltoButtonBase LimitBreakButton { get; private set; } = null!;
    public VeltoButtonBase CharacterQuestButton { get; private set; } = null!;

    VeltoRawImage Chara2dImage => _imageView.Picture;

    protected override void OnEnabled() => SetCharacterMotion();

    public void Setup()
    {
        LimitBreakButton = AddButton(_limitBreakButtonContainer, "CHARACTER_DETAIL_POPUP_BUTTON_LABEL_LIMIT_BREAK", "glyph_grow");
        CharacterQuestButton = AddButton(
            _characterQuestButtonContainer,
            "CHARACTER_DETAIL_POPUP_BUTTON_LABEL_CHARACTER_QUEST",
            "glyph_map"
        );
        _zoomBtn.OnClickHandler = _zoomRectBtn.OnClickHandler = () => ZoomSwitch(true);
        _smallBtn.OnClickHandler = _modelView3d.OnDoubleTapAction = _imageView.OnDoubleTapAction = () => ZoomSwitch(false);
        _smallBtn.Object.GetOrAdd<BackKeyTap>();
        _viewSwitchBtn.OnClickHandler = () =>
        {
            ViewSwitch(!_is3d);
            ZoomSwitch(_isZoom);
        };
        _characterContainer = new("characterContainer", _modelView3d.Target);
        Chara2dImage.SetShowDur(FADE_SECONDS);
    }

    static HexaButton AddButton(SceneObject container, string labelKey, string glyph) =>
        CommonUIFactory
            .Instance.CreateHexaButton(container, HexaButton.ButtonWidth.WIDTH_156, I18nHelper.Get(labelKey))
            .SetIcon(Sprite.Named(glyph));

    public void UpdateData(IUserCharacterData data)
    {
        _data = data;
        _detail.UpdateData(data);
        _rarityIcon.UpdateIcon(data.Rarity);
        _attributeIcon.UpdateIcon(data.Attribute);
        _name.Text = data.Name;
        _specialityName.Text = I18nHelper.Get($"{data.SpecialtySkill}");
        _specialityIcon.UpdateIcon(data.SpecialtySkill);
        _attackWeaponCategoryName.UpdateCategory(data.AttackSpecialtyWeapon);
        _deffenceWeaponCategoryName.UpdateCategory(data.DefenseSpecialtyWeapon);
        _cvName.Text = I18nHelper.Get("CV", data.CV);
        _cvName.SetActive(!string.IsNullOrEmpty(data.CV));
        _race.Text = I18nHelper.Get($"RACE_{data.Race}");
        _characterVerticalAlign = new(data, _characterContainer);
        ViewSwitch(false);
        ZoomSwitch(false);
    }

    public void SetActiveFooter(bool active) => _buttonGrid.Active = active;

    public void SetActiveCaution(bool active) => _cautionText.SetActive(active);

    // ---- how it is looked at

    public void ViewSwitch(bool is3d)
    {
        _is3d = is3d;
        _model3dAnchor.Active = is3d;
        _imageAnchor.Active = !is3d;
        _viewSwitchBtn.SetLabel(I18nHelper.Get(is3d ? "CHARACTER_DETAIL_SHOW_PICTURE" : "CHARACTER_DETAIL_SHOW_MODEL"));
        SetCharacterMotion();
    }

    public void ZoomSwitch(bool zoom)
    {
        _isZoom = zoom;
        _ui.Active = _sub.Active = !zoom;
        _zoomBtn.SetActive(!zoom);
        _zoomRectBtn.SetActive(!zoom);
        _smallBtn.SetActive(zoom);
        _modelView3d.SetEnable(zoom);
        _modelView3d.Reset();
        _modelView3d.Scale = zoom ? ZOOM_SCALE : 1;
        _model3dAnchor.MoveYTo(zoom ? ZOOMED_Y : REST_Y, MOVE_SECONDS);
        _characterVerticalAlign?.VerticalAlign = zoom ? ChacterVerticalAlignType.MIDDLE : ChacterVerticalAlignType.BOTTOM;
        _imageView.SetEnable(zoom);
        _imageView.Reset();
        _imageAnchor.MoveTo(IMAGE_POSITION, MOVE_SECONDS);
    }

    void SetCharacterMotion()
    {
        if (_is3d)
            _characterController.Live?.PlayCharaAnimation(CommonAnimType.IDLE2_LOOP, 0);
    }

    // ---- loading

    public void LoadImages()
    {
        if (_data is null)
            return;
        Chara2dImage.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(_data.AssetId, _data.LimitBreak), null);
        if (_characterController == null)
            Run(LoadModel(_data));
    }

    async Routine LoadModel(IUserCharacterData data)
    {
        // Not in its container yet: that is switched off while the picture is shown, and a model must wake to be built.
        _characterController = await MenuCharacters.Create(data, data.LimitBreak, Object, animations: LOAD_COMMON_ANIM_LIST);
        _indicator3D.Active = false;
        _failIndicator3D.Active = _characterController == null;
        if (_characterController.Live?.Object is not { } model)
            return;
        model.Parent = _characterContainer;
        model.Scale = new(CharacterVerticalAlign.MODEL_SCALE);
        model.Rotation = Turn.Degrees(0, 180, 0);
        SetCharacterMotion();
    }
}
