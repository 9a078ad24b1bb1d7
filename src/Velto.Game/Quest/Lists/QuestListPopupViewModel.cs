namespace Velto;

/// <summary>Some quests in a popup, to be started from there.</summary>
[Family(Loader = "Quest", Order = 2)]
public partial class QuestListPopupViewModel : GenericPopupViewModel
{
    public partial QuestListInfoType CurrentListInfoType { get; set; }
    public partial List<IQuestListCellData>? QuestDataList { get; set; }

    [Command]
    public partial void ExecuteStartPopupQuest(IQuestListCellData arg);

    [Command]
    public partial void ExecuteShowPopupQuestConditionInfoPopup(IQuestListCellData arg);
}
