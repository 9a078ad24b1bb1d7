namespace Velto;

/// <summary>A weapon to look at above its values. Zoomed, it has the popup to itself and can be turned.</summary>
public class WeaponDetailPopup : Component
{
    const float ModelScale = 370,
        ZoomScale = 1.75f,
        ZoomDrop = 450;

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

    public void UpdateData(IUserWeaponData data)
    {
        (_data, _restY) = (data, _modelView3d.Object.Offset.Y);
        _zoomBtn.OnClickHandler = _zoomRectBtn.OnClickHandler = () => ZoomSwitch(true);
        _smallBtn.OnClickHandler = _modelView3d.OnDoubleTapAction = () => ZoomSwitch(false);
        foreach (var button in _ui.AllBelow<SubButton>())
            button.SetFontSize(28);
        _detail.UpdateData(data);
        lockIcon.Setup(data);
        ZoomSwitch(false);
    }

    void ZoomSwitch(bool zoom)
    {
        (_ui.Active, _smallBtn.Object.Active) = (!zoom, zoom);
        _liberatableCheckPopupContainer.DestroyChildren();
        _modelView3d.Reset();
        _modelView3d.Scale = zoom ? ZoomScale : 1;
        _modelView3d.Object.MoveYTo(zoom ? _restY - ZoomDrop : _restY, 0.2f);
        _modelView3d.SetEnable(zoom && !WeaponUtil.Is2DProp(_data!));
    }

    public void LoadImages()
    {
        if (_data is not null && WeaponFactory.Instance.Live is { } factory)
            Run(
                factory.Create(
                    _data,
                    _modelView3d.Target,
                    Object,
                    model =>
                    {
                        (_indicator3D.Active, _failIndicator3D.Active) = (false, model is null);
                        if (model is not null)
                            (model.Scale, model.Rotation) = (new(ModelScale), Turn.Degrees(0, 180, 0));
                    }
                )
            );
    }

    public void SetActiveFooter(bool active) => _buttonGrid.Active = active;

    public void SetActiveCaution(bool active) => _cautionText.Active = active;
}
