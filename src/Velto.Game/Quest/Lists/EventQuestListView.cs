namespace Velto;

/// <summary>The quests of a group, with a word on the key that some of them need.</summary>
public class EventQuestListView : QuestListView
{
    [Scene]
    SceneObject _eventDescriptionContainer;

    [Scene]
    Label _eventDescription;

    public override void Setup(List<IQuestListCellData>? list, IQuestListViewDelegate? target)
    {
        base.Setup(list, target);
        SetupDescriptionText(list?.Find(static entry => entry.CellType == QuestListCellType.EventKeyItem));
    }

    public void SetupDescriptionText(IQuestListCellData? entry)
    {
        if (entry is not QuestListEventKeyItemCellData { KeyItemData: { } key })
            return;
        _eventDescriptionContainer.Active = true;
        _eventDescription.Text = I18nHelper.Get("QUEST_EVENT_HEADER_DESCRIPTION", key.Name);
    }
}
