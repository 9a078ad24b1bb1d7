namespace Velto;

/// <summary>Hears what is tapped in a list of quests.</summary>
public interface IQuestListViewDelegate
{
    void OnTapQuestListItem(IQuestListCellData data);
    void OnLongTapQuestListItem(IQuestListCellData data);
    void OnGotoEventGachaView(EventTopData data);
}
