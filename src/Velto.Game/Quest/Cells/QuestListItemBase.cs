namespace Velto;

/// <summary>Base of the rows of a quest list.</summary>
public abstract class QuestListItemBase : TableCell
{
    // Rows are wide: with the full press they would jump.
    protected const float PRESS_RATIO = 0.35f;

    public abstract void Setup(IQuestListCellData? cellData, Action<IQuestListCellData>? onTap, Action<IQuestListCellData>? onLongTap);

    public abstract void ChangeInfoType(QuestListInfoType type);
}
