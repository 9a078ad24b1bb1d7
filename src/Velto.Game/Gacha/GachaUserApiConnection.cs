using static Velto.GameState;

namespace Velto;

/// <summary>Draws. A token makes sure that a draw whose answer was lost is not paid twice.</summary>
public sealed class GachaUserApiConnection : UserApiConnectionBase
{
    public void ExecuteGachaSetup(Action<string?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new UserGetGachaRequestDto(0),
                new GachaCreateTokenRequestDto(0),
                new UserGetEventGachaSetRequestDto(0),
                new UserGetStepGachaSetGroupRequestDto(0),
            ],
            () => onSuccess?.Invoke(User.gachaCreateToken?.token),
            onFail,
            onMissionComplete
        );

    public void ExecuteDraw(
        IUserGachaData gacha,
        string token,
        int drawCount,
        int stepCount,
        Action<IGachaDrawResultData>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new GachaDrawRequestDto(gacha.GachaId, token, drawCount, stepCount, 0),
                new UserGetWeaponRequestDto(1),
                new UserGetCharacterRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetGachaRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetEventGachaSetRequestDto(1),
                new UserGetStepGachaSetGroupRequestDto(1),
            ],
            () => onSuccess?.Invoke(Works.GachaDataManager.Converter.ConvertGachaDrawResponse(User.gachaDraw)),
            onFail,
            onMissionComplete
        );

    public void ExecuteResetEventGachaBox(
        string eventGachaSetId,
        int currentBox,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new GachaResetRequestDto(eventGachaSetId, currentBox, 0), new UserGetEventGachaSetRequestDto(0)],
            () => onSuccess?.Invoke(User.gachaReset?.success ?? false),
            onFail,
            onMissionComplete
        );
}
