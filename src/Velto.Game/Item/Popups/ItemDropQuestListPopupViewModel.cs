/*
 * Carries the quests and the row mode between the popup's view and its controller. Quests has to
 * be filled before the popup is created, because the view copies it then.
 */
namespace Velto;

/// <summary>The open quests in which an item can be found.</summary>
[Family(Loader = "Item", Order = 11)]
public partial class ItemDropQuestListPopupViewModel : GenericPopupViewModel
{
    public partial IUserItemData? ItemData { get; set; }
    public partial QuestListInfoType CurrentListInfoType { get; set; }
    public partial ObservableList<QuestListItemData> Quests { get; }

    [Command]
    public partial void ExecuteSelectItemDropQuest(QuestListItemData arg);

    [Command]
    public partial void ExecuteShowItemDropQuestConditionInfo(QuestListItemData arg);
}
