namespace Velto;

/// <summary>Takes the phrases, and the end of the writing.</summary>
public interface IPhraseEditPopupAction
{
    void OnEdit(string phraseId, string text);
    void OnClose();
}
