using static Velto.GameState;

namespace Velto;

/// <summary>Things that a guild can burn for better rewards or fights.</summary>
public class UserGuildWarpMaterialDataManager : AbsCachedDictionaryDataManager<string, IUserGuildWarpMaterialData>
{
    /// <summary>Whether one of them works now.</summary>
    public bool IsActiveWarpMaterial =>
        GetAllDataList().Exists(static material => material.Term is not null && DateUtils.WithIn(DateUtils.Now(), material.Term));

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        user.OnGuildGetWarpMaterialsResponseDtoChanged += ClearCachedData;

    protected override Dictionary<string, IUserGuildWarpMaterialData> LoadData() =>
        ById<GuildGetWarpMaterialsListResponseData, IUserGuildWarpMaterialData>(
            User.guildGetWarpMaterials?.list,
            static row => new UserGuildWarpMaterialData
            {
                WarpMaterialId = row.warp_material_id,
                Name = row.name,
                Description = row.description,
                EffectType = Words.WarpMaterialEffectTypeStringToEnum(row.effect_type),
                EffectValue = row.effect_value,
                GuildLevel = row.guild_level,
                Gold = row.gold,
                EffectMinute = row.effect_minute,
                Term = row.term is { } term ? Term(term.start, term.end) : null,
            },
            static material => material.WarpMaterialId
        );
}
