namespace Velto;

/// <summary>A group's name and size, and who spoke there last, what and when.</summary>
public class ChatGroupInfoPanel : Component
{
    [Scene]
    Label _nameText,
        _memberCountText,
        _messageText,
        _timeStampText;

    [Scene]
    SceneObject _thumbContainer,
        _newIcon;

    // A smaller panel has them elsewhere.
    [Scene]
    protected SceneObject _members,
        _well;

    CharaThumb? _thumb;
    CharaThumbData.Size _thumbSize = CharaThumbData.Size.SIZE_240;

    public void Setup(UserChatGroupData data, CharaThumbData.Size size)
    {
        SetupThumbSize(size);
        UpdateData(data);
    }

    public void SetupThumbSize(CharaThumbData.Size size) => _thumbSize = size;

    public void UpdateData(UserChatGroupData data)
    {
        UpdateName(data.Name);
        UpdateThumb(data);
        UpdateMessage(data.latestMessage);
        UpdateMenberCount(data.UserCount);
        UpdateTimeStamp(data.latestTimeStamp);
        _newIcon.Active = data.isNewMessage;
    }

    public void UpdateName(string name) => _nameText.Text = name;

    public void UpdateThumb(UserChatGroupData data)
    {
        // A row is used again: it must not keep the face of another group.
        _thumbContainer.Active = data.latestLeaaderAssetId != "";
        if (!_thumbContainer.Active)
            return;
        var face = new CharaThumbData
        {
            assetId = data.latestLeaaderAssetId,
            limitBreak = data.latestLeaaderLimitBreakCount,
            rare = data.latestLeaderRarity,
            size = _thumbSize,
        };
        if (_thumb.Live is { } thumb)
            thumb.UpdateData(face, null);
        else
            _thumb = CommonUIFactory.Instance.CreateCharaThumb(face, _thumbContainer, null);
    }

    public void UpdateMessage(string? message) => _messageText.Text = Preview(message);

    /// <summary>As lists of talks show the last thing that was said.</summary>
    public static string Preview(string? message) =>
        string.IsNullOrEmpty(message) ? I18nHelper.Get("NO_MESSAGE")
        : Letters.Count(message) > VeltoConfig.MAX_CHAT_MESSAGE_COUNT_IN_CELL
            ? Letters.Cut(message, VeltoConfig.MAX_CHAT_MESSAGE_COUNT_IN_CELL - 1) + "..."
        : message;

    public void UpdateMenberCount(int count)
    {
        var most = VeltoCommonSetting.chat.MAX_GROUP_MEMBER;
        _memberCountText.Text = I18nHelper.Get("GROUP_COUNT", count, most);
        _memberCountText.Color = count >= most ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : Color.White;
    }

    public void UpdateTimeStamp(DateTime time) =>
        _timeStampText.Text = time == DateTime.MinValue ? "" : DateTimeStringUtils.GetFeedingDate(time);

    public void HideTimeStamp() => _timeStampText.Text = "";

    public void ShowNewIcon() => _newIcon.Active = true;

    public void HideNewIcon() => _newIcon.Active = false;
}
