using static Velto.GameState;

namespace Velto;

/// <summary>Makes an emblem of the server's record.</summary>
public class EmblemDtoConverter
{
    public IEmblemData? ConvertEmblemMasterResponse(EmblemMasterResponseData? res) =>
        res is null
            ? null
            : new EmblemData
            {
                EmblemId = res.emblem_id,
                AssetId = res.asset_id,
                Name = res.name,
                EmblemType = Utility.EmblemTypeStringToEnum(res.emblem_type),
            };
}
