namespace Velto;

/// <summary>A friend to be ticked for an invitation. Whoever owns the list decides whether a tap counts.</summary>
public class ChatGroupInviteCell : TableCell
{
    [Scene]
    SceneObject _thumbContainer,
        _IconFriend;

    [Scene]
    Label _nameText,
        _rankText,
        _totalPowerText,
        _accessTimeText,
        _messageText;

    [Scene]
    CheckMark _checkBox;

    [Scene]
    VeltoButtonBase _button;

    CharaThumb _thumb = null!;
    IChatGroupInviteCellDelegate? _action;

    public ChatGroupInviteFriendData Data { get; private set; } = new();

    protected override void OnWake()
    {
        _button.OnClickHandler = OnCheckClick;
        _checkBox.OnClickHandler = OnCheckClick;
        _thumb = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_240, _thumbContainer);
        _thumb.Button!.OnClickHandler = OnShowProfile;
    }

    public void UpdateData(ChatGroupInviteFriendData data, IChatGroupInviteCellDelegate action)
    {
        Data = data;
        _action = action;
        var friend = data.FriendData;
        _rankText.Write(friend.Rank);
        _totalPowerText.Write(friend.TotalPower);
        _nameText.Text = friend.Name;
        _messageText.Text = friend.Comment;
        _accessTimeText.Text = DateTimeStringUtils.GetFeedingDate(data.AccessTimeSpan);
        // A row is used again: it must not keep the face of somebody else.
        _thumbContainer.Active = friend.LeaderCharacter is not null;
        if (friend.LeaderCharacter is { } leader)
            UpdateThumb(new(leader, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.LEVEL));
        _checkBox.SetSelected(data.IsSelected);
    }

    public void UpdateThumb(CharaThumbData data) => _thumb.UpdateData(data, null);

    public void UpdateSelect(bool isSelected)
    {
        Data.IsSelected = isSelected;
        _checkBox.SetSelected(isSelected);
    }

    public void OnCheckClick() => _action?.OnCheck(this, !Data.IsSelected);

    public void OnShowProfile() => _action?.OnShowProfile(Data);
}
