namespace Velto;

/// <summary>The parts of the hall that come and go.</summary>
public class GachaFacilityObjectView : Component
{
    [Scene]
    SceneObject _sunMoonObject,
        _sekibanObject,
        _archObject,
        _backgroundTransform;

    public SceneObject SunMoon => _sunMoonObject;
    public SceneObject Tablets => _sekibanObject;
    public SceneObject Arch => _archObject;

    /// <summary>All else that stands around.</summary>
    public SceneObject Background => _backgroundTransform;

    [Spare]
    public void Setup() { }

    public void ShowArch() => _archObject.Active = true;

    public void HideArch() => _archObject.Active = false;

    public void ShowSunMoon() => _sunMoonObject.Active = true;

    public void HideSunMoon() => _sunMoonObject.Active = false;

    public void ShowSekiban() => _sekibanObject.Active = true;

    public void HideSekiban() => _sekibanObject.Active = false;

    public void ExecuteShakeBackground(float duration, int viberate) =>
        _backgroundTransform.Shake(duration, new(0.8f), viberate).Curve(static done => done * done);
}
