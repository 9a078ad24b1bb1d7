using static Velto.GameState;

namespace Velto;

/// <summary>Draws that are offered on one page, with what can be won there.</summary>
public class GachaSetDataManager : AbsCachedDictionaryDataManager<string, IGachaSetData>
{
    /// <summary>A character and a weapon that a gacha praises.</summary>
    public static IGachaSetFeatureData Feature(string? characterId, string? weaponId) =>
        new GachaSetFeatureData
        {
            FeaturedCharacter = characterId is null ? null : Works.CharacterDataManager.GetFeaturedCharacterData(characterId),
            FeaturedWeapon = weaponId is null ? null : Works.WeaponDataManager.GetFeaturedWeaponData(weaponId),
        };

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnGachaSetMasterChanged += ClearCachedData;
        master.OnGachaMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IGachaSetData> LoadData() =>
        ById<GachaSetMasterResponseData, IGachaSetData>(
            Master.gacha_set?.data,
            static row => new GachaSetData
            {
                GachaSetId = row.gacha_set_id,
                ConditionSetId = row.condition_set_id,
                Name = row.name,
                Description = row.description,
                Priority = row.priority,
                Type = Words.PointTypeStringToEnum(row.point_type),
                NewsUrl = row.news_url,
                FeatureImageId = row.feature_image_id,
                Term = row.term is { } term ? Term(term.start, term.end) : null,
                GachaList = [.. (row.gacha_ids ?? []).Select(Works.GachaDataManager.GetData).OfType<IGachaData>()],
                FeaturedList = [.. (row.features ?? []).Select(static feature => Feature(feature.character_id, feature.weapon_id))],
            },
            static set => set.GachaSetId
        );
}
