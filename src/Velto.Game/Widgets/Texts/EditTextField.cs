namespace Velto;

/// <summary>One line typed by the player; its length counts when the typing ends.</summary>
public class EditTextField : Component
{
    [Scene]
    TextInput _input;
    int _characterLimit;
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
        _characterLimit = _input.Limit == int.MaxValue ? 0 : _input.Limit;
        _input.Limit = int.MaxValue;
    }

    public void SetLimit(int characterLimit) => _characterLimit = characterLimit;

    public void EditEndHandler(string value)
    {
        value = TextUtils.RemoveSurrogateString(value) ?? "";
        if (_characterLimit != 0 && value.Length > 0)
        {
            value = value[..Math.Min(value.Length, _characterLimit)];
            _input.Text = value;
        }
        OnEditEnd.SafeInvoke(value);
    }
}
