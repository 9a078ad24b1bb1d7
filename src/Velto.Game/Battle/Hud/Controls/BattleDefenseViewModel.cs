namespace Velto;

/// <summary>Guards that are being shown; the view reports the end of each.</summary>
[Family(Loader = "Battle", Order = 3)]
public partial class BattleDefenseViewModel : ViewModel
{
    [Bound]
    public partial ObservableList<DefenseInfo> DefenseInfos { get; }

    [Command]
    public partial void ExecuteDefenseComplete(DefenseInfo info);
}
