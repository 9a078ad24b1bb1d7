namespace Velto;

/// <summary>The phrases that can be said while the hunters gather.</summary>
public class InGameHuntChatContent : Component, IChatAction
{
    [Scene]
    PhraseSelectUI _phraseSelectUI;
    Action<string>? _sendPhrase;

    public void Setup(IUserPhraseData[] phraseList, Action<string> sendPhrase)
    {
        _sendPhrase = sendPhrase;
        _phraseSelectUI.Setup(this, panelAction: null);
        _phraseSelectUI.UpdatePhraseData([.. phraseList]);
    }

    public void OnSelectPhrase(string phrase) => _sendPhrase?.Invoke(phrase);

    public void OnSelectStamp(string stampId) { }

    public void OnInviteGroup(string gruopId) { }

    public void OnTextSend(string text) { }

    public void OnBack() { }

    public void Hide(Action? onComplete)
    {
        if (!IsRunning)
        {
            onComplete?.Invoke();
            return;
        }
        _phraseSelectUI.Object.ScaleTo(new Vector3(1, 0, 1), 0.2f, Ease.InBack).OnDone(() => onComplete?.Invoke());
    }
}
