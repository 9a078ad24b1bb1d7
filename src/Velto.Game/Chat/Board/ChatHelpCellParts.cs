namespace Velto;

/// <summary>A call for help with the quest it comes from.</summary>
public class ChatHelpCellParts : ChatJoinCellParts
{
    public const float OFFSET_HEIGHT = 400;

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
    Image _balloonBg;

    public VeltoRawImage QuestThumb => _questThumb;
    public Label QuestNameTxt => _questNameTxt;
    public QuestCategoryLabel QuestCategoryLabel => _questCategoryLabel;

    protected override string EmptyMessage => I18nHelper.Get("CHAT_HELP_REQUEST_EMPTY");
    protected override float OffsetHeight => OFFSET_HEIGHT;

    public override void UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        base.UpdateData(data, action);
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

    public override void OnClickJoinBotton()
    {
        if (_data is not null)
            _action?.OnJoinQuest(_data);
    }
}
