using static Velto.GameState;

namespace Velto;

/// <summary>Joins a gacha with the player's draws.</summary>
public class UserGachaDtoConverter
{
    /// <param name="userResponse">Null when the player never drew it.</param>
    /// <param name="currentServerDateTime">The game day.</param>
    public UserGachaData ConvertUserGetGachaListResponse(
        UserGetGachaListResponseData? userResponse,
        GachaMasterResponseData masterResponse,
        DateTime currentServerDateTime
    ) =>
        new(Works.GachaDataManager.GetData(masterResponse.gacha_id)!)
        {
            UserGachaCount = userResponse?.execute_count is not { } count
                ? null
                : new GachaCount
                {
                    Total = count.total,
                    // The server counts anew with the first draw of a day.
                    Daily =
                        userResponse.time is { update: > 0 } time && DateUtils.ToServerDateTime(time.update) != currentServerDateTime
                            ? 0
                            : count.daily,
                },
        };
}
