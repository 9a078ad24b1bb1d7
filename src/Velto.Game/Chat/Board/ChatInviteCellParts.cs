namespace Velto;

/// <summary>An invitation with the group it leads to.</summary>
public class ChatInviteCellParts : ChatJoinCellParts
{
    public const float OFFSET_HEIGHT = 415;

    [Scene]
    ChatGroupInfoPanel _groupInfo;

    protected override string EmptyMessage => I18nHelper.Get("CHAT_GROUP_INVITE_EMPTY");
    protected override float OffsetHeight => OFFSET_HEIGHT;

    protected override void OnWake()
    {
        base.OnWake();
        _groupInfo.SetupThumbSize(CharaThumbData.Size.SIZE_140);
    }

    public override void UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        base.UpdateData(data, action);
        UpdateGroupInfo(data);
    }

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

    public override void OnClickJoinBotton()
    {
        if (_data is not null)
            _action?.OnJoinGroupChat(_data);
    }
}
