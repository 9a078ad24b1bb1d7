namespace Velto;

/// <summary>The last lines of the battle's log; the view confirms each that comes or goes.</summary>
[Family(Loader = "Battle", Order = 21)]
public partial class BattleLogViewModel : ViewModel
{
    [Bound]
    public partial bool IsEnabled { get; set; }

    [Bound]
    public partial ObservableList<BattleLogData> BattleLogList { get; }

    [Command]
    public partial void ExecuteBattleLogDataAdded(BattleLogData data);

    [Command]
    public partial void ExecuteBattleLogDataRemoved(BattleLogData data);
}
