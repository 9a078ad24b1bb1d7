namespace Velto;

/// <summary>Lets the player write the phrases for the chat.</summary>
public class OptionPhrasePopupView : OptionPhrasePopupViewBase, IPhraseEditPopupAction
{
    const float FRAME = 360,
        FIELD = 112;

    [Scene]
    PhraseEditPopupContent _view;
    readonly Dictionary<string, string> _editedList = [];

    protected override void Bind()
    {
        base.Bind();
        _view.Init(this, OptionPhrasePopup!.PhraseList);
        SetSize(_bg.Object.Size with { Y = FRAME + FIELD * OptionPhrasePopup.PhraseList.Count });
    }

    public void OnEdit(string phraseId, string text) => _editedList[phraseId] = text;

    public void OnClose()
    {
        if (_editedList.Count > 0)
            ExecuteUpdatePhrase([
                .. _editedList.Select(static phrase => new UserPhraseData { PhraseId = phrase.Key, Text = phrase.Value }),
            ]);
        else
            ExecuteClosePopup();
    }
}
