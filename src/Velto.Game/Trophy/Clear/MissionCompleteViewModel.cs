namespace Velto;

/// <summary>Notes at the edge of the screen about missions that were just completed.</summary>
[Family(Loader = "MissionComplete", Order = 1)]
public partial class MissionCompleteViewModel : ViewModel
{
    [Bound]
    public partial ObservableList<IUserMissionCompleteData> MissionCompleteDataList { get; }

    [Command]
    public partial void ExecuteCompleteMissionNotification(IUserMissionCompleteData arg);
}
