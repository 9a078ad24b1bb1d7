namespace Velto;

/// <summary>Switches auto play; its word is bright while that is on.</summary>
public class AutoButton : GestureButtonBase
{
    static readonly Color Off = new(0.4f, 0.4f, 0.4f);

    [Scene]
    Image _label;

    [Scene]
    SceneObject _tapAreaRect,
        _light;

    public SceneObject TapAreaRect => _tapAreaRect;

    public void IsAutoChange(bool isAuto)
    {
        _label.Color = isAuto ? Color.White : Off;
        _light.Active = isAuto;
    }
}
