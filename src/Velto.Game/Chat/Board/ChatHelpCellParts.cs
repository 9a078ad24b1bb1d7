namespace Velto;

/// <summary>A call for help with the quest it comes from.</summary>
public class ChatHelpCellParts : ChatCellParts
{
    public const float OFFSET_HEIGHT = 400;
    const float FRAME = 346;

    [Scene]
    VeltoRawImage _questThumb;

    [Scene]
    QuestCategoryLabel _questCategoryLabel;

    [Scene]
    QuestDifficultyLabel _questDifficultyLabel;

    [Scene]
    Label _questNameTxt,
        _questNumberTxt;

    [Scene]
    SceneObject _quest;

    [Scene]
    MiniSubButton _joinButton;

    [Scene]
    Image _balloonBg;

    public VeltoRawImage QuestThumb => _questThumb;
    public Label QuestNameTxt => _questNameTxt;
    public QuestCategoryLabel QuestCategoryLabel => _questCategoryLabel;

    public override float ContentHeight => _messageText.TextSize.Y + OFFSET_HEIGHT;

    protected override void OnWake()
    {
        base.OnWake();
        _joinButton.OnClickHandler = OnClickJoinBotton;
    }

    public override void UpdateMessage(string? message)
    {
        _messageText.Text = string.IsNullOrEmpty(message) ? I18nHelper.Get("CHAT_HELP_REQUEST_EMPTY") : message;
        var height = _messageText.TextSize.Y;
        _messageText.Object.Size = new(ChatBaseCellParts.MAX_BALLOON_WIDTH, height);
        _balloon.Size = _balloon.Size with { Y = height + FRAME };
    }

    public override void UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        base.UpdateData(data, action);
        UpdataTimeStamp(data.Time);
        UpdateQuestData(data.Quest);
        UpdateBalloonBgColor(
            data.MessageType switch
            {
                ChatMessageType.HELP_GUILD => Color.Bytes(255, 153, 238),
                ChatMessageType.HELP_GROUP => Color.Bytes(153, 255, 255),
                ChatMessageType.HELP_FRIEND => Color.Bytes(255, 204, 0),
                _ => Color.White,
            }
        );
    }

    public void UpdataTimeStamp(DateTime time) => _timeText.Text = DateTimeStringUtils.GetShortTimeString(time);

    /// <summary>One that the player doesn't know yet is left out.</summary>
    public void UpdateQuestData(IQuestData? quest)
    {
        _quest.Active = quest is not null;
        if (quest is null)
            return;
        _questCategoryLabel.Setup(quest.Category);
        _questNameTxt.Text = quest.Title;
        _questDifficultyLabel.Setup(quest.Difficulty);
        _questThumb.UpdateImage(ABInfoResolver.GetQuestThumbInfo(quest.AssetId), null);
        _questNumberTxt.Text = quest.QuestMetaNumber ?? "";
    }

    public void UpdateBalloonBgColor(Color color)
    {
        _balloonBg.Color = color;
        _tail.Get<Image>()!.Color = color;
    }

    public void EnableJoinButton() => _joinButton.EnableTap();

    public void DisableJoinButton() => _joinButton.DisableTap();

    public void OnClickJoinBotton()
    {
        if (_data is not null)
            _action?.OnJoinQuest(_data);
    }
}
