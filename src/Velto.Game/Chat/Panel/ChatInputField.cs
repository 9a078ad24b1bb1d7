namespace Velto;

/// <summary>One line to say. The return key sends it; leaving it in any other way takes it back.</summary>
public class ChatInputField : Component
{
    [Scene]
    TextInput _input;

    public event Action<string>? OnEndEditDone;

    /// <summary>It says itself that one has to wait.</summary>
    public bool Interactable
    {
        set
        {
            _input.Interactable = value;
            _input.Hint = I18nHelper.Get(value ? "CHAT_INPUT_HINT" : "CHAT_WAIT_HINT");
        }
    }

    protected override void OnWake()
    {
        _input.Hint = I18nHelper.Get("CHAT_INPUT_HINT");
        _input.Limit = ChatPayload.MAX_MESSAGE_LENGTH;
        _input.Ended += EditEndHandler;
    }

    public bool IsEndEditDone() => !_input.IsFocused && _input.EndedBy == TypingEnd.Return;

    public void Clear() => _input.Text = "";

    /// <summary>Unless the player has gone on writing.</summary>
    public void Return(string? text)
    {
        if (_input.Text == "")
            _input.Text = text ?? "";
    }

    void EditEndHandler(string value)
    {
        // Before it is heard: it may come back.
        Clear();
        if (IsEndEditDone())
            OnEndEditDone?.Invoke(value);
    }
}
