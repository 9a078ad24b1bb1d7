using static Velto.GameState;

namespace Velto;

/// <summary>How often the player has drawn each gacha.</summary>
public class UserGachaDataManager : AbsCachedDictionaryDataManager<string, IUserGachaData>
{
    public UserGachaDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnGachaMasterChanged += ClearCachedData;
        user.OnUserGetGachaResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserGachaData> LoadData() => GetUserGachaMap();

    public Dictionary<string, IUserGachaData> GetUserGachaMap()
    {
        var today = DateUtils.ToServerDateTime(DateUtils.Now());
        var drawn = ById(User.userGetGacha?.list, static row => row, static row => row.gacha_id);
        return ById<GachaMasterResponseData, IUserGachaData>(
            Master.gacha?.data,
            row => Converter.ConvertUserGetGachaListResponse(drawn.GetValueOrDefault(row.gacha_id ?? ""), row, today),
            static gacha => gacha.GachaId
        );
    }
}
