namespace Velto;

/// <summary>One choice of several, for sorting and filtering.</summary>
public class SortToggleButton : VeltoButtonBase
{
    public enum ButtonWidth
    {
        WIDTH_288 = 288,
        WIDTH_222 = 222,
    }

    const int DEFAULT_HEIGHT = 96;

    [Scene]
    Image _bg,
        _selectedImage;

    [Scene]
    Label _text;

    public Toggle Toggle => Object.GetOrAdd<Toggle>();

    protected override void OnWake()
    {
        base.OnWake();
        Toggle.Changed += ShowState;
        OnClickHandler ??= static () => { }; // the toggle does the work; the button adds its look and sound
        ShowState(IsOn);
    }

    void ShowState(bool isOn)
    {
        _selectedImage.Enabled = isOn;
        SetDefaultColor(_text, isOn ? Color.White : Color.Named("inactive"));
        ApplyColor();
    }

    public void SetToggleHandler(Action<bool> action) => Toggle.Changed += action;

    public SortToggleButton SetLabel(string? label)
    {
        if (label is not null)
            _text.Text = label;
        return this;
    }

    public SortToggleButton SetWidth(ButtonWidth width) => SetWidth((int)width);

    public SortToggleButton SetWidth(int width)
    {
        Object.Size = new(width, DEFAULT_HEIGHT);
        return this;
    }

    public SortToggleButton SetToggleGroup(object group)
    {
        Toggle.Group = group;
        return this;
    }

    public bool IsOn
    {
        get => Toggle.IsOn;
        set => Toggle.IsOn = value;
    }

    protected override void _EnableTap()
    {
        base._EnableTap();
        Toggle.Interactable = true;
    }

    protected override void _DisableTap()
    {
        base._DisableTap();
        Toggle.Interactable = false;
    }
}
