namespace Velto.Workshop;

/// <summary>Every control of the engine on one screen, to try by hand.</summary>
public sealed class Controls : Component
{
    [Scene]
    Label _said;

    [Scene]
    Button _button,
        _opened;

    [Scene]
    Toggle _check;

    [Scene(3)]
    Toggle[] _choices;

    [Scene]
    Slider _slider;

    [Scene]
    TextInput _name,
        _story;

    [Scene]
    TableView _rows,
        _tiles;

    protected override void OnWake()
    {
        var clicks = 0;
        _button.Clicked += () => Say($"Clicked {++clicks}");
        _opened.Clicked += () => Say("Opened");
        _check.Changed += on => Say(on ? "Checked" : "Unchecked");
        foreach (var choice in _choices)
            choice.Group = this;
        _choices[0].IsOn = true;
        for (var i = 0; i < _choices.Length; i++)
        {
            var name = "ABC"[i];
            _choices[i].Changed += on =>
            {
                if (on)
                    Say($"Chose {name}");
            };
        }
        _slider.Max = 20;
        _slider.WholeNumbers = true;
        _slider.Changed += value => Say($"Slid to {value}");
        _name.Hint = "Your name";
        _name.Limit = 40;
        _name.Ended += text => Say($"Hello {text}");
        _story.Hint = "A few lines";
        _story.Multiline = true;
        _rows.Show(
            Enumerable.Range(1, 200).ToArray(),
            (ControlsRow row, int number) => row.Show($"Row {number}", () => Say($"Row {number}"))
        );
        _tiles.Show(Enumerable.Range(1, 60).ToArray(), (ControlsRow row, int number) => row.Show($"{number}", () => Say($"Tile {number}")));
        Pointer.Back += () =>
        {
            Say("Back");
            return true;
        };
    }

    void Say(string text) => _said.Text = text;
}

/// <summary>A row or tile that says who it is when it is tapped.</summary>
public sealed class ControlsRow : TableCell
{
    [Scene]
    Label _title;

    [Scene]
    Button _row;
    Action? _tapped;

    protected override void OnWake() => _row.Clicked += () => _tapped?.Invoke();

    public void Show(string title, Action tapped)
    {
        _title.Text = title;
        _tapped = tapped;
    }
}
