/*
 * Sends the sell, use and expiry-check calls for items. Each public method builds its own request
 * and hands it to Execute, which adds requests for the item and point lists. The success callbacks
 * take no answer as an argument: they read the gold, stamina or price from the shared state once
 * the call has succeeded.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Sells and uses items.</summary>
public sealed class ItemUserApiConnection : UserApiConnectionBase
{
    public void ExecuteSell(string itemId, int count, Action<int>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Execute(new ItemSellRequestDto(itemId, count, 0), () => onSuccess?.Invoke(User.itemSell?.gold ?? 0), onFail, onMissionComplete);

    /// <summary>Success brings the stamina that the player has now.</summary>
    public void ExecuteUse(string itemId, Action<string, int>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Execute(
            new ItemUseRequestDto(itemId, 0),
            () =>
            {
                // Looked up inside the callback, so the points are those held at success. Without
                // a stamina record the caller gets 0.
                var points = Works.UserPointDataManager;
                onSuccess?.Invoke(itemId, points.GetData(PointType.STAMINA) is { } stamina ? points.GetStamina(stamina) : 0);
            },
            onFail,
            onMissionComplete
        );

    /// <summary>Sells what has expired; success brings the price, 0 when there was nothing.</summary>
    public void ExecuteCheck(Action<int>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Execute(
            new ItemCheckRequestDto(0),
            () => onSuccess?.Invoke(User.itemCheck is { list.Length: > 0 } sold ? sold.price : 0),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// The action comes first in the batch, the item and point requests after it.
    /// </summary>
    void Execute(UserDataRequestDto request, Action onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([request, new UserGetItemRequestDto(1), new UserGetPointRequestDto(1)], onSuccess, onFail, onMissionComplete);
}
