namespace Velto;

/// <summary>A member or an applicant; the leader has two buttons below each.</summary>
public class GuildMemberCell : GuildCellBase
{
    static readonly Color LEADER_TEXT_COLOR = Color.Bytes(217, 55, 252),
        SUB_LEADER_TEXT_COLOR = Color.Bytes(18, 216, 186);

    readonly Vector2 _cellSize = new(1020, 300),
        _cellSizeHasButton = new(1020, 409);

    [Scene]
    SceneObject _thumbContainer,
        _footerContainer;

    [Scene]
    Label _nameText,
        _rankText,
        _totalPowerText,
        _accessTimeText,
        _messageText;

    readonly List<VeltoButtonBase> _functionButtonList = [];
    CharaThumb? _thumb;
    bool _visibleFooter;
    GuildMemberStatus _status;

    public override void UpdateData(IGuildCellData? data)
    {
        if (data is not GuildMemberCellData member)
            return;
        Data = member;
        _visibleFooter = member.VisibleFooter;
        _status = member.Status;
        _rankText.Text = $"{member.Rank}";
        _totalPowerText.Text = $"{member.MaxTotalPower:N0}";
        _messageText.Text = member.Comment;
        _accessTimeText.Text = DateTimeStringUtils.GetFeedingDate(member.AccessTime);
        SetTapAction(OnTapMember);
        SetupFunctionButton(_status);
        SetName(member.Name, member.Role);
        // A row is used again: it must not keep the face of who stood here before.
        _thumbContainer.Active = member.LeaderCharacter is not null;
        if (member.LeaderCharacter is { } leader)
            UpdateThumb(new(leader, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.LEVEL));
        _button?.ResetDefaultColors();
    }

    public override Vector2 GetCellSize(IGuildCellData? data) =>
        data is GuildMemberCellData member && IsFooterActive(member.VisibleFooter, member.Status) ? _cellSizeHasButton : _cellSize;

    static bool IsFooterActive(bool isVisibleFooter, GuildMemberStatus status) =>
        isVisibleFooter && status is GuildMemberStatus.MEMBER or GuildMemberStatus.PENDING;

    public bool IsFooterActive() => IsFooterActive(_visibleFooter, _status);

    // All rows of a list have the same status, so their buttons are made once.
    void SetupFunctionButton(GuildMemberStatus status)
    {
        Object.SetHeight(GetCellSize(Data).Y);
        _footerContainer.Active = _visibleFooter;
        if (!_visibleFooter || _functionButtonList.Count > 0)
            return;
        if (status == GuildMemberStatus.PENDING)
        {
            Add(SubButton.ButtonType.ORANGE, "ACCEPT", static (target, member) => target.OnApprove(member));
            Add(SubButton.ButtonType.GRAY, "DENY", static (target, member) => target.OnReject(member));
        }
        else if (status == GuildMemberStatus.MEMBER)
        {
            Add(SubButton.ButtonType.GRAY, "GUILD_ROLE", static (target, member) => target.OnEditRole(member));
            Add(SubButton.ButtonType.BLUE, "GUILD_FIRE", static (target, member) => target.OnFire(member));
        }
    }

    void Add(SubButton.ButtonType type, string labelKey, Action<IGuildMemberCellDelegate, GuildMemberCellData> ask)
    {
        var button = CommonUIFactory.Instance.CreateSubButton(
            type,
            _footerContainer,
            SubButton.ButtonWidth.WIDTH_312,
            I18nHelper.Get(labelKey)
        );
        button.Object.Offset = new(_functionButtonList.Count == 0 ? FriendCell.FOOTER_BUTTON_RIGHT_X : FriendCell.FOOTER_BUTTON_LEFT_X, 0);
        button.OnClickHandler = () => Tell(ask);
        _functionButtonList.Add(button);
    }

    void Tell(Action<IGuildMemberCellDelegate, GuildMemberCellData> ask)
    {
        if (_target is IGuildMemberCellDelegate target && Data is GuildMemberCellData member)
            ask(target, member);
    }

    void OnTapMember() => Tell(static (target, member) => target.OnTapMember(member));

    void OnLongTapMember() => Tell(static (target, member) => target.OnLongTapMember(member));

    void SetName(string name, GuildRole role)
    {
        _nameText.Text = name;
        _nameText.Color = role switch
        {
            GuildRole.LEADER => LEADER_TEXT_COLOR,
            GuildRole.SUB_LEADER => SUB_LEADER_TEXT_COLOR,
            _ => Color.White,
        };
    }

    void UpdateThumb(CharaThumbData thumbData)
    {
        if (_thumb.Live is { } thumb)
        {
            thumb.UpdateData(thumbData, null);
            return;
        }
        thumbData.mode = CharaThumbData.Mode.LEVEL;
        _thumb = CommonUIFactory.Instance.CreateCharaThumb(thumbData, _thumbContainer, null);
        _thumb.Button?.OnClickHandler = OnTapMember;
        _thumb.Button?.OnLongClickHandler = OnLongTapMember;
    }
}
