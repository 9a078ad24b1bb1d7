/*
 * Turns a battle answer into a BattleResult by setting what the server grants against the deck
 * characters and profile captured on construction. Build derives the new rank, converts the
 * rewards, and calls Characters for the level and skill changes of each character. Parts that the
 * answer leaves out are skipped, so their properties keep their defaults. SetSkillFlash is static
 * and needs no captured state, so it also serves results made without a builder.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Remembers the player as he was before the result, and compares him with what the server grants.</summary>
/// <remarks>Make it before the result is asked for: the answer brings the new state along.</remarks>
sealed class BattleResultBuilder
{
    /// <summary>
    /// Deck characters by id, empty when there is no current deck. Empty slots and blank ids are
    /// filtered out, and DistinctBy keeps the first of any repeated id, because ToDictionary throws
    /// on a duplicate key.
    /// </summary>
    readonly Dictionary<string, IUserCharacterData> _beforeCharacters = (
        Works.UserDeckDataManager.GetCurrentDeckData()?.CharacterList ?? []
    )
        .Where(character => !string.IsNullOrEmpty(character?.CharacterId))
        .DistinctBy(character => character.CharacterId)
        .ToDictionary(character => character.CharacterId, IUserCharacterData (character) => character);
    /// <summary>
    /// Supplies the experience and rank that Build counts up from.
    /// </summary>
    readonly IProfileData _beforeProfile = Works.UserProfileDataManager.GetMyProfile();
    /// <summary>
    /// Created together with the builder, thus before the answer, and consulted in Build once the
    /// rewards are known.
    /// </summary>
    readonly CarriedWeapons _carried = new();

    static RewardDataManager RewardDataManager => Works.RewardDataManager;

    /// <summary>What all modes have in common; a mode adds what only it knows.</summary>
    public BattleResult Build(string? battleId, BattleResultResponseDto answer)
    {
        // The null check comes first because a dictionary lookup throws on a null key. A missing
        // or unknown quest leaves QuestId null and both quest flags false.
        var quest = answer.quest_id is null ? null : Rows.QuestMasterMap.GetValueOrDefault(answer.quest_id);
        // The rank is worked out from total experience: with 900 before and 150 earned, the level
        // for 1050 is looked up. A profile without Exp counts from 0.
        var rank = ExpTableUtils.GetLevelFromExp((_beforeProfile.Exp?.Current ?? 0) + answer.rank_exp, TableType.RANK);
        var result = new BattleResult
        {
            BattleId = battleId!,
            QuestId = quest?.quest_id,
            IsEvent = quest is not null && Utility.QuestCategoryStringToEnum(quest.category) == QuestCategory.EVENT,
            IsScoreQuest = quest?.isScoreQuest ?? false,
            IsFirstClear = answer.isFirstClear,
            Status = Utility.BattleStatusStringToEnum(answer.status),
            CharacterExp = answer.character_exp,
            RankExp = answer.rank_exp,
            MyBeforeProfile = _beforeProfile,
            Rank = rank,
            RankExpTable = ExpTableUtils.GetLimitedExpTable(_beforeProfile.Rank, rank, TableType.RANK),
            IsRankUp = answer.rank_up?.status ?? false,
            StaminaUpValue = answer.rank_up?.stamina_up ?? 0,
            FriendCountUpValue = answer.rank_up?.friend_up ?? 0,
            EventPoint = answer.event_point,
            EventScheduleId = answer.event_schedule_id,
            Gold = answer.gold,
            GuildTax = answer.guild_tax,
            ScoreBonusUp = answer.score_bonus_up,
            Score = answer.score,
            BattleRewards = Rewards(answer.drop_rewards),
            OnceRewards = Rewards(answer.once_rewards),
            AdditionalRewards = Rewards(answer.additional_rewards),
            ScoreRewards = Rewards(answer.score_rewards),
            CharacterResultInfo = Characters(answer),
        };
        // Has to follow the initializer, as it gathers all four reward arrays from the result.
        // Each may be null, hence the empty fallbacks.
        result.IsPartlyAmongPresents = _carried.HadNoRoomFor([
            .. result.BattleRewards ?? [],
            .. result.OnceRewards ?? [],
            .. result.AdditionalRewards ?? [],
            .. result.ScoreRewards ?? [],
        ]);
        // The three box counts cover BattleRewards alone; once, additional and score rewards are
        // not counted.
        result.GoldBoxNum = Utility.GetRewardBoxNum(result.BattleRewards, RewardBoxType.GOLD);
        result.SilverBoxNum = Utility.GetRewardBoxNum(result.BattleRewards, RewardBoxType.SILVER);
        result.BronzeBoxNum = Utility.GetRewardBoxNum(result.BattleRewards, RewardBoxType.BRONZE);
        if (answer.skill_flash is { } flash)
            SetSkillFlash(result, flash.character_id, flash.user_weapon_id, flash.hit_skill_id, flash.is_new, flash.is_overwrite);
        if (answer.rank is { } ranks)
        {
            result.HpRank = Utility.BattleResultScoreRankToEnum(ranks.hp);
            result.DamageRank = Utility.BattleResultScoreRankToEnum(ranks.damage);
            result.ParticipentRank = Utility.BattleResultScoreRankToEnum(ranks.participant);
            result.TimeRank = Utility.BattleResultScoreRankToEnum(ranks.time);
            result.TotalRank = Utility.BattleResultScoreRankToEnum(ranks.total);
        }
        if (answer.score_detail is { } detail)
        {
            result.MaxDamage = detail.max_damage;
            result.HpPercentage = detail.hp_percentage;
            result.ParticipentNum = detail.participant_num;
            result.ElapsedTime = detail.elapsed_time;
        }
        return result;
    }

    /// <summary>
    /// Looks up character and weapon in the player's current data at the time of the call, not in
    /// the captured state. A null skillId gives a null FlashSkill; the two flags are set
    /// regardless.
    /// </summary>
    public static void SetSkillFlash(
        BattleResult result,
        string characterId,
        string userWeaponId,
        string skillId,
        bool isNew,
        bool isOverwrite
    )
    {
        result.SkillFlashCharacter = Works.UserCharacterDataManager.GetData(characterId);
        result.SkillFlashWeapon = Works.UserWeaponDataManager.GetData(userWeaponId);
        result.FlashSkill = skillId is null ? null : Utility.GetSkillDataFromMaster(skillId);
        result.IsSkillFlashNewFlag = isNew;
        result.IsOverwriteSkillFlash = isOverwrite;
    }

    /// <summary>
    /// An empty list and a missing one both become null, so readers need only one check for no
    /// rewards.
    /// </summary>
    static IReward[]? Rewards(List<RewardDto>? rewards) => rewards is { Count: > 0 } ? [.. RewardDataManager.GetRewardList(rewards)] : null;

    /// <summary>
    /// Builds one entry per character id. If an id occurs twice, the later row replaces the earlier
    /// one.
    /// </summary>
    Dictionary<string, BattleResultCharacter> Characters(BattleResultResponseDto answer)
    {
        var results = new Dictionary<string, BattleResultCharacter>();
        // The order is the position in the answer, numbered before blank rows are skipped. Three
        // rows with a blank second one give the orders 0 and 2.
        foreach (var (row, order) in (answer.characters ?? []).Select((row, order) => (row, order)))
        {
            if (string.IsNullOrEmpty(row?.character_id))
                continue;
            // The captured deck comes first; a character outside it is looked up in the player's
            // data and may still be null.
            var before = _beforeCharacters.GetValueOrDefault(row.character_id) ?? Works.UserCharacterDataManager.GetData(row.character_id);
            // The level follows from old experience plus earned and is capped at the character's
            // maximum: 5000 plus 300 is looked up as 5300, and a level of 42 with a maximum of 40
            // becomes 40. An unknown character gets 0 and, below, an empty experience table.
            var level = before is null
                ? 0
                : Math.Clamp(ExpTableUtils.GetLevelFromExp(before.TotalExp + row.exp, TableType.CHARACTER), 0, before.MaxLevel);
            var character = results[row.character_id] = new()
            {
                CharacterId = row.character_id,
                Order = order,
                EarnedExp = row.exp,
                IsLevelUp = row.level_up,
                IsOpendQuest = row.open_quest,
                IsExpAdjustment = row.is_exp_adjustment,
                BeforeCharacter = before,
                LevelAfterBattle = level,
                CharacterExpTable = before is null ? [] : ExpTableUtils.GetLimitedExpTable(before.Level, level, TableType.CHARACTER),
            };
            if (row.reinforced_skill?.passive_skill is { } passive)
            {
                // The skill counts as reinforced only if after_id is found in the master data;
                // otherwise its name and description stay null.
                var after = Find(Rows.SkillPassiveMasterMap, passive.after_id);
                character.IsReinForcedPassiveSkill = after is not null;
                character.AfterReinForcedPassiveSkillName = after?.name;
                character.AfterReinForcedPassiveSkillDescription = after is null
                    ? null
                    : Utility.GetSkillDataFromMaster(passive.after_id)?.Description;
                // Looked up independently of after_id, so the old name can be set even when the
                // flag above is false.
                character.BeforeReinForcedPassiveSkillName = Find(Rows.SkillPassiveMasterMap, passive.before_id)?.name;
            }
            if (row.reinforced_skill?.special_attack is { } special)
            {
                // Same rule as for the passive skill, but against the table of special skills.
                var after = Find(Rows.SkillSpecialMasterMap, special.after_id);
                character.IsReinForcedSpecialSkill = after is not null;
                character.AfterReinForcedSpecialSkillName = after?.name;
                character.AfterReinForcedSpecialSkillDescription = after is null
                    ? null
                    : Utility.GetSkillDataFromMaster(special.after_id)?.Description;
                character.BeforeReinForcedSpecialSkillName = Find(Rows.SkillSpecialMasterMap, special.before_id)?.name;
            }
        }
        return results;
    }

    /// <summary>
    /// Returns null for a null id as well as an unknown one; the dictionary itself would throw on a
    /// null key.
    /// </summary>
    static T? Find<T>(Dictionary<string, T> skills, string? id)
        where T : class => id is null ? null : skills.GetValueOrDefault(id);
}
