namespace Velto;

/// <summary>Fetches all that the first screens show of the player.</summary>
public sealed class StartUpUserApiConnection : UserApiConnectionBase
{
    public void ExecuteStartUp(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new UserGetBaseRequestDto(0),
                new UserGetItemRequestDto(0),
                new UserGetWeaponRequestDto(0),
                new UserGetCharacterRequestDto(0),
                new UserGetDeckRequestDto(0),
                new UserGetPointRequestDto(0),
                new UserGetStoneRequestDto(0),
                new UserGetQuestRequestDto(0),
                new UserGetExchangeRequestDto(0),
                new UserGetMissionRequestDto(0),
                new UserGetGachaRequestDto(0),
                new UserGetEventSchedulePointRequestDto(0),
                new UserGetPhraseRequestDto(0),
                new UserGetTutorialRequestDto(0),
                new UserGetOptionRequestDto(0),
                new UserGetHappyBoxRequestDto(0),
                new UserGetWarehouseRequestDto(0),
                new UserGetHuntMatchingRateRequestDto(0),
                new GuildGetMineRequestDto(0),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );
}
