using static Velto.GameState;

namespace Velto;

/// <summary>Reads profiles and changes the player's own.</summary>
public sealed class ProfileUserApiConnection : UserApiConnectionBase
{
    public void ExecuteGetProfile(string userId, Action<IProfileData?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new ProfileGetRequestDto(userId, 0)],
            () => onSuccess?.Invoke(Works.UserProfileDataManager.Converter.ConvertProfileGetResponse(User.profileGet)),
            onFail,
            onMissionComplete
        );

    public void ExecuteSetName(string name, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new ProfileSetNameRequestDto(name, 0), new UserGetBaseRequestDto(1)], onSuccess, onFail, onMissionComplete);

    public void ExecuteSetComment(string comment, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new ProfileSetCommentRequestDto(comment, 0), new UserGetBaseRequestDto(1)], onSuccess, onFail, onMissionComplete);
}
