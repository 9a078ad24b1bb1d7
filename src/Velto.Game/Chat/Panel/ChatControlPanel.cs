namespace Velto;

/// <summary>The strip below a talk: a line to write in, stamps, phrases and invitations.</summary>
public class ChatControlPanel : Component, IControllerPanelAction
{
    const float PANEL_Y = 136,
        RISE = 90,
        RISE_SECONDS = 0.2f;

    [Scene]
    ChatMenuButton _menuButton;

    [Scene]
    VeltoButtonBase _stampButton,
        _closeCatcher;

    [Scene]
    ChatInputField _inputField;

    [Scene]
    PhraseSelectUI _phraseSelect;

    [Scene]
    StampSelectUI _stampSelect;

    [Scene]
    GroupSelectUI _groupSelect;

    IChatAction? _action;
    bool _isOpenMenu,
        _isOpenStamp;

    public bool IsOpenMenu
    {
        get => _isOpenMenu;
        set
        {
            _isOpenMenu = value;
            if (value)
                _menuButton.Open();
            else
                _menuButton.Close();
        }
    }

    protected override void OnWake() =>
        _inputField.OnEndEditDone += text =>
        {
            if (Letters.AreSeen(text))
                OnTextSend(text);
        };

    public void Setup(IChatAction action)
    {
        _action = action;
        _phraseSelect.Setup(action, this);
        _stampSelect.Setup(action);
        _groupSelect.Setup(action, this);
        _menuButton.OnClickHandler = OnClickMenuButton;
        _stampButton.OnClickHandler = OnClickStampButton;
        _closeCatcher.OnClickHandler = HideSelectUI;
        _closeCatcher.Object.GetOrAdd<BackKeyTap>(); // or the player would leave the talk with it
        HideSelectUI();
    }

    public void UpdatePhrase(List<IUserPhraseData> data) => _phraseSelect.UpdatePhraseData(data);

    public void UpdateStamp(List<string> data) => _stampSelect.SetStampData(data);

    public void UpdateGroupList(List<UserChatGroupData>? list) => _groupSelect.UpdateGroupData(list);

    public void Show(bool activeGroupInviteButton)
    {
        _inputField.Clear(); // it was meant for somebody else
        Object.Active = true;
        _phraseSelect.SetActiveGroupInviteButton(activeGroupInviteButton);
    }

    public void Hide()
    {
        HideSelectUI();
        Object.Active = false;
    }

    public void Active()
    {
        _inputField.Interactable = true;
        _stampButton.EnableTap();
        _menuButton.EnableTap();
    }

    public void Deactive()
    {
        _inputField.Interactable = false;
        _stampButton.DisableTap();
        _menuButton.DisableTap();
    }

    // ---- one panel at most is open

    public void HideSelectUI()
    {
        _phraseSelect.Object.Active = _stampSelect.Object.Active = _groupSelect.Object.Active = _closeCatcher.Object.Active = false;
        IsOpenMenu = _isOpenStamp = false;
    }

    void Show(SelectUIBase panel)
    {
        HideSelectUI();
        panel.Object.Active = _closeCatcher.Object.Active = true;
        Rise(panel.Object);
    }

    static void Rise(SceneObject panel)
    {
        Tween.Stop(panel);
        panel.Offset = panel.Offset with { Y = PANEL_Y - RISE };
        panel.Alpha = 0;
        panel.MoveYTo(PANEL_Y, RISE_SECONDS, Ease.OutQuad);
        panel.FadeTo(1, RISE_SECONDS);
    }

    public void ShowPhraseSelectPanel()
    {
        Show(_phraseSelect);
        IsOpenMenu = true;
    }

    public void ShowGroupInvitePanel()
    {
        Show(_groupSelect);
        IsOpenMenu = true;
    }

    public void ShowStampPanel() => Show(_stampSelect);

    public void OnClickMenuButton()
    {
        if (_isOpenMenu)
            HideSelectUI();
        else
            ShowPhraseSelectPanel();
    }

    public void OnClickStampButton()
    {
        if (_isOpenStamp)
        {
            HideSelectUI();
            return;
        }
        ShowStampPanel();
        _isOpenStamp = true;
    }

    public virtual void OnOpenPhrasePanel() => ShowPhraseSelectPanel();

    public virtual void OnOpenGroupPanel() => ShowGroupInvitePanel();

    // ---- what was chosen

    public void OnSelectPhrase(string phrase)
    {
        HideSelectUI();
        OnTextSend(phrase);
    }

    public void OnSelectStamp(string stampId)
    {
        HideSelectUI();
        _action?.OnSelectStamp(stampId);
    }

    public void OnTextSend(string text) => _action?.OnTextSend(text);

    /// <summary>Nobody has heard it: the player can send it again, or change it.</summary>
    public void ReturnText(string? text) => _inputField.Return(text);
}
