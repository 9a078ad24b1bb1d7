namespace Velto;

/// <summary>A row of a quest list.</summary>
public interface IQuestListCellData
{
    QuestListCellType CellType { get; }
}
