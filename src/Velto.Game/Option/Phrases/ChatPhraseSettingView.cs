namespace Velto;

/// <summary>Leads to the phrases for the chat.</summary>
public class ChatPhraseSettingView : Component
{
    [Scene]
    VeltoButtonBase _edit;

    public void Init(IChatPhraseSettingAction action) => _edit.OnClickHandler = action.ShowPhrasePopup;
}
