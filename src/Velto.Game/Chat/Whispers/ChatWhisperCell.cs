namespace Velto;

/// <summary>A talk with one other player as a row of a list.</summary>
public class ChatWhisperCell : TableCell
{
    [Scene]
    Label _nameTxt,
        _lastMessageTxt,
        _timeStampTxt;

    [Scene]
    SceneObject _friendIcon,
        _newImage,
        _thumbnailAnchor;

    [Scene]
    VeltoButtonBase _button;

    CharaThumb _thumbnail = null!; // made when there is first a face

    public string UserId { get; private set; } = "";
    public VeltoButtonBase Button => _button;

    public void UpdateData(ChatWhisperRoomData? room)
    {
        if (room is null)
            return;
        UserId = room.whisperTopic;
        UpdateName(room.name);
        UpdateThumb(room);
        ShowNewIcon(room.isNewMessage);
        ShowFriendIcon(room.isFriend);
        if (room.messageList.GetLatestMessage() is { } latest)
        {
            UpdateMessage(room.messageList.GetLatestMessageText());
            UpdateTime(latest.Time);
        }
        else
        {
            UpdateMessage(null);
            SetEmptyTime();
        }
    }

    public void UpdateName(string? name) => _nameTxt.Text = name ?? "";

    public void UpdateThumb(ChatWhisperRoomData room)
    {
        // A row is used again: it must not keep the face of somebody else.
        _thumbnailAnchor.Active = !string.IsNullOrEmpty(room.leaderAssetId);
        if (!_thumbnailAnchor.Active)
            return;
        if (_thumbnail == null)
            _thumbnail = CommonUIFactory.Instance.CreateCharaThumb(CharaThumbData.Size.SIZE_240, _thumbnailAnchor);
        _thumbnail.UpdateData(
            new()
            {
                assetId = room.leaderAssetId!,
                limitBreak = room.limitBreakCount,
                rare = room.leaderRarity,
                size = CharaThumbData.Size.SIZE_240,
            },
            null
        );
        _thumbnail.SetActiveAttributeIcon(false);
    }

    public void ShowNewIcon(bool isShown) => _newImage.Active = isShown;

    public void ShowFriendIcon(bool isShown) => _friendIcon.Active = isShown;

    public void UpdateMessage(string? message) => _lastMessageTxt.Text = ChatGroupInfoPanel.Preview(message);

    public void UpdateTime(DateTime time) => _timeStampTxt.Text = DateTimeStringUtils.GetFeedingDate(time);

    public void SetEmptyTime() => _timeStampTxt.Text = "";
}
