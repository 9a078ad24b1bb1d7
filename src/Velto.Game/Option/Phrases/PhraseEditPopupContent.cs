namespace Velto;

/// <summary>The phrases one below the other.</summary>
public class PhraseEditPopupContent : Component, IPhraseEditTextFieldAction
{
    [Scene]
    Template<PhraseEditTextField> _editTextFieldTemplate;

    [Scene]
    SceneObject _chatPhraseContainer;

    [Scene]
    VeltoButtonBase _okButton;
    IPhraseEditPopupAction? _action;

    public void Init(IPhraseEditPopupAction action, IEnumerable<IUserPhraseData> phrases)
    {
        _action = action;
        foreach (var phrase in phrases)
            _editTextFieldTemplate.Create(_chatPhraseContainer).Init(phrase.Text, phrase.PhraseId, this);
        _okButton.OnClickHandler = action.OnClose;
    }

    public void OnEdit(string phraseId, string text) => _action?.OnEdit(phraseId, text);
}
