using static Velto.GameState;

namespace Velto;

/// <summary>Makes a character of the server's record.</summary>
public class CharacterDtoConverter
{
    public CharacterData? ConvertCharacterMasterResponse(CharacterMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                CharacterId = row.character_id,
                Name = row.name,
                Description = row.description,
                BookNumber = row.book_number,
                SkeletonType = row.skeleton_type,
                CharacterGroupId = row.character_group,
                CV = row.cv,
                AssetId = row.asset_id,
                EffectWeaponAssetId = row.effect_weapon_id,
                VoiceId = row.voice_id,
                QuestGroupId = row.quest_group_id,
                Gender = Utility.GenderStringToEnum(row.gender),
                Race = Utility.RaceStringToEnum(row.race),
                Rarity = Utility.RarityStringToEnum(row.rarity),
                Attribute = Utility.AttributeStringToEnum(row.attribute),
                SpecialtySkill = Utility.SkillCategoryStringToEnum(row.specialty_skill),
                AttackSpecialtyWeapon = row.specialty_weapon is null
                    ? default
                    : Utility.WeaponCategoryStringToEnum(row.specialty_weapon.attack),
                DefenseSpecialtyWeapon = row.specialty_weapon is null
                    ? default
                    : Utility.WeaponCategoryStringToEnum(row.specialty_weapon.defense),
                LimitBreakConsumptionSetId = row.limit_break is { Length: > 0 } steps
                    ? [.. steps.Select(step => step.consumption_set_id)]
                    : null,
                PassiveSkillAcquirements = row.passive_skill is { Length: > 0 } passive
                    ? [.. passive.Select(skill => Acquirement(skill.skill_id, skill.condition_set_id))]
                    : null,
                SpecialAttackAcquirements = row.special_attack is { Length: > 0 } special
                    ? [.. special.Select(skill => Acquirement(skill.skill_id, skill.condition_set_id))]
                    : null,
            };

    static ICharacterSkillAcquirementData Acquirement(string skillId, string conditionSetId) =>
        new CharacterSkillAcquirementData
        {
            Skill = Works.UserSkillDataManager.GetUserCharacterSkillData(skillId),
            ConditionSet = Works.ConditionDataManager.GetData(conditionSetId),
        };
}
