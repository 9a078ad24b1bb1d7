namespace Velto;

/// <summary>The guild at a glance, and the buttons to everything that it can do.</summary>
public class GuildTopView : GuildTopViewBase
{
    [Scene]
    GuildStatusContainer _status;

    [Scene]
    Label _name,
        _messageTitle;

    [Scene]
    SceneObject _menuButtonContainer,
        _xBoostButtonContainer;

    [Scene(3)]
    Label[] _xBoostTimes;

    [Scene]
    VeltoButtonBase _editButton,
        _memberButton,
        _warpMaterialButton,
        _warpMaterialActiveButton;

    VeltoButtonBase? _taxButton,
        _helpButton,
        _leaveButton,
        _xBoostButton;

    protected override async Routine OnLoadContentView(IGuildContentData? data) => Setup(data as GuildTopData);

    protected override void OnUpdateContentData(IGuildContentData? data) => UpdateData(data as GuildTopData);

    void Setup(GuildTopData? data)
    {
        if (data is null)
            return;
        _taxButton = _taxButton.Live ?? Create(MiniSubButton.ButtonType.BLUE, "GUILD_TAX_CHANGE");
        _taxButton.OnClickHandler = ShowTaxRateEdit;
        _taxButton.Object.Active = data.IsGuildLeader();
        _helpButton = _helpButton.Live ?? Create(MiniSubButton.ButtonType.BLUE, "HELP");
        _helpButton.OnClickHandler = ShowHelp;
        _leaveButton = _leaveButton.Live ?? Create(MiniSubButton.ButtonType.GRAY, "GUILD_LEAVE");
        _leaveButton.OnClickHandler = ShowLeave;
        _memberButton.OnClickHandler = ShowMember;
        _warpMaterialButton.OnClickHandler = ShowWarpMaterial;
        _warpMaterialActiveButton.OnClickHandler = ShowActiveWarpMaterial;
        _editButton.OnClickHandler = ShowEdit;
        _editButton.Object.Active = data.IsGuildLeader();
        _xBoostButton =
            _xBoostButton.Live
            ?? CommonUIFactory.Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.BLUE,
                _xBoostButtonContainer,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("GUILD_CHANGE")
            );
        _xBoostButton.OnClickHandler = ShowXBoostEdit;
        _xBoostButton.Object.Active = data.IsGuildLeader() || data.IsGuildSubLeader();
        UpdateData(data);
    }

    MiniSubButton Create(MiniSubButton.ButtonType type, string labelKey) =>
        CommonUIFactory.Instance.CreateMiniSubButton(
            type,
            _menuButtonContainer,
            MiniSubButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get(labelKey)
        );

    void UpdateData(GuildTopData? data)
    {
        if (data is null)
            return;
        _name.Text = data.guild?.Name ?? "";
        if (data.GetLeader() is { } leader)
            _messageTitle.Text = I18nHelper.Get("GUILD_LEADER_MESSAGE_TITLE", leader.Name);
        _status.UpdateData(data.guild);
        UpdateXBoostTime(data.guild);
    }

    void UpdateXBoostTime(IGuildData? guild)
    {
        var starts = guild?.XBoostStarts ?? [];
        var hours = VeltoCommonSetting.guild.XBOOST_TERM / 3_600_000;
        for (var i = 0; i < Math.Min(starts.Count, _xBoostTimes.Length); i++)
            _xBoostTimes[i].Text = I18nHelper.Get("GUILD_XBOOST_TIME", starts[i].Hour, starts[i].Hour + hours);
    }

    void ShowMember() => ExecuteChangeGuildContent(typeof(GuildMemberViewModel));

    void ShowWarpMaterial() => ExecuteChangeGuildContent(typeof(GuildWarpMaterialListPopupViewModel));

    void ShowActiveWarpMaterial() => ExecuteChangeGuildContent(typeof(GuildWarpMaterialActiveListPopupViewModel));

    void ShowTaxRateEdit() => ExecuteChangeGuildContent(typeof(GuildTaxRateEditPopupViewModel));

    void ShowHelp() => ExecuteShowGuildHelp();

    void ShowLeave() => ExecuteGuildLeave();

    void ShowEdit() => ExecuteGuildUpdate();

    void ShowXBoostEdit() => ExecuteGuildXBoostEdit();
}
