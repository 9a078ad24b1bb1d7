namespace Velto;

/// <summary>The way to every kind of quest, over whatever screen is open.</summary>
[Family(Loader = "QuestShortcut", Order = 1)]
public partial class QuestShortcutViewModel : ViewModel
{
    [Bound]
    public partial bool IsShow { get; set; }

    /// <summary>A list that was chosen here is open.</summary>
    [Bound]
    public partial bool IsReload { get; set; }
    public partial QuestShortcutCreateData? CreateQuestData { get; set; }
    public partial bool IsHideCurrentHeader { get; set; }
    public partial List<QuestShortcutLockData>? LockList { get; set; }
    public partial QuestShortcutData? Data { get; set; }

    [Command]
    public partial void ExecuteMoveMap();

    [Command]
    public partial void ExecuteSelectQuest(QuestShortcutType arg);

    [Command]
    public partial void ExecuteStartQuestWithShortcut(IQuestListCellData arg);

    [Command]
    public partial void ExecuteSwitchEnableHeader(bool arg);

    [Command]
    public partial void ExecuteContentBack();
}
