namespace Velto;

/// <summary>A button of the quest shortcut and the quests behind it.</summary>
public class QuestShortcutCreateData
{
    public QuestShortcutType type;
    public List<IQuestListCellData> list = [];
    public string? assetId;
    public string? name;
}
