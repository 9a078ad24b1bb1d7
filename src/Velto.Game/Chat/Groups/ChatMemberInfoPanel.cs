namespace Velto;

/// <summary>A member of a group: who he is, what he says of himself, and when he was last here.</summary>
public class ChatMemberInfoPanel : Component
{
    [Scene]
    SceneObject _thumbContainer,
        _frinedIcon;

    [Scene]
    Label _nameText,
        _rankText,
        _powerText,
        _messageText,
        _timeStampText;

    CharaThumb _thumb = null!; // made when there is first a face

    public void Setup(FriendData data) => UpdateData(data);

    public void UpdateData(FriendData data)
    {
        UpdateName(data.Name);
        // A row is used again: it must not keep the face of somebody else.
        _thumbContainer.Active = data.LeaderCharacter is not null;
        if (data.LeaderCharacter is { } leader)
            UpdateThumb(new(leader, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.LEVEL));
        UpdateRank(data.Rank);
        UpdatePower(data.TotalPower);
        UpdateMessage(data.Comment);
        UpdateTimeStamp(data.AccessTime);
        UpdateFriendStatus(data.Status == FriendStatus.FRIEND);
    }

    public void UpdateName(string? name) => _nameText.Text = name ?? "";

    public void UpdateThumb(CharaThumbData data)
    {
        if (_thumb == null)
            _thumb = CommonUIFactory.Instance.CreateCharaThumb(data, _thumbContainer, null);
        else
            _thumb.UpdateData(data, null);
    }

    public void UpdateRank(int rank) => _rankText.Write(rank);

    public void UpdatePower(int power) => _powerText.Write(power);

    public void UpdateMessage(string? message) => _messageText.Text = message ?? "";

    public void UpdateTimeStamp(long accessTime) => _timeStampText.Text = DateTimeStringUtils.GetFeedingDate(accessTime);

    public void UpdateFriendStatus(bool isFriend) => _frinedIcon.Active = isFriend;
}
