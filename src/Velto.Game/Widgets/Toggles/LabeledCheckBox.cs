namespace Velto;

/// <summary>A check box with its text; a tap on either flips it.</summary>
public class LabeledCheckBox : CommonUIBase
{
    static readonly Color ENABLE_COLOR = Color.White,
        DISABLE_COLOR = Color.Bytes(119, 119, 119);

    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _labelText;

    [Scene]
    CheckMark _toggleButton;
    Action<bool>? _onSelectStateChanged;

    public void Setup(bool initialState, Action<bool>? onSelectStateChanged)
    {
        _toggleButton.EnableTap();
        _toggleButton.OnClickHandler = _button.OnClickHandler = OnClicked;
        _onSelectStateChanged = onSelectStateChanged;
        _toggleButton.SetSelected(initialState);
    }

    public void SetStateChangeHandler(Action<bool>? onSelectStateChanged) => _onSelectStateChanged = onSelectStateChanged;

    public void SetLabel(string label) => _labelText.Text = label;

    public void SetSelected(bool selected) => _toggleButton.SetSelected(selected);

    /// <summary>A faint mark says "in part".</summary>
    public void SetMarkAlpha(float alpha) => _toggleButton.Object.Alpha = alpha;

    public bool IsSelected() => _toggleButton.Selected;

    public void OnClicked()
    {
        SetSelected(!IsSelected());
        _onSelectStateChanged?.Invoke(IsSelected());
    }

    public void EnableTap()
    {
        _toggleButton.EnableTap();
        _button.EnableTap();
        Object.Get<Image>()?.Color = ENABLE_COLOR;
    }

    public void DisableTap()
    {
        _toggleButton.DisableTap();
        _button.DisableTap();
        Object.Get<Image>()?.Color = DISABLE_COLOR;
    }
}
