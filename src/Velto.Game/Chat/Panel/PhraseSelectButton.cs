namespace Velto;

/// <summary>One phrase to say. A long one is shown by its beginning.</summary>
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
        _text.Text = phrase.Length <= PHRASE_MAX_LENGTH ? phrase : $"{phrase[..PHRASE_MAX_LENGTH]}...";
    }

    public void OnClick()
    {
        if (_phrase.Length > 0)
            _action?.OnSelectPhrase(_phrase);
    }
}
