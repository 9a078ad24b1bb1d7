namespace Velto;

/// <summary>An invitation with the group it leads to.</summary>
public class ChatInviteCellParts : ChatCellParts
{
    public const float OFFSET_HEIGHT = 415;
    const float FRAME = 361;

    [Scene]
    ChatGroupInfoPanel _groupInfo;

    [Scene]
    MiniSubButton _joinButton;

    public override float ContentHeight => _messageText.TextSize.Y + OFFSET_HEIGHT;

    protected override void OnWake()
    {
        base.OnWake();
        _groupInfo.SetupThumbSize(CharaThumbData.Size.SIZE_140);
        _joinButton.OnClickHandler = OnClickJoinBotton;
    }

    public override void UpdateMessage(string? message)
    {
        _messageText.Text = string.IsNullOrEmpty(message) ? I18nHelper.Get("CHAT_GROUP_INVITE_EMPTY") : message;
        var height = _messageText.TextSize.Y;
        _messageText.Object.Size = new(ChatBaseCellParts.MAX_BALLOON_WIDTH, height);
        _balloon.Size = _balloon.Size with { Y = height + FRAME };
    }

    public override void UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        base.UpdateData(data, action);
        UpdataTimeStamp(data.Time);
        UpdateGroupInfo(data);
    }

    public void UpdataTimeStamp(DateTime time) => _timeText.Text = DateTimeStringUtils.GetShortTimeString(time);

    public void UpdateGroupInfo(ChatMessageData data) =>
        _groupInfo.UpdateData(
            new()
            {
                latestLeaaderAssetId = data.LeaderAssetId,
                latestLeaaderLimitBreakCount = data.LimitBreakCount,
                latestLeaderRarity = data.LeaderRarity,
                latestMessage = I18nHelper.Get("CHAT_INVITE_HINT"),
                Name = data.InviteGroupName,
                UserCount = data.InviteGroupMemberCount,
            }
        );

    public void EnableJoinButton() => _joinButton.EnableTap();

    public void DisableJoinButton() => _joinButton.DisableTap();

    public void OnClickJoinBotton()
    {
        if (_data is not null)
            _action?.OnJoinGroupChat(_data);
    }
}
