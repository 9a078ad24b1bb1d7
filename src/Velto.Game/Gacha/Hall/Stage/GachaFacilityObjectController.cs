namespace Velto;

/// <summary>Shows and hides the large things of the hall.</summary>
public class GachaFacilityObjectController : Component
{
    [Scene]
    GachaFacilityObjectView _view;

    public GachaFacilityObjectView View => _view;

    public void Setup() => _view.Setup();

    public void ShowArch() => _view.ShowArch();

    public void HideArch() => _view.HideArch();

    public void ShowSunMoon() => _view.ShowSunMoon();

    public void HideSunMoon() => _view.HideSunMoon();

    public void ShowSekibanForBackground() => _view.ShowSekiban();

    public void HideSekibanForBackground() => _view.HideSekiban();

    public void ExecuteShakeBackground(float duration, int viberate) => _view.ExecuteShakeBackground(duration, viberate);
}
