namespace Velto;

/// <summary>Players whom the player doesn't want to hear.</summary>
public sealed class BlackListUserApiConnection : UserApiConnectionBase
{
    public void ExecuteGetBlackList(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new UserGetBlacklistRequestDto(0)], onSuccess, onFail, onMissionComplete);

    public void ExecuteAdd(string userId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new BlacklistAddRequestDto(userId, 0), new UserGetBlacklistRequestDto(1)], onSuccess, onFail, onMissionComplete);

    public void ExecuteRemove(string userId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new BlacklistRemoveRequestDto(userId, 0), new UserGetBlacklistRequestDto(1)], onSuccess, onFail, onMissionComplete);
}
