using static Velto.GameState;

namespace Velto;

/// <summary>Makes a weapon of the server's record.</summary>
public class WeaponDtoConverter
{
    public WeaponData ConvertWeaponMasterResponse(WeaponMasterResponseData row) =>
        new()
        {
            WeaponId = row.weapon_id,
            BaseName = row.name,
            Description = row.description,
            BookNumber = row.book_number,
            AssetId = row.asset_id,
            SkillTreeModelId = row.skill_tree_model_id,
            Category = Utility.WeaponCategoryStringToEnum(row.category),
            Attribute = Utility.AttributeStringToEnum(row.attribute),
            Position = Utility.WeaponPositionStringToEnum(row.position),
            Rarity = Utility.RarityStringToEnum(row.rarity),
            PassiveSkillAcquirement = row.passive_skill,
            DefaultActiveSkill = row.default_skill,
            ActiveSkillAcquirements = row.active_skill_ids is { Count: > 0 } skills ? [.. skills] : null,
            EvolutionName = row.evolution?.name,
            EvolutionUserConsumptionSetId = row.evolution?.consumption_set_id,
            LiberateName = row.liberation?.name,
            LiberateUserConsumptionSetId = row.liberation?.consumption_set_id,
        };
}
