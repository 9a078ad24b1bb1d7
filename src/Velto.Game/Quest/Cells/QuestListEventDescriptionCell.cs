namespace Velto;

/// <summary>A line of text between the quests of an event.</summary>
public class QuestListEventDescriptionCell : QuestListItemBase
{
    [Scene]
    Label _description;

    public override void Setup(IQuestListCellData? cellData, Action<IQuestListCellData>? onTap, Action<IQuestListCellData>? onLongTap)
    {
        if (cellData is QuestListEventDescriptionCellData data)
            _description.Text = data.DescriptionText ?? "";
    }

    public override void ChangeInfoType(QuestListInfoType type) { }
}
