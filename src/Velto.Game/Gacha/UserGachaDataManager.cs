using static Velto.GameState;

namespace Velto;

/// <summary>How often the player has drawn each gacha.</summary>
public class UserGachaDataManager : AbsCachedDictionaryDataManager<string, IUserGachaData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnGachaMasterChanged += ClearCachedData;
        user.OnUserGetGachaResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserGachaData> LoadData()
    {
        var now = DateUtils.Now();
        var drawn = ById(User.userGetGacha?.list, static row => row, static row => row.gacha_id);
        return ById<IGachaData, IUserGachaData>(
            Works.GachaDataManager.GetAllDataList(),
            gacha => new UserGachaData(gacha)
            {
                UserGachaCount = drawn.GetValueOrDefault(gacha.GachaId) is not { execute_count: { } count } row
                    ? null
                    : new GachaCount
                    {
                        Total = count.total,
                        // The server counts anew with the first draw of a day.
                        Daily = row.time is { update: > 0 } time && !DateUtils.IsServerDateEquals(time.update, now) ? 0 : count.daily,
                    },
            },
            static gacha => gacha.GachaId
        );
    }
}
