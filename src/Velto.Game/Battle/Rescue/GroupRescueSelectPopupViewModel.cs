namespace Velto;

/// <summary>The player's groups, to be called for help one after the other.</summary>
[Family(Loader = "BattlePopup", Order = 10)]
public partial class GroupRescueSelectPopupViewModel : GenericPopupViewModel
{
    /// <summary>Those that have been called in this battle.</summary>
    public partial List<string>? SelectedGroupIdList { get; set; }

    public partial ObservableList<UserChatGroupData> ChatGroupDataList { get; }

    [Command]
    public partial void ExecuteOnGroupSelected(GroupRescueSelectedCellInfo cellInfo);
}
