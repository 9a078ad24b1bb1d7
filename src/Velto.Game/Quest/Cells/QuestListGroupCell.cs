namespace Velto;

/// <summary>The row of several quests, which opens into a list of its own.</summary>
public class QuestListGroupCell : QuestListItemBase
{
    [Scene]
    VeltoRawImage _questThumb;

    [Scene]
    Image _questThumbClearImage,
        _questThumbNewImage;

    [Scene]
    Label _titleText;

    [Scene]
    VeltoButtonBase _questItemButton;

    public override void Setup(IQuestListCellData? cellData, Action<IQuestListCellData>? onClick, Action<IQuestListCellData>? onLongTap)
    {
        if (cellData is not QuestListGroupCellData data)
            return;
        QuestMarks.ShowNew(_questThumbNewImage, data.IsNew);
        _questThumbClearImage.Object.Active = !data.IsNew && data.IsClear;
        if (data.QuestGroupData is { } group)
        {
            _titleText.Text = group.Title;
            _questThumb.UpdateImage(ABInfoResolver.GetQuestListBgInfo(group.AssetId), null);
        }
        Report(cellData, onClick);
        _questItemButton.OnClickHandler = Tapped;
        _questItemButton.ScaleRatio = PRESS_RATIO;
    }

    public override void ChangeInfoType(QuestListInfoType type) { }
}
