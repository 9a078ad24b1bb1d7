namespace Velto;

/// <summary>One line to say. The return key sends it; leaving it in any other way takes it back.</summary>
public class ChatInputField : Component
{
    const int _characterLimit = 140;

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
        _input.Ended += EditEndHandler;
    }

    public bool IsEndEditDone() => !_input.IsFocused && _input.EndedBy == TypingEnd.Return;

    void EditEndHandler(string value)
    {
        // Empty before it is heard, or a popup that follows would find it still there.
        _input.Text = "";
        if (IsEndEditDone())
            OnEndEditDone?.Invoke(ChatPayload.Cut(value, _characterLimit));
    }
}
