namespace Velto;

/// <summary>The guild at a glance, the buttons to everything that it can do, and its lobby, in which the members talk.</summary>
public class GuildTopView : GuildTopViewBase, IChatAction, IGuildLobbyViewDelegate, IGuildSliderControllerDelegate
{
    const int MAX_WARP_MATERIAL_ICON = 7;

    [Scene]
    SceneObject _headerContainer,
        _mainContainer,
        _footerContainer;

    [Scene]
    GuildSliderController _sliderController;

    [Scene(2)]
    GuildSubContentBase[] _menuContainers;

    [Scene]
    GuildStatusContainer _status;

    [Scene]
    Label _name,
        _messageTitle,
        _warpMaterialTenten,
        _noWarpMaterial;

    [Scene]
    SceneObject _menuButtonContainer,
        _warpMaterialActivateButtonContainer,
        _warpMaterialIconContainer,
        _xBoostButtonContainer;

    [Scene]
    VeltoButtonBase _editButton,
        _messageEditButton,
        _memberButton,
        _warpMaterialButton,
        _warpMaterialActiveButton;

    [Scene]
    Template<VeltoRawImage> _warpMaterialIcon;

    [Scene(3)]
    Label[] _xBoostTimes;

    [Scene]
    ChatControlPanel _chatControlPanel;

    [Scene]
    Template<GuildLobbyView> _lobbyViewTemplate;

    readonly List<VeltoRawImage> _warpMaterialIcons = [];
    VeltoButtonBase? _taxButton,
        _helpButton,
        _leaveButton,
        _warpMaterialActivateButton,
        _xBoostButton;
    GuildLobbyView? _lobbyView;

    protected override async Routine OnLoadContentView(IGuildContentData? data)
    {
        Setup(data as GuildTopData);
        if (_lobbyView.Live is { } lobby)
            await lobby.Load();
    }

    // Nobody waits until all have come in: the buttons that lead to other pages would do nothing until then.
    protected override async Routine OnStartContentView()
    {
        if (_lobbyView.Live is { } lobby)
            lobby.Run(lobby.StartLobby());
    }

    protected override async Routine OnUnloadContentView()
    {
        _lobbyView?.HideCharacters();
        _lobbyView?.Object.Destroy();
        _lobbyView = null;
    }

    protected override void OnUpdateContentData(IGuildContentData? data) => UpdateData(data as GuildTopData);

    void Setup(GuildTopData? data)
    {
        if (data is null)
            return;
        _memberButton.OnClickHandler = ShowMember;
        _warpMaterialButton.OnClickHandler = ShowWarpMaterial;
        _warpMaterialActiveButton.OnClickHandler = ShowActiveWarpMaterial;
        _editButton.OnClickHandler = _messageEditButton.OnClickHandler = ShowEdit;
        _sliderController.Setup(_menuContainers, this);
        _chatControlPanel.Setup(this);
        _chatControlPanel.Show(activeGroupInviteButton: false);
        _chatControlPanel.UpdatePhrase(data.chatPhraseList);
        _chatControlPanel.UpdateStamp(data.normalStampList);
        CreateLobbyView(data);
        UpdateData(data);
    }

    void PlaceButtons(GuildTopData data)
    {
        var isLeader = data.IsGuildLeader();
        var isDeputy = isLeader || data.IsGuildSubLeader();
        Place(ref _taxButton, _menuButtonContainer, "GUILD_TAX_CHANGE", ShowTaxRateEdit, isLeader);
        Place(ref _helpButton, _menuButtonContainer, "HELP", ShowHelp);
        Place(ref _leaveButton, _menuButtonContainer, "GUILD_LEAVE", ShowLeave, type: MiniSubButton.ButtonType.GRAY);
        Place(ref _xBoostButton, _xBoostButtonContainer, "GUILD_CHANGE", ShowXBoostEdit, isDeputy, MiniSubButton.ButtonWidth.WIDTH_210);
        Place(
            ref _warpMaterialActivateButton,
            _warpMaterialActivateButtonContainer,
            "GUILD_ACTIVATE",
            ShowWarpMaterial,
            isDeputy,
            MiniSubButton.ButtonWidth.WIDTH_210
        );
        _editButton.Object.Active = _messageEditButton.Object.Active = isLeader;
    }

    /// <summary>The buttons stay from visit to visit, but the player's role may have changed.</summary>
    static void Place(
        ref VeltoButtonBase? button,
        SceneObject container,
        string labelKey,
        Action onClick,
        bool isShown = true,
        MiniSubButton.ButtonWidth width = MiniSubButton.ButtonWidth.WIDTH_288,
        MiniSubButton.ButtonType type = MiniSubButton.ButtonType.BLUE
    )
    {
        button = button.Live ?? CommonUIFactory.Instance.CreateMiniSubButton(type, container, width, I18nHelper.Get(labelKey));
        button.OnClickHandler = onClick;
        button.Object.Active = isShown;
    }

    void CreateLobbyView(GuildTopData data)
    {
        if (_lobbyView != null)
            return;
        _lobbyView = _lobbyViewTemplate.Create(_mainContainer);
        _lobbyView.Setup(data.user, data.memberList, this);
    }

    void UpdateData(GuildTopData? data)
    {
        if (data is null)
            return;
        PlaceButtons(data);
        _lobbyView?.UpdateMembers(data.memberList);
        _name.Text = data.guild?.Name ?? "";
        if (data.GetLeader() is { } leader)
            _messageTitle.Text = I18nHelper.Get("GUILD_LEADER_MESSAGE_TITLE", leader.Name);
        _status.UpdateData(data.guild);
        UpdateXBoostTime(data.guild);
        UpdateWarpMaterialList(data.warpMaterialList);
    }

    void UpdateXBoostTime(IGuildData? guild)
    {
        var starts = guild?.XBoostStarts ?? [];
        var hours = DateUtils.ToHours(VeltoCommonSetting.guild.XBOOST_TERM);
        for (var i = 0; i < Math.Min(starts.Count, _xBoostTimes.Length); i++)
            _xBoostTimes[i].Text = I18nHelper.Get("GUILD_XBOOST_TIME", starts[i].Hour, starts[i].Hour + hours);
    }

    /// <summary>Those that end first; dots stand for the rest.</summary>
    void UpdateWarpMaterialList(List<GuildWarpMaterialCellData>? list)
    {
        foreach (var icon in _warpMaterialIcons)
            icon.Object.Destroy();
        _warpMaterialIcons.Clear();
        var active = (list ?? []).Where(static material => material.IsActive).OrderBy(static material => material.EndUnixTime).ToList();
        foreach (var material in active.Take(MAX_WARP_MATERIAL_ICON))
        {
            var icon = _warpMaterialIcon.Create(_warpMaterialIconContainer);
            icon.UpdateImage(ABInfoResolver.GetGuildWarpMaterialInfo(material.WarpMaterialId), null);
            _warpMaterialIcons.Add(icon);
        }
        _warpMaterialTenten.Object.Active = active.Count > MAX_WARP_MATERIAL_ICON;
        _noWarpMaterial.Object.Active = active.Count == 0;
    }

    // ---- buttons

    void ShowMember() => ExecuteChangeGuildContent(typeof(GuildMemberViewModel));

    void ShowWarpMaterial() => ExecuteChangeGuildContent(typeof(GuildWarpMaterialListPopupViewModel));

    void ShowActiveWarpMaterial() => ExecuteChangeGuildContent(typeof(GuildWarpMaterialActiveListPopupViewModel));

    void ShowTaxRateEdit() => ExecuteChangeGuildContent(typeof(GuildTaxRateEditPopupViewModel));

    void ShowHelp() => ExecuteShowGuildHelp();

    void ShowLeave() => ExecuteGuildLeave();

    void ShowEdit() => ExecuteGuildUpdate();

    void ShowXBoostEdit() => ExecuteGuildXBoostEdit();

    public void OnBeforeSlide(int index, GuildSubContentBase? target, bool toRight) { }

    public void OnAfterSlide(int index, GuildSubContentBase? target, bool toRight) { }

    // ---- the talk in the lobby

    /// <summary>The player's own words come back as well, once the others can hear them.</summary>
    protected override void GuildChatMessageDataOnAdd(ChatMessageData message)
    {
        if (_lobbyView.Live is not { } lobby)
            return;
        switch (message.MessageType)
        {
            case ChatMessageType.HELP_GUILD:
                lobby.Run(lobby.ShowRescue(message.UserId, message));
                break;
            case ChatMessageType.NORMAL when message.IsSelf:
                lobby.ShowMessage(message.Message);
                break;
            case ChatMessageType.NORMAL:
                lobby.ShowMessage(message.UserId, message.Message);
                break;
            case ChatMessageType.STAMP when message.IsSelf:
                lobby.ShowStamp(message.StampId);
                break;
            case ChatMessageType.STAMP:
                lobby.ShowStamp(message.UserId, message.StampId);
                break;
        }
    }

    protected override void UnsentTextChanged(string? value) => _chatControlPanel.ReturnText(value);

    public void OnJoinQuest(ChatMessageData data) => ExecuteGuildChatJoinQuest(data);

    public void OnTextSend(string text)
    {
        ExecuteGuildChatSendText(text);
        _chatControlPanel.HideSelectUI();
    }

    public void OnSelectPhrase(string phrase) => OnTextSend(phrase);

    public void OnSelectStamp(string stampId)
    {
        ExecuteGuildChatSendStamp(stampId);
        _chatControlPanel.HideSelectUI();
    }

    public void OnInviteGroup(string gruopId) => _chatControlPanel.HideSelectUI();

    public void OnBack() { }
}
