namespace Velto;

/// <summary>One of the player's phrases in the chat's panel.</summary>
public class InGamePhraseButton : InGameChatItemButton
{
    const int WIDE_LETTERS_PER_LINE = 8;

    [Scene]
    Label _text;

    /// <summary>As it is sent, in one line.</summary>
    public string Text { get; private set; } = "";

    public void SetText(string text)
    {
        Text = text;
        _text.Text = string.Join('\n', StringUtils.SplitAtBlanks(text, WIDE_LETTERS_PER_LINE));
        Object.Active = text != "";
    }
}
