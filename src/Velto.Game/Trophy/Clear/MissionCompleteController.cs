namespace Velto;

/// <summary>Forgets each completed mission once the player has seen its note.</summary>
public class MissionCompleteController : MissionCompleteControllerBase
{
    protected override void CompleteMissionNotification(MissionCompleteViewModel viewModel, IUserMissionCompleteData record) =>
        viewModel.MissionCompleteDataList.Remove(record);
}
