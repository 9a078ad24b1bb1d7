namespace Velto;

/// <summary>A weapon that turns slowly, so that all of it can be seen.</summary>
public class GachaFeatureWeapon : Component
{
    const float TurnDelay = 0.5f,
        TurnSeconds = 60,
        Size = 340;

    [Scene]
    SceneObject _indicator,
        _faieldIndicator,
        _weaponModelAnchor;

    SceneObject? _modelObj,
        _modelObjContainer;

    public void Setup() => _indicator.Active = _faieldIndicator.Active = false;

    public void Hide() => Reset();

    public void Reset()
    {
        StopRoutines();
        _modelObj.Live?.Destroy();
        _modelObjContainer.Live?.Destroy();
        _indicator.Active = false;
        _faieldIndicator.Active = false;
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
        await WeaponFactory.Instance.Create(data, container, container, made => _modelObj = made);
        if (_modelObj.Live is { } model)
        {
            model.Position = default;
            model.Rotation = Turn.Degrees(0, 180, 0);
            Run(Spin());
        }
        else
            _faieldIndicator.Active = true;
        _indicator.Active = false;
        callback();
    }

    public void Show(Action complete) => _modelObjContainer.Live?.ScaleTo(1, 0.35f, Ease.OutBack).OnDone(complete);

    async Routine Spin()
    {
        await Wait.Seconds(TurnDelay);
        for (float angle = 0; ; angle = (angle + 360 / TurnSeconds * Clock.Delta) % 360)
        {
            _weaponModelAnchor.Rotation = Turn.Degrees(0, angle, 0);
            await Wait.Frame;
        }
    }
}
