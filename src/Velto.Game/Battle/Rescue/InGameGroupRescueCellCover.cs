namespace Velto;

/// <summary>Lies over a group that has been called, so that it isn't called again.</summary>
public class InGameGroupRescueCellCover : Component
{
    [Scene]
    Image _coverImage;

    [Scene]
    Label _coverText;
    ChatGroupCell? _cell;

    public bool IsVisible => _coverImage.Enabled;

    public void Init(ChatGroupCell cell)
    {
        _cell = cell;
        SetVisible();
    }

    public void SetVisible()
    {
        _coverImage.Enabled = _coverText.Enabled = true;
        _cell?.Button.DisableTap();
    }

    public void Reset()
    {
        _coverImage.Enabled = _coverText.Enabled = false;
        _cell?.Button.EnableTap();
    }
}
