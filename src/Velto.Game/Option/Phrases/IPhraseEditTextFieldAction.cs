namespace Velto;

/// <summary>Takes one phrase that was written anew.</summary>
public interface IPhraseEditTextFieldAction
{
    void OnEdit(string phraseId, string text);
}
