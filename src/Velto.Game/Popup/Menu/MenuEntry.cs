namespace Velto;

/// <summary>One way out of the menu.</summary>
public class MenuEntry : VeltoButtonBase
{
    [Scene]
    Image _icon;

    [Scene(Optional = true)]
    Sprite? _picture;

    protected override void OnWake()
    {
        _icon.Sprite = _picture;
        base.OnWake();
    }
}
