namespace Velto;

/// <summary>Exchanges items for others.</summary>
public sealed class ExchangeUserApiConnection : UserApiConnectionBase
{
    public void Execute(
        IUserExchangeData exchangeData,
        int count,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new ExchangeExecuteRequestDto(exchangeData.ExchangeId, count, 0),
                .. BringsSomebody(exchangeData) ? [new UserGetCharacterRequestDto(1)] : Array.Empty<UserDataRequestDto>(),
                new UserGetItemRequestDto(1),
                new UserGetWeaponRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetExchangeRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    static bool BringsSomebody(IUserExchangeData exchange) =>
        exchange.RewardList?.Exists(static reward => reward.RewardType == RewardType.CHARACTER) == true;

    /// <summary>Of all categories.</summary>
    public void ExecuteMarkRead(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new ExchangeMarkReadRequestDto(null, 0), new UserGetExchangeRequestDto(1)], onSuccess, onFail, onMissionComplete);
}
