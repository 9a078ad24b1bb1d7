namespace Velto;

/// <summary>One line typed by the player, as long as it may be.</summary>
public class EditTextField : Component
{
    [Scene]
    TextInput _input;
    public Action<string>? OnEditEnd,
        OnChange;

    public string Text
    {
        get => _input.Text;
        set => _input.Text = value;
    }

    public string Hint
    {
        set => _input.Hint = value;
    }

    protected override void OnWake()
    {
        var filter = _input.Filter;
        _input.Filter = letter => StringUtils.InputValidate(_input.Text, _input.Text.Length, filter?.Invoke(letter) ?? letter);
        _input.Ended += EditEndHandler;
        _input.Changed += value => OnChange.SafeInvoke(value);
    }

    public void SetLimit(int characterLimit) => _input.Limit = characterLimit;

    public void EditEndHandler(string value) => OnEditEnd.SafeInvoke(value);
}
