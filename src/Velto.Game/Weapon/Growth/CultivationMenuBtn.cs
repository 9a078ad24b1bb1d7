namespace Velto;

/// <summary>One button of the growth menu.</summary>
public class CultivationMenuBtn : Component
{
    const float ROOM_FOR_LOCK = 34;

    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _title;

    [Scene]
    Image _icon,
        _next;

    public Sprite? icon;

    public VeltoButtonBase VeltoButtonBase => _button;

    protected override void OnWake() => _icon.Sprite = icon;

    public void Setup(string title, Action? onClick)
    {
        _title.Text = title;
        if (onClick is not null)
            _button.OnClickHandler = onClick;
    }

    /// <summary>The title makes room for the label that tells when it opens.</summary>
    public void Lock()
    {
        _title.Object.Offset += new Vector2(0, ROOM_FOR_LOCK);
        _next.Object.Active = false;
        _button.DisableTap();
    }
}
