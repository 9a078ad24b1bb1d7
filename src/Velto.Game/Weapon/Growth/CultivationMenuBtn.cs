namespace Velto;

/// <summary>One button of the growth menu.</summary>
public class CultivationMenuBtn : Component
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _title;

    public VeltoButtonBase VeltoButtonBase => _button;

    public void Setup(string title, Action? onClick)
    {
        _title.Text = title;
        if (onClick is not null)
            _button.OnClickHandler = onClick;
    }
}
