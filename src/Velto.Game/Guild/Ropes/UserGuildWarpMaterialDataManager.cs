using static Velto.GameState;

namespace Velto;

/// <summary>Things that a guild can burn for better rewards or fights.</summary>
public class UserGuildWarpMaterialDataManager : AbsCachedDictionaryDataManager<string, IUserGuildWarpMaterialData>
{
    public UserGuildWarpMaterialDtoConverter Converter { get; } = new();

    /// <summary>Whether one of them works now.</summary>
    public bool IsActiveWarpMaterial =>
        GetAllDataList().Exists(static material => material.Term is not null && DateUtils.WithIn(DateUtils.Now(), material.Term));

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        user.OnGuildGetWarpMaterialsResponseDtoChanged += ClearCachedData;

    protected override Dictionary<string, IUserGuildWarpMaterialData> LoadData() =>
        ById<GuildGetWarpMaterialsListResponseData, IUserGuildWarpMaterialData>(
            User.guildGetWarpMaterials?.list,
            Converter.ConvertGuildGetWarpMaterialsListResponse,
            static material => material.WarpMaterialId
        );
}
