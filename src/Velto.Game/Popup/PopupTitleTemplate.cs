namespace Velto;

/// <summary>The title of a popup, with a line below and a warning sign where one is needed.</summary>
public class PopupTitleTemplate : Component
{
    [Scene]
    Label _titleText;

    [Scene]
    SceneObject _underLine;

    [Scene(Optional = true)]
    Image? _cautionIcon;

    public virtual void SetTitle(string? str) => _titleText.Text = str ?? "";

    public virtual void SetCautionTitle(string? str)
    {
        SetTitle(str);
        _titleText.Object.Offset = new(40, 0);
        _cautionIcon?.Object.Active = true;
    }

    public virtual void HideTitle()
    {
        _titleText.Object.Active = _underLine.Active = false;
        _cautionIcon?.Object.Active = false;
    }
}
