namespace Velto;

/// <summary>Five tabs, pages over them, and the strip to write in.</summary>
public class ChatView : ChatViewBase, IChatAction
{
    const float SLIDE_SECONDS = 0.3f,
        CLOSED_Y = -2000,
        ASIDE_X = 5000;

    static readonly ChatTabType[] TAB_TYPE_LIST =
    [
        ChatTabType.All,
        ChatTabType.GROUP,
        ChatTabType.PRIVATE,
        ChatTabType.GUILD,
        ChatTabType.HELP,
    ];

    [Scene]
    SceneObject _camera,
        _window,
        _tabContainer,
        _mainContents,
        _modalAnchor;

    [Scene]
    ChatControlPanel _controlPanel;

    [Scene(5)]
    ChatTabBase[] _tabContents;

    [Scene]
    VeltoButtonBase _closeButton;

    VeltoTab? _tab;
    bool _isContentStarted;

    protected override void OnWake()
    {
        foreach (var content in _tabContents)
            content.SetupFlickAction(OnContentFlick);
    }

    protected override void Bind()
    {
        base.Bind();
        Run(WaitForContents());
    }

    // The pages must have begun before the window is switched off around them.
    async Routine WaitForContents()
    {
        _controlPanel.Setup(this);
        await Wait.Frame;
        _isContentStarted = true;
        CreateTabs();
        ChatTabTypeChanged(ChatTabType.All);
        _closeButton.OnClickHandler = ExecuteCloseChat;
        if (!Chat!.IsOpen)
            Rest();
    }

    void CreateTabs()
    {
        List<VeltoTabData> tabs =
        [
            .. TAB_TYPE_LIST
                .Zip(["ALL_PEOPLE", "GROUP", "WHISPER", "GUILD", "BATTLE_HELP"])
                .Select(tab => new VeltoTabData(I18nHelper.Get(tab.Second), () => ExecuteChangeTab(tab.First))),
        ];
        _tab = CommonUIFactory.Instance.CreateTab(
            tabs,
            _tabContainer,
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_NORMAL
        );
    }

    // ---- tabs

    protected override void ChatTabTypeChanged(ChatTabType value)
    {
        if (!_isContentStarted)
            return;
        _tab!.UpdateSelected((int)value);
        SlideListContent(value);
        if (value == ChatTabType.All)
            _controlPanel.Show(activeGroupInviteButton: true);
        else if (value == ChatTabType.GUILD && Chat!.GuildChatVM is { IsJoinGuild: true })
            _controlPanel.Show(activeGroupInviteButton: false);
        else
            _controlPanel.Hide();
    }

    void SlideListContent(ChatTabType type)
    {
        foreach (var content in _tabContents)
            content.Object.Offset = content.Object.Offset with { X = content.tabType == type ? 0 : ASIDE_X };
    }

    void OnContentFlick(VeltoFlick.FlickDirection direction)
    {
        if (direction is VeltoFlick.FlickDirection.Up or VeltoFlick.FlickDirection.Down)
            return;
        var next = (int)Chat!.ChatTabType + (direction == VeltoFlick.FlickDirection.Right ? 1 : -1);
        if (next >= 0 && next < TAB_TYPE_LIST.Length)
            ExecuteChangeTab(TAB_TYPE_LIST[next]);
    }

    protected override void NotiDicChanged(Dictionary<ChatTabType, int>? value)
    {
        if (value is null || _tab.Live is not { } tab || !Chat!.IsOpen)
            return;
        foreach (var type in TAB_TYPE_LIST.AsSpan(1))
            tab.UpdateNotiNumber((int)type, value.GetValueOrDefault(type));
    }

    // ---- the window

    protected override void IsOpenChanged(bool value)
    {
        if (value)
            Show();
        else if (_isContentStarted)
            Hide();
    }

    void Show()
    {
        _camera.Alpha = 1;
        _window.Active = true;
        Tween.Stop(_window);
        _window.MoveYTo(0, SLIDE_SECONDS, Ease.InOutExpo);
    }

    void Hide()
    {
        DestroyModalView();
        _controlPanel.Hide();
        Tween.Stop(_window);
        _window.MoveYTo(CLOSED_Y, SLIDE_SECONDS, Ease.InOutExpo).OnDone(Rest);
    }

    void Rest()
    {
        _window.Offset = _window.Offset with { Y = CLOSED_Y };
        _window.Active = false;
        _camera.Alpha = 0;
    }

    // ---- pages over the tabs

    protected override void ChatGroupChatChanged(ChatGroupChatViewModel? value) => ShowModal(value, canTalk: true);

    protected override void ChatWhisperChatChanged(ChatWhisperChatViewModel? value) => ShowModal(value, canTalk: true);

    protected override void ChatGroupInviteChanged(ChatGroupInviteViewModel? value) => ShowModal(value, canTalk: false);

    protected override void ChatGroupMemberChanged(ChatGroupMemberViewModel? value) => ShowModal(value, canTalk: false);

    void ShowModal(ViewModel? page, bool canTalk)
    {
        if (!_isContentStarted)
            return;
        DestroyModalView();
        if (page is not null)
            SetModalView(page);
        if (page is not null && canTalk)
            _controlPanel.Show(activeGroupInviteButton: true);
        else
            _controlPanel.Hide();
    }

    void SetModalView(ViewModel page)
    {
        InstantiateFor(page, _modalAnchor);
        _mainContents.Active = false;
    }

    void DestroyModalView()
    {
        foreach (var page in _modalAnchor.Children.ToArray())
            page.Destroy();
        _mainContents.Active = true;
    }

    // ---- speaking

    protected override void IsSendWaitingChanged(bool value)
    {
        if (value)
            _controlPanel.Deactive();
        else
            _controlPanel.Active();
    }

    protected override void UnsentTextChanged(string? value) => _controlPanel.ReturnText(value);

    protected override void ChatPhraseListChanged(List<IUserPhraseData>? value)
    {
        if (value is not null)
            _controlPanel.UpdatePhrase(value);
    }

    protected override void NormalStampListChanged(List<string>? value)
    {
        if (value is not null)
            _controlPanel.UpdateStamp(value);
    }

    protected override void GroupListChanged(List<UserChatGroupData>? value) => _controlPanel.UpdateGroupList(value);

    public void OnSelectPhrase(string phrase) => OnTextSend(phrase);

    public void OnTextSend(string text)
    {
        ExecuteSendText(text);
        _controlPanel.HideSelectUI();
    }

    public void OnSelectStamp(string stampId)
    {
        ExecuteSendStamp(stampId);
        _controlPanel.HideSelectUI();
    }

    public void OnInviteGroup(string gruopId)
    {
        ExecuteSendInvite(gruopId);
        _controlPanel.HideSelectUI();
    }

    public void OnBack() => ExecuteChatBackToPreviousView();
}
