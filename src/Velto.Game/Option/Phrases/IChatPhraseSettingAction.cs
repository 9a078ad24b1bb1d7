namespace Velto;

/// <summary>Opens the phrases for the chat.</summary>
public interface IChatPhraseSettingAction
{
    void ShowPhrasePopup();
}
