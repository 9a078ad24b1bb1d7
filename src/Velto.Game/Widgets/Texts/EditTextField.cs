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
        _input.Changed += value => OnChange?.Invoke(value);
    }

    public void SetLimit(int characterLimit) => _input.Limit = characterLimit;

    public void EditEndHandler(string value) => OnEditEnd?.Invoke(value);

    /// <summary>For who sends what was written: the tap that has ended the writing may be meant for a button, and the connecting sign would take it away.</summary>
    public static async Routine LetTapThrough()
    {
        await Wait.Frame;
        await Wait.Until(static () => Pointer.Down.Count == 0);
    }
}
