using static Velto.GameState;

namespace Velto;

/// <summary>Makes a page of draws of the server's record.</summary>
public class GachaSetDtoConverter
{
    public GachaSetData ConvertGachaSetMasterResponse(GachaSetMasterResponseData row) =>
        new()
        {
            GachaSetId = row.gacha_set_id,
            ConditionSetId = row.condition_set_id,
            Name = row.name,
            Description = row.description,
            Priority = row.priority,
            Type = Utility.PointTypeStringToEnum(row.point_type),
            NewsUrl = row.news_url,
            FeatureImageId = row.feature_image_id,
            Term = row.term is { } term ? Term(term.start, term.end) : null,
            GachaList = [.. (row.gacha_ids ?? []).Select(Works.GachaDataManager.GetData).OfType<IGachaData>()],
            FeaturedList = [.. (row.features ?? []).Select(ConvertGachaSetFeaturedIdsResponse).OfType<IGachaSetFeatureData>()],
        };

    /// <summary>A character and a weapon that a gacha praises.</summary>
    public IGachaSetFeatureData? ConvertGachaSetFeaturedIdsResponse(GachaSetFeaturesMasterResponseData? feature) =>
        feature is null
            ? null
            : new GachaSetFeatureData
            {
                FeaturedCharacter = feature.character_id is { } character
                    ? Works.CharacterDataManager.GetFeaturedCharacterData(character)
                    : null,
                FeaturedWeapon = feature.weapon_id is { } weapon ? Works.WeaponDataManager.GetFeaturedWeaponData(weapon) : null,
            };
}
