using static Velto.GameState;

namespace Velto;

/// <summary>Makes something that a guild can burn of the server's record.</summary>
public class UserGuildWarpMaterialDtoConverter
{
    public UserGuildWarpMaterialData ConvertGuildGetWarpMaterialsListResponse(GuildGetWarpMaterialsListResponseData? row) =>
        row is null
            ? new()
            : new()
            {
                WarpMaterialId = row.warp_material_id,
                Name = row.name,
                Description = row.description,
                EffectType = Utility.WarpMaterialEffectTypeStringToEnum(row.effect_type),
                EffectValue = row.effect_value,
                GuildLevel = row.guild_level,
                Gold = row.gold,
                EffectMinute = row.effect_minute,
                Term = row.term is { } term ? Term(term.start, term.end) : null,
            };
}
