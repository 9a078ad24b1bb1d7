namespace Velto;

/// <summary>A button with two looks; who owns it decides when they change.</summary>
public class ToggleButton : VeltoButtonBase
{
    public enum ButtonWidth
    {
        WIDTH_288 = 288,
        WIDTH_222 = 222,
    }

    protected const int DEFAULT_HEIGHT = 96;

    [Scene]
    Image _bg;

    [Scene]
    Sprite _selectedImg,
        _unselectedImg;

    [Scene(Optional = true)]
    Label? _text;

    public bool Selected { get; private set; }

    /// <summary>Whatever its owner wants to know it by.</summary>
    public string ButtonType { get; private set; } = "";

    public void Setup(ToggleButtonData data) => ButtonType = data.buttonType;

    public ToggleButton SetLabel(string? label)
    {
        if (label is not null)
            _text.Live?.Text = label;
        return this;
    }

    public ToggleButton SetWidth(ButtonWidth width) => SetWidth((int)width);

    public ToggleButton SetWidth(int width)
    {
        Object.Size = new(width, DEFAULT_HEIGHT);
        return this;
    }

    public void SetSelected(bool selected)
    {
        Selected = selected;
        _bg.Sprite = selected ? _selectedImg : _unselectedImg;
        if (_text.Live is { } text)
            SetDefaultColor(text, text.Color = selected ? Color.White : Color.Named("inactive"));
    }

    // It has no disabled look of its own: only what moves stops.
    protected override void _DisableTap()
    {
        foreach (var target in _animationTargetList)
            Tween.Stop(target);
    }
}
