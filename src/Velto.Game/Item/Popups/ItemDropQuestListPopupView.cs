/*
 * Shows the view model's quests, or a notice in a smaller popup when there are none. As the list's
 * delegate it receives taps on rows and passes them on as commands: a tap selects the quest, a
 * long tap asks for its conditions.
 */
namespace Velto;

/// <summary>A list of quests whose rows can be turned over to what they drop.</summary>
public class ItemDropQuestListPopupView : ItemDropQuestListPopupViewBase, IQuestListViewDelegate
{
    const float HeightWithoutQuests = 560;

    [Scene]
    QuestListView _list;

    [Scene]
    Label _noQuestsText;

    [Scene]
    VeltoButtonBase _typeChangeButton;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        // A copy made once, so later changes to Quests do not reach the list.
        List<IQuestListCellData> quests = [.. ItemDropQuestListPopup!.Quests];
        var hasQuests = quests.Count > 0;
        _noQuestsText.SetActive(!hasQuests);
        _typeChangeButton.SetActive(hasQuests);
        _typeChangeButton.OnClickHandler = OnChangeTypeButtonClicked;
        // Without quests the list is not set up, and only the popup's height changes; its width
        // stays.
        if (hasQuests)
            _list.Setup(quests, this);
        else
            SetSize(_bg.Object.Size with { Y = HeightWithoutQuests });
        return base.CreatePopup(data);
    }

    void OnChangeTypeButtonClicked()
    {
        _list.ChangeInfoType();
        // Read after the switch, so the view model holds the type now shown.
        ItemDropQuestListPopup!.CurrentListInfoType = _list.InfoType;
    }

    public void OnTapQuestListItem(IQuestListCellData data)
    {
        // Rows of another cell type are ignored.
        if (data is QuestListItemData quest)
            ExecuteSelectItemDropQuest(quest);
    }

    public void OnLongTapQuestListItem(IQuestListCellData data)
    {
        if (data is QuestListItemData quest)
            ExecuteShowItemDropQuestConditionInfo(quest);
    }

    public void OnGotoEventGachaView(EventTopData data) { }
}
