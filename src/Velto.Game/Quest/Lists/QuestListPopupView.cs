namespace Velto;

/// <summary>The frame around a list of quests.</summary>
public class QuestListPopupView : QuestListPopupViewBase, IQuestListViewDelegate
{
    [Scene]
    QuestListPopup _listPopup;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _listPopup.Setup(QuestListPopup!.QuestDataList, this);
        return base.CreatePopup(data);
    }

    public void OnTapQuestListItem(IQuestListCellData data) => ExecuteStartPopupQuest(data);

    public void OnLongTapQuestListItem(IQuestListCellData data) => ExecuteShowPopupQuestConditionInfoPopup(data);

    public void OnGotoEventGachaView(EventTopData data) { }
}
