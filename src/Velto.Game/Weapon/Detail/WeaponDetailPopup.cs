namespace Velto;

/// <summary>A weapon to look at above its values. Zoomed, it has the popup to itself and can be turned.</summary>
public class WeaponDetailPopup : Component
{
    const float MODEL_SCALE = 400,
        ZOOM_SCALE = 1.75f,
        ZOOM_DROP = 450,
        ZOOM_SECONDS = 0.2f;
    const int FONT_SIZE = 28;

    [Scene]
    WeaponDetailContainer _detail;

    [Scene]
    ModelViewer3D _modelView3d;

    [Scene]
    VeltoButtonBase _zoomBtn,
        _zoomRectBtn,
        _smallBtn;

    [Scene]
    SceneObject _ui,
        _buttonGrid,
        _cautionText,
        _indicator3D,
        _failIndicator3D,
        _liberatedIcon,
        _liberatableCheckPopupContainer;

    [Scene]
    SubButton _enhanceButton,
        _limitBreakButton,
        _evolutionButton,
        _evolveTreeButton,
        _dissolveButton,
        _liberationButton;

    [Scene]
    public LockIcon lockIcon;

    IUserWeaponData? _data;
    float _restY;

    public VeltoButtonBase EnhanceButton => _enhanceButton;
    public VeltoButtonBase LimitBreakButton => _limitBreakButton;
    public VeltoButtonBase EvolutionButton => _evolutionButton;
    public VeltoButtonBase EvolveTreeButton => _evolveTreeButton;
    public VeltoButtonBase DissolveButton => _dissolveButton;
    public VeltoButtonBase LiberationButton => _liberationButton;
    public SceneObject LiberatedIcon => _liberatedIcon;
    public SceneObject LiberatableCheckPopupContainer => _liberatableCheckPopupContainer;

    /// <summary>Once, before the first weapon.</summary>
    public void Setup()
    {
        _restY = _modelView3d.Object.Offset.Y;
        _modelView3d.Target.Index = int.MaxValue; // the light is behind the weapon
        _zoomBtn.OnClickHandler = _zoomRectBtn.OnClickHandler = () => ZoomSwitch(true);
        _smallBtn.OnClickHandler = () => ZoomSwitch(false);
        _smallBtn.Object.GetOrAdd<BackKeyTap>();
        _modelView3d.OnDoubleTapAction = _smallBtn.OnClick;
        foreach (var button in _ui.AllBelow<SubButton>())
            button.SetFontSize(FONT_SIZE);
    }

    public void UpdateData(IUserWeaponData data)
    {
        _data = data;
        _detail.UpdateData(data);
        lockIcon.Setup(data);
        ZoomSwitch(false);
    }

    public void ZoomSwitch(bool zoom)
    {
        _ui.Active = !zoom;
        _smallBtn.SetActive(zoom);
        _liberatableCheckPopupContainer.DestroyChildren();
        _modelView3d.Reset();
        _modelView3d.Scale = zoom ? ZOOM_SCALE : 1;
        _modelView3d.Object.MoveYTo(zoom ? _restY - ZOOM_DROP : _restY, ZOOM_SECONDS);
        _modelView3d.SetEnable(zoom && !WeaponUtil.Is2DProp(_data!));
    }

    public void LoadImages()
    {
        if (_data is { } weapon && WeaponFactory.Instance.Live is { } factory)
            Run(LoadWeapon(factory, weapon));
    }

    async Routine LoadWeapon(WeaponFactory factory, IUserWeaponData data)
    {
        SceneObject? model = null;
        await factory.Create(data, _modelView3d.Target, Object, made => model = made);
        _indicator3D.Active = false;
        _failIndicator3D.Active = model is null;
        if (model is null)
            return;
        model.Scale = new(MODEL_SCALE);
        model.Rotation = Turn.Degrees(0, 180, 0);
    }

    public void SetActiveFooter(bool active) => _buttonGrid.Active = active;

    public void SetActiveCaution(bool active) => _cautionText.Active = active;
}
