namespace Velto;

/// <summary>One phrase, which the player may write anew.</summary>
public class PhraseEditTextField : Component
{
    [Scene]
    EditTextField _input;
    string _id = "",
        _text = "",
        _saved = "";
    IPhraseEditTextFieldAction? _action;

    public string Text
    {
        get => _input.Text;
        set => _input.Text = value;
    }

    protected override void OnWake()
    {
        _input.SetLimit(UserPhraseData.MAX_LENGTH);
        _input.OnEditEnd = OnEditEnd;
    }

    public PhraseEditTextField Init(string text, string id, IPhraseEditTextFieldAction action)
    {
        _text = _saved = text;
        _id = id;
        _action = action;
        Text = text;
        return this;
    }

    void OnEditEnd(string text)
    {
        if (string.IsNullOrWhiteSpace(text))
            Text = text = _saved; // a phrase can't be empty
        if (text == _text)
            return;
        _text = text;
        _action?.OnEdit(_id, text);
    }
}
