using static Velto.GameState;

namespace Velto;

/// <summary>Profiles: the player's own, which he can change, and those of others.</summary>
public class ProfileWork : BaseWork
{
    public IProfileData? GetMyProfile() => Works.UserProfileDataManager.GetMyProfile();

    public void Init() => (_workStatus, _isInit) = (WorkStatus.IDLE, true);

    public void ExecuteGetProfile(string userId, Action<IProfileData?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var (succeeded, failed) = Execute(null, null, onFail);
        Calls.ProfileUserApiConnection.ExecuteGetProfile(
            userId,
            profile =>
            {
                succeeded();
                onSuccess.SafeInvoke(profile);
            },
            failed,
            onMissionComplete
        );
    }

    public void ExecuteSetComment(string comment, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var (succeeded, failed) = Execute(null, onSuccess, onFail);
        Calls.ProfileUserApiConnection.ExecuteSetComment(comment, succeeded, failed, onMissionComplete);
    }

    public void ExecuteChangeName(string name, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var (succeeded, failed) = Execute(null, onSuccess, onFail);
        Calls.ProfileUserApiConnection.ExecuteSetName(name, succeeded, failed, onMissionComplete);
    }
}
