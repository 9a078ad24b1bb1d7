namespace Velto;

/// <summary>Lets one note after the other slide in over whatever the player is doing.</summary>
public class MissionCompleteView : MissionCompleteViewBase
{
    [Scene]
    SceneObject _missionNotiCanvas;

    [Scene]
    MissionNoti _missionNoti;

    protected override void MissionCompleteDataListOnAdd(IUserMissionCompleteData record)
    {
        _missionNotiCanvas.Active = true;
        _missionNoti.EnqueueMissionNoti(record, ExecuteCompleteMissionNotification, () => _missionNotiCanvas.Active = false);
    }
}
