namespace Velto;

/// <summary>Base of rows of toggles of which one is on.</summary>
public abstract class ToggleGroupBase : Component
{
    readonly object _toggleGroup = new();
    protected readonly List<SortToggleButton> _buttonList = [];

    /// <param name="button">Just made, below this group.</param>
    protected TButton Add<TButton, TValue>(
        TButton button,
        string labelKey,
        TValue value,
        TValue selected,
        Action<bool, TValue>? onTappedToggle
    )
        where TButton : SortToggleButton
    {
        button.SetLabel(I18nHelper.Get(labelKey)).SetWidth(SortToggleButton.ButtonWidth.WIDTH_288);
        button.IsOn = Equals(value, selected);
        if (onTappedToggle is not null)
            button.SetToggleHandler(isOn => onTappedToggle(isOn, value));
        AddToggleGroup(button);
        return button;
    }

    public void AddToggleGroup(SortToggleButton button)
    {
        if (_buttonList.Contains(button))
            return;
        _buttonList.Add(button);
        button.SetToggleGroup(_toggleGroup);
    }

    /// <summary>None when nothing is chosen.</summary>
    public SortToggleButton? ActiveToggle() => _buttonList.Find(static button => button.IsOn);
}
