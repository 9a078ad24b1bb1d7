namespace Velto;

/// <summary>Lets one note after the other slide in over whatever the player is doing.</summary>
public class MissionCompleteView : MissionCompleteViewBase
{
    const float BelowHeader = -128;

    [Scene]
    SceneObject _missionNotiCanvas;

    [Scene]
    MissionNoti _missionNoti;

    protected override void MissionCompleteDataListOnAdd(IUserMissionCompleteData record)
    {
        if (!_missionNotiCanvas.Active)
            Place();
        _missionNotiCanvas.Active = true;
        _missionNoti.EnqueueMissionNoti(record, OnSeen, () => _missionNotiCanvas.Active = false);
    }

    void OnSeen(IUserMissionCompleteData record)
    {
        ExecuteCompleteMissionNotification(record);
        Place(); // the next one may meet another screen
    }

    // A battle that is won has stamps and phrases below its upper edge, and no header there.
    void Place() => _missionNotiCanvas.Offset = new(0, InGameView.HasInstance ? 0 : BelowHeader);
}
