namespace Velto;

/// <summary>A weapon that turns slowly, so that all of it can be seen.</summary>
public class GachaFeatureWeapon : Component
{
    const float TurnSeconds = 60,
        Size = 340;

    [Scene]
    SceneObject _indicator,
        _faieldIndicator,
        _weaponModelAnchor;

    SceneObject? _modelObj,
        _modelObjContainer;
    float _angle;
    bool _isTurning;

    public void Setup() => _indicator.Active = _faieldIndicator.Active = false;

    public void Hide() => Reset();

    public void Reset()
    {
        StopRoutines();
        _modelObj.Live?.Destroy();
        _modelObjContainer.Live?.Destroy();
        _indicator.Active = false;
        _faieldIndicator.Active = false;
        _isTurning = false;
    }

    public void UpdateData(IFeaturedWeaponData? data, Action callback)
    {
        Reset();
        _modelObjContainer = new("modelObjContainer", _weaponModelAnchor) { Scale = default };
        if (data is null)
        {
            _faieldIndicator.Active = true;
            callback();
        }
        else
            Run(Load(data, _modelObjContainer, callback));
    }

    async Routine Load(IFeaturedWeaponData data, SceneObject container, Action callback)
    {
        _indicator.Active = true;
        _weaponModelAnchor.Rotation = Quaternion.Identity;
        _weaponModelAnchor.Scale = new(Size);
        _angle = 0;
        await WeaponFactory.Instance.Create(data, container, container, made => _modelObj = made);
        if (_modelObj.Live is { } model)
        {
            model.Position = default;
            model.Rotation = Turn.Degrees(0, 180, 0);
            _isTurning = true;
        }
        _indicator.Active = false;
        _faieldIndicator.Active = !_isTurning;
        callback();
    }

    public void Show(Action complete) => _modelObjContainer.Live?.ScaleTo(1, 0.35f, Ease.OutBack).OnDone(complete);

    protected override void OnFrame()
    {
        if (!_isTurning)
            return;
        _angle = (_angle + 360 / TurnSeconds * Clock.Delta) % 360;
        _weaponModelAnchor.Rotation = Turn.Degrees(0, _angle, 0);
    }
}
