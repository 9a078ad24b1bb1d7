namespace Velto;

/// <summary>Says one of the player's phrases.</summary>
public class PhraseSelectButton : Component
{
    const int PHRASE_MAX_LENGTH = 12;

    [Scene]
    Label _text;

    [Scene]
    VeltoButtonBase _button;

    string _phrase = "";
    IChatAction? _action;

    protected override void OnWake() => _button.OnClickHandler = OnClick;

    public void Setup(IChatAction? action) => _action = action;

    public void UpdateText(string phrase)
    {
        _phrase = phrase;
        var shown = ChatPayload.Cut(phrase, PHRASE_MAX_LENGTH);
        _text.Text = shown.Length < phrase.Length ? shown + "..." : phrase;
    }

    public void OnClick()
    {
        if (_phrase.Length > 0)
            _action?.OnSelectPhrase(_phrase);
    }
}
