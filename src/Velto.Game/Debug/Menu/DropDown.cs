namespace Velto;

/// <summary>Shows one of several texts; a tap opens the list of all.</summary>
public class DropDown : Component
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _shown;

    [Scene]
    TableView _list;

    readonly List<string> _options = [];

    public IReadOnlyList<string> Options => _options;

    /// <summary>The player has chosen the option of that number.</summary>
    public event Action<int>? Changed;

    protected override void OnWake()
    {
        _list.Object.Active = false;
        _button.OnClickHandler = Toggle;
    }

    public void AddOptions(IEnumerable<string> options)
    {
        _options.AddRange(options);
        _list.Show<DropDownCell, string>(_options, (cell, option) => cell.Setup(option, () => Choose(cell.CellIndex)));
    }

    void Toggle() => _list.Object.Active = !_list.Object.Active && _options.Count > 0;

    void Choose(int index)
    {
        _list.Object.Active = false;
        _shown.Text = _options[index];
        Changed?.Invoke(index);
    }
}
