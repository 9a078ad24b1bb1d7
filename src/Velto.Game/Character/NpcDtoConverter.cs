/*
 * Copies the fields of one server row into a new NpcData, and gives null for a null row, so a
 * caller has to expect a missing result.
 */
namespace Velto;

/// <summary>Makes somebody who never fights of the server's record.</summary>
public class NpcDtoConverter
{
    public NpcData? ConvertNpcMasterResponse(NpcMasterResponseData? response) =>
        response is null
            ? null
            : new()
            {
                Id = response.npc_id,
                Name = response.name,
                AssetId = response.asset_id,
                VoiceId = response.voice_id,
                SkeletonType = response.skeleton_type,
                CV = response.cv,
            };
}
