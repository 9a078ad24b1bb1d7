namespace Velto;

/// <summary>The row of a story scene.</summary>
public class QuestADVListCell : QuestListItemBase
{
    [Scene]
    VeltoRawImage _questThumb;

    [Scene]
    QuestCategoryLabel _questCategoryLabel;

    [Scene]
    Label _questTitle,
        _questSubTitle,
        _questNumberLabel;

    [Scene]
    QuestOnceRewardThumb _questOnceRewardThumb;

    [Scene]
    Image _questThumbClearImage,
        _questThumbNewImage;

    [Scene]
    VeltoButtonBase _questItemButton;

    protected override void OnWake()
    {
        _questItemButton.OnClickHandler = Tapped;
        _questItemButton.ScaleRatio = PRESS_RATIO;
    }

    public override void Setup(IQuestListCellData? cellData, Action<IQuestListCellData>? onClick, Action<IQuestListCellData>? onLongTap)
    {
        if (cellData is not QuestListItemData { QuestData: { } quest })
            return;
        _questThumb.UpdateImage(ABInfoResolver.GetQuestThumbInfo(quest.AssetId), null);
        _questTitle.Text = quest.Title;
        _questSubTitle.Text = quest.SubTitle;
        _questCategoryLabel.Setup(quest.Category);
        _questNumberLabel.Text = quest.QuestMetaNumber ?? "";
        QuestMarks.ShowNew(_questThumbNewImage, !quest.IsChallenged);
        QuestMarks.ShowOnceReward(_questThumbClearImage, _questOnceRewardThumb, quest.IsChallenged && quest.IsClear, quest);
        Report(cellData, onClick);
    }

    public override void ChangeInfoType(QuestListInfoType type) { }
}
