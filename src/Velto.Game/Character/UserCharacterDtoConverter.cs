/*
 * Builds a UserCharacterData from one row of the server's list. The master character is looked up
 * first, then the battle values, level limit, experience and total power are derived from it and
 * the row. UserCharacterDataManager calls this while it loads its cache; the call back to
 * GetCharacterParameter reads only master data, so the loading doesn't start over.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Joins the player's progress with the character that made it.</summary>
public class UserCharacterDtoConverter
{
    public UserCharacterData? ConvertUserGetCharacterListResponse(UserGetCharacterListResponseData? row)
    {
        if (row is null || Works.CharacterDataManager.GetData(row.character_id) is not { } character)
            return null;
        var param = Works.UserCharacterDataManager.GetCharacterParameter(character.CharacterId, row.level);
        // The level is taken from the row and not derived from the experience. TotalExp keeps
        // row.exp as sent, while Exp and MaxExp are worked out for that level.
        return new(character)
        {
            TotalExp = row.exp,
            CreateTime = row.time?.create ?? 0,
            LimitBreak = row.limit_break,
            MaxLevel = ExpTableUtils.GetCharacterMaxLevel(character.Rarity, row.limit_break),
            Level = row.level,
            MaxExp = ExpTableUtils.GetExpRangeValue(row.level, 1, TableType.CHARACTER),
            Exp = ExpTableUtils.GetExpFromCurrentLevel(row.exp, row.level, TableType.CHARACTER),
            Param = param,
            TotalPower = Utility.GetTotalPower(param),
            PassiveSkill = Skill(row.passive_skill?.skill_id, row.passive_skill?.time?.create, row.passive_skill?.time?.update),
            SpecialAttack = Skill(row.special_attack?.skill_id, row.special_attack?.time?.create, row.special_attack?.time?.update),
            IsExpBoostCharacter = Works.CharacterExpAdjustmentDataManager.IsExpBoostCharacter(character.CharacterId),
        };
    }

    static UserCharacterSkillData? Skill(string? id, long? created, long? updated)
    {
        // Made new for this call, so setting the times touches no other character's skill. Without
        // a skill the assignments below do nothing; a missing time becomes 0.
        var skill = Works.UserSkillDataManager.GetUserCharacterSkillData(id);
        skill?.CreateTime = created ?? 0;
        skill?.UpdateTime = updated ?? 0;
        return skill;
    }
}
