namespace Velto;

/// <summary>A count or a sign on a button of the map.</summary>
public class MapNotiBalloon : Component
{
    public int DISPLAY_MAX_NUM = 99,
        DISPLAY_MAX_NOTI_LENGTH = 3;

    [Scene]
    Label _notiText;

    [Scene]
    Image _notiBg;

    public void SetNotiNumber(int n)
    {
        Object.Active = n > 0;
        Write(n > DISPLAY_MAX_NUM ? $"{DISPLAY_MAX_NUM}+" : $"{n}");
    }

    public void SetNotiText(string? text)
    {
        Object.Active = !string.IsNullOrEmpty(text) && text.Length <= DISPLAY_MAX_NOTI_LENGTH;
        if (Object.Active)
            Write(text!);
    }

    void Write(string text)
    {
        _notiText.Text = text;
        _notiBg.Object.Size = Object.Size + new Vector2((text.Length - 1) * 16, 0);
    }
}
