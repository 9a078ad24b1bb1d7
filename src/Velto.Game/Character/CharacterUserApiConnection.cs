namespace Velto;

/// <summary>Breaks a character's limit.</summary>
public sealed class CharacterUserApiConnection : UserApiConnectionBase
{
    public void ExecuteLimitBreak(IUserCharacterData chara, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new CharacterLimitBreakRequestDto(chara.CharacterId, 0),
                new UserGetItemRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetCharacterRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );
}
