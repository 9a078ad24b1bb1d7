using static Velto.GameState;

namespace Velto;

/// <summary>Profiles: the player's own, which he can change, and those of others.</summary>
public class ProfileWork : BaseWork
{
    public IProfileData? GetMyProfile() => Works.UserProfileDataManager.GetMyProfile();

    public void Init()
    {
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public void ExecuteGetProfile(string userId, Action<IProfileData?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.ProfileUserApiConnection.ExecuteGetProfile(
            userId,
            profile => Finish(onSuccess: () => onSuccess?.Invoke(profile)),
            Begin(onFail),
            onMissionComplete
        );

    public void ExecuteSetComment(string comment, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.ProfileUserApiConnection.ExecuteSetComment(comment, () => Finish(onSuccess: onSuccess), Begin(onFail), onMissionComplete);

    public void ExecuteChangeName(string name, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.ProfileUserApiConnection.ExecuteSetName(name, () => Finish(onSuccess: onSuccess), Begin(onFail), onMissionComplete);
}
