using static Velto.GameState;

namespace Velto;

/// <summary>Sends the calls of one action of the player as a batch, and reports the missions that it completed.</summary>
public abstract class UserApiConnectionBase
{
    /// <param name="requests">At most one for each endpoint. The server runs them by their sequence.</param>
    public void ExecuteUserApi(List<UserDataRequestDto> requests, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        AddMissionPopupRequestDto(requests);
        ServiceContainer.VeltoUserDataApiManager.ExecuteApi(
            requests,
            operation =>
            {
                if (operation.IsError)
                {
                    onFail?.Invoke(CreateErrorData(operation));
                    return;
                }
                onSuccess?.Invoke();
                CheckCompleteMission(onMissionComplete);
            }
        );
    }

    /// <summary>Asked last, when everything else in the batch has counted.</summary>
    public void AddMissionPopupRequestDto(List<UserDataRequestDto> requests) =>
        requests.Add(new MissionPopupRequestDto(requests.Max(static request => request.sequence) + 1));

    public bool IsError(IVeltoApiRequestOp<UserDataResponseDto> reqOp) => reqOp.Response is null;

    public ErrorData CreateErrorData(IVeltoApiRequestOp<UserDataResponseDto> reqOp) => ErrorData.Of(reqOp);

    /// <summary>Some actions are also a step of the tutorial, which must not be lost when the action succeeds.</summary>
    protected static IEnumerable<UserDataRequestDto> TutorialStep(TutorialProgress progress) =>
        progress == TutorialProgress.NONE ? [] : [new TutorialProgressRequestDto(progress.ToString(), 1), new UserGetTutorialRequestDto(2)];

    public void CheckCompleteMission(OnMissionComplete? onMissionComplete)
    {
        foreach (var popup in User.missionPopup?.popups ?? [])
        {
            if (Works.UserTrophyDataManager.GetData(popup.mission_id) is not { Phases: { Count: > 0 } phases })
                Log.Error("MissionData is null");
            else if (popup.phase >= 0 && popup.phase < phases.Count)
                onMissionComplete?.Invoke(new UserMissionCompleteData(phases[popup.phase].Description));
        }
    }
}
