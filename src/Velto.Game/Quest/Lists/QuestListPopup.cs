namespace Velto;

/// <summary>A list of quests for the inside of a popup.</summary>
public class QuestListPopup : Component
{
    [Scene]
    SceneObject _listContainer;

    [Scene]
    QuestListView _questListView;

    [Scene]
    Label _noQuestsText;

    [Scene]
    VeltoButtonBase _infoTypeChangeButton;

    public void Setup(List<IQuestListCellData>? questDataList, IQuestListViewDelegate target)
    {
        var hasQuests = questDataList is { Count: > 0 };
        _noQuestsText.Object.Active = !hasQuests;
        if (hasQuests)
            _questListView.Setup(questDataList, target);
        _infoTypeChangeButton.Object.Active = _questListView.HasDrops;
        _infoTypeChangeButton.OnClickHandler = _questListView.ChangeInfoType;
    }
}
