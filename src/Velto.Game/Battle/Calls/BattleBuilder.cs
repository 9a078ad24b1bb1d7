/*
 * Makes the objects of a battle out of the server's answer and the local master rows. User builds
 * a player with his characters, Join ties the players to a party and the battle, and Waves builds
 * the enemies, who are users with a single character each. Join has to run before Waves, since
 * enemies report breaks and damage to the score of the players' party. The init values set what
 * differs between modes; apart from them a builder holds no state, so one can serve many battles.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Builds fighters, parties and waves of what the server tells about a battle. The modes differ in the values below.</summary>
sealed class BattleBuilder
{
    /// <summary>Of the players who stand behind; their skills recover at this rate.</summary>
    public double BackRate { get; init; } = VeltoConfig.INGAME_CT_BACK_CHARACTER_RATE;

    /// <summary>-1 is the usual start.</summary>
    public int Kp { get; init; } = -1;

    /// <summary>In the labyrinth all characters fight side by side.</summary>
    public bool AllInFront { get; init; }

    /// <summary>A chain of another length than the deck allows is dropped as a whole; otherwise it is only reported.</summary>
    public bool WholeChainsOnly { get; init; }

    /// <summary>Enemies that change as they lose strength.</summary>
    public bool EnemiesChange { get; init; } = true;

    /// <summary>Enemies with their aura and their picture.</summary>
    public bool EnemiesShine { get; init; } = true;

    /// <summary>
    /// An unknown quest still gives a stage with its id, but without field and music.
    /// </summary>
    public static Stage Stage(string questId)
    {
        var quest = Rows.QuestMasterMap.GetValueOrDefault(questId);
        return new()
        {
            Id = questId,
            FieldId = quest?.field_id,
            BgmId = quest?.bgm_id,
        };
    }

    /// <summary>A player with his characters. Positions count only the characters that are there.</summary>
    public BattleUser User(BattleGetInfoPartyResponseData entry, int partyIndex, bool isMyUser)
    {
        // Read before the characters, because each of them looks for its own entry in this list.
        var flashes = (entry.skill_flash ?? [])
            .Select(flash => new BattleSkillFlashData(flash.character_id, flash.wave_index, flash.hit_skill_id))
            .ToList();
        // Empty places are dropped before the numbering: of A, an empty one and B, A gets 0 and B
        // gets 1. The index goes into the character's id and decides who stands in front, so
        // filtering later would change both.
        var characters = (entry.characters ?? [])
            .Where(row => !string.IsNullOrEmpty(row?.character_id))
            .Select((row, index) => Character(row, entry.user_id, flashes, index))
            .ToArray();
        // IsNpc is true for everybody at first, people included. Who really is a helper shows in
        // IsHelper, and real players have to be switched with PlayHimself where that matters.
        var user = new BattleUser
        {
            PartyIndex = partyIndex,
            Name = entry.name,
            Id = entry.user_id,
            BattleCharacters = characters,
            IsNpc = true,
            IsHelper = entry.npc,
            IsGuildMember = entry.guild,
            IsFriend = entry.friend,
            IsXBoost = entry.xboost,
            WarpMaterialInfo = WarpMaterials(entry.warp_materials),
            IsActive = true,
            IsLevelSync = entry.sync,
            Rank = entry.rank,
            IsMyUser = isMyUser,
        };
        Settle(user, characters);
        return user;
    }

    /// <summary>Puts the players into the battle. Changes of the front character count only when the player himself made them.</summary>
    public static BattleParty Join(BattleData battle, List<BattleUser> users)
    {
        // Each call adds another handler, so joining the same users twice would count every change
        // twice. BattleMyScore is read when the change happens, so a score set later still counts.
        foreach (var user in users)
            user.OnCharacterChanged += (changed, _, isAuto) =>
            {
                if (!isAuto && changed.Id == battle.MyUserId)
                    battle.BattleMyScore?.IncrCharacterChangeCount();
            };
        var party = new BattleParty(BattleUtility.USER_PARTY_ID, users, 0);
        // The links are needed both ways: the party knows its users from the constructor, but a
        // user learns of his party only here. The same holds for party and battle below.
        foreach (var user in users)
            user.SetBattleParty(party);
        battle.SetBattleParty(party);
        party.SetBattleData(battle);
        return party;
    }

    /// <summary>
    /// Needs battle.Party, so Join must have run. Missing waves give an empty array, and a wave
    /// without enemies an empty party.
    /// </summary>
    public Wave[] Waves(BattleData battle, string questId, BattleGetInfoWaveResponseData[]? waves)
    {
        var quest = Rows.QuestMasterMap.GetValueOrDefault(questId);
        return
        [
            .. (waves ?? []).Select(
                (entry, index) =>
                {
                    // ToList builds the enemies once. They are gone through several times below,
                    // and with a lazy query each pass would make new ones without party or
                    // changes.
                    var enemies = (entry.enemies ?? [])
                        .Select((enemy, place) => Enemy(battle.Party.BattlePartyScore, enemy, index, place))
                        .ToList();
                    // Whoever changes may look at the other side.
                    var party = new BattleParty(BattleUtility.GetEnemyPartyId(index), enemies, index).SetBattleData(battle);
                    // Has to precede the changes, whose triggers are resolved against living
                    // characters and may need the way from an enemy to its party and battle.
                    foreach (var enemy in enemies)
                        enemy.SetBattleParty(party);
                    if (EnemiesChange)
                        foreach (var character in enemies.SelectMany(enemy => enemy.BattleCharacters))
                            character.EnemyStatusChangeTriggerDataList = Changes(character);
                    // The music is matched by the wave's position in the quest; a quest that is
                    // unknown or has fewer waves leaves it null.
                    var wave = new Wave
                    {
                        EnemyGrade = Utility.EnemyGradeStringToEnum(entry.grade),
                        BgmId = quest?.wave?.ElementAtOrDefault(index)?.bgm_id,
                    };
                    wave.SetEnemyParty(battle, party);
                    return wave;
                }
            ),
        ];
    }

    /// <summary>
    /// Joins what the server says about this character, such as level, gear and parameters, with
    /// what the master row says about its kind. Index must be the position among the characters
    /// that are there, as User counts it.
    /// </summary>
    BattleCharacter Character(BattleGetInfoCharactersResponseData entry, string userId, List<BattleSkillFlashData> flashes, int index)
    {
        // The indexer throws on an unknown id, so a character missing from the local data stops
        // the building here instead of going on half filled.
        var row = Rows.CharacterMasterMap[entry.character_id];
        var character = new BattleCharacter
        {
            Id = BattleUtility.GetUserBattleCharacterId(userId, index),
            Index = index,
            Level = entry.level,
            LimitBreak = entry.limit_break,
            CharacterId = entry.character_id,
            Name = row.name,
            Gender = Utility.GenderStringToEnum(row.gender),
            Race = Utility.RaceStringToEnum(row.race),
            Rarity = Utility.RarityStringToEnum(row.rarity),
            Attribute = Utility.AttributeStringToEnum(row.attribute),
            PassiveSkill = Skill(entry.passive_skill?.skill_id, entry.passive_skill?.level),
            SpecialAttack = Skill(entry.special_attack?.skill_id, entry.special_attack?.level),
            AttackSpecialtyWeapon = row.specialty_weapon is null
                ? WeaponCategory.NONE
                : Utility.WeaponCategoryStringToEnum(row.specialty_weapon.attack),
            DefenseSpecialtyWeapon = row.specialty_weapon is null
                ? WeaponCategory.NONE
                : Utility.WeaponCategoryStringToEnum(row.specialty_weapon.defense),
            SpecialtySkill = Utility.SkillCategoryStringToEnum(row.specialty_skill),
            AssetId = row.asset_id,
            AttackWeapon = Weapon(entry.weapon?.attack),
            DefenseWeapon = Weapon(entry.weapon?.defense?.As<BattleGetInfoAttackResponseData>()),
            AccessoryWeapon = Weapon(entry.weapon?.accessory?.As<BattleGetInfoAttackResponseData>()),
            BioWeapon = Weapon(entry.weapon?.bio?.As<BattleGetInfoAttackResponseData>()),
            ChainSkill = Chain(entry),
            ChargeSkill = Charge(entry, Utility.SkillCategoryStringToEnum(row.specialty_skill)),
            SkillFlash = flashes.Find(flash => flash.CharacterId == entry.character_id),
            BreakThreshold = -1,
            JammingResist = Resist(row.jamming_resist),
            DebuffResist = Resist(row.debuff_resist),
            BuffClenseResist = row.buff_cleanse_resist,
            DebuffIncreaseResist = row.debuff_resist?.debuff_increase ?? 0,
            CooldownIncreaseResist = row.cooldown_increase_resist,
            SkeletonType = row.skeleton_type,
            EffectWeaponAssetId = WeaponAsset(row.effect_weapon_id),
            VoiceId = row.voice_id,
        };
        // Usually only index 0 stands in front, and the others start with the SP of the back. With
        // AllInFront, the characters at 1 and 2 start like the one at 0.
        var isFront = AllInFront || index == 0;
        character.InitParam(
            Parameter(entry.param),
            isFront,
            isFront ? VeltoConfig.INGAME_FRONT_DEFAULT_SP : VeltoConfig.INGAME_DEFAULT_SP,
            BackRate,
            Kp
        );
        character.InitBattleActionState();
        return character;
    }

    /// <summary>
    /// Wave and place form the ids of both the enemy and its user, so the pair must be unique
    /// within a battle. An unknown enemy id throws, while a missing AI or empty skills are only
    /// logged and the enemy is built all the same.
    /// </summary>
    BattleUser Enemy(BattlePartyScore score, BattleGetInfoEnemiesResponseData entry, int wave, int place)
    {
        var row = Rows.EnemyMasterMap[entry.enemy_id];
        // A row without an AI id is kept away from the lookup, as a dictionary throws on a null
        // key.
        var ai = row.enemy_ai_id is null ? null : Rows.EnemyAiMasterMap.GetValueOrDefault(row.enemy_ai_id);
        if (ai is null)
            Log.Error($"enemyAi is null or empty!! enemyId : {entry.enemy_id} enemyAiId : {row.enemy_ai_id}");
        var skills = Utility.CreateEnemySkillList(row, entry.level);
        if (skills is not { Length: > 0 })
            Log.Error($"EnemySkillSets is null or empty ! enemyId : {entry.enemy_id}");
        // The ratios for changing state stay null if the mode doesn't let enemies change or the
        // row lists none, so null means that the enemy never changes this way.
        var character = new BattleCharacter
        {
            Id = BattleUtility.GetEnemyBattleCharacterId(wave, place),
            CharacterId = entry.enemy_id,
            Name = row.name,
            Race = Utility.RaceStringToEnum(row.race),
            Attribute = Utility.AttributeStringToEnum(row.attribute),
            Level = entry.level,
            EnemyIndex = place,
            EnemyGrade = Utility.EnemyGradeStringToEnum(row.grade),
            EnemySize = Utility.EnemySizeStringToEnum(row.size),
            AssetId = row.asset_id,
            EnemyAiId = row.enemy_ai_id,
            EnemyAi = ai,
            BreakThreshold = row.break_point,
            // The same resistances as characters have, under names of their own.
            JammingResist = Resist(row.jamming_resist?.As<CharacterJammingResistMasterResponseData>()),
            DebuffResist = Resist(row.debuff_resist?.As<CharacterDebuffResistMasterResponseData>()),
            BuffClenseResist = row.buff_cleanse_resist,
            DebuffIncreaseResist = row.debuff_resist?.debuff_increase ?? 0,
            SkeletonType = row.skeleton_type,
            VoiceId = row.voice_id,
            EffectWeaponAssetId = WeaponAsset(row.weapon?.special),
            AttackWeaponAssetId = WeaponAsset(row.weapon?.normal),
            EnemySkillSets = skills,
            DropRewards = [.. Works.RewardDataManager.GetRewardList(entry.rewards)],
            ChangeStateHpRatios =
                EnemiesChange && row.change_state_hp_ratio is { Count: > 0 } ratios
                    ? [.. ratios.Select(Utility.ConvertFloatRateCommonSettings)]
                    : null,
        };
        if (EnemiesShine)
        {
            character.Aura = row.aura;
            character.ThumbAssetId = row.thumb_asset_id;
        }
        character.InitBattleActionState();
        // Unlike a player's character, the enemy gets its parameters from the local data by id and
        // level and not from the answer. It always counts as standing in front.
        character.InitParam(
            Utility.GetEnemyParameter(entry.enemy_id, entry.level),
            true,
            VeltoConfig.INGAME_FRONT_DEFAULT_SP,
            BackRate,
            Kp
        );
        // Here the blows that an enemy takes become the players' score. Both damage handlers run
        // for each blow, in the order in which they are added.
        character.OnBreaked += score.IncrBreakCount;
        character.OnDamaged += score.AddDamage;
        character.OnDamaged += score.SetDamage;

        // An enemy is wrapped in a user of its own, so parties, aiming and AI can treat both sides
        // alike.
        var user = new BattleUser
        {
            PartyIndex = place,
            Name = row.name,
            Id = BattleUtility.GetEnemyUserId(wave, place),
            BattleCharacters = [character],
            IsHelper = true,
            IsNpc = true,
            IsActive = true,
        };
        Settle(user, user.BattleCharacters);
        return user;
    }

    /// <summary>
    /// Shared by players and enemies. The first character becomes the active one, and a user
    /// without characters gets none. The status starts at NONE; callers that know better set it
    /// afterwards. The characters learn their user last, since he had to be built with them.
    /// </summary>
    static void Settle(BattleUser user, BattleCharacter[] characters)
    {
        if (characters.Length > 0)
            user.SetActiveBattleCharacter(characters[0]);
        user.InitAuto();
        user.SetBattleUserStatus(BattleUserStatus.NONE);
        foreach (var character in characters)
            character.SetBattleUser(user);
    }

    /// <summary>
    /// Null if the enemy has no changes. Ids without a master row come out of the lookup as null
    /// and are dropped by OfType: three ids of which one is unknown give two entries. Missing
    /// triggers become an empty array.
    /// </summary>
    static EnemyStatusChangeTriggerData[]? Changes(BattleCharacter character) =>
        Rows.EnemyMasterMap.GetValueOrDefault(character.CharacterId)?.enemy_status_change_ids is not { Count: > 0 } ids
            ? null
            :
            [
                .. ids.Select(Rows.EnemyStatusChangeMasterMap.GetValueOrDefault)
                    .OfType<EnemyStatusChangeMasterResponseData>()
                    .Select(row => new EnemyStatusChangeTriggerData
                    {
                        id = row.enemy_status_change_id,
                        data = new(
                            row.physical_attack_rate,
                            row.physical_defense_rate,
                            row.magic_attack_rate,
                            row.magic_defense_rate,
                            row.critical_rate,
                            row.speed_rate
                        ),
                        triggers =
                        [
                            .. (row.triggers ?? []).Select(trigger => BattleUtility.GetTriggerDataFromAliveCharacters(trigger, character)),
                        ],
                    }),
            ];

    /// <summary>
    /// Effects of the same type don't add up, the later one replaces the earlier: 10 and then 20
    /// leave the rate made of 20. Types that convert to NONE are left out.
    /// </summary>
    static Dictionary<WarpMaterialEffectType, double> WarpMaterials(BattleGetInfoWarpMaterialsResponseData[]? materials)
    {
        var effects = new Dictionary<WarpMaterialEffectType, double>();
        foreach (var material in materials ?? [])
            if (Utility.WarpMaterialEffectTypeStringToEnum(material.effect_type) is not WarpMaterialEffectType.NONE and var type)
                effects[type] = Utility.ConvertRateCommonSettings(material.effect_value);
        return effects;
    }

    ChainSkillData[] Chain(BattleGetInfoCharactersResponseData entry)
    {
        // A missing chain has no length and so doesn't fit either. If the deck holds five and only
        // four come, the error is logged, and then WholeChainsOnly gives an empty chain, while
        // otherwise the four are kept.
        var fits = entry.chain_set?.Length == VeltoCommonSetting.deck.DECK_CHAIN_SET_MAX_COUNT;
        if (!fits)
            Log.Error("chain set is faild! characterId : " + entry.character_id);
        return !fits && WholeChainsOnly
            ? []
            : [.. (entry.chain_set ?? []).Select(gear => new ChainSkillData(Skill(gear.skill_id, gear.level), gear.level))];
    }

    /// <summary>
    /// Empty places and unknown skills fall out before the numbering, so Index has no gaps: a
    /// skill, an empty place and a skill get 0 and 1. It is therefore not the place in the deck.
    /// </summary>
    ChargeSkillData[] Charge(BattleGetInfoCharactersResponseData entry, SkillCategory specialty) =>
        [
            .. (entry.charge_set ?? [])
                .Select(gear => Skill(gear?.skill_id, gear?.level))
                .OfType<SkillData>()
                .Select(
                    (skill, index) =>
                    {
                        // A skill of the character's specialty recovers at its own rate. The time
                        // is changed on the SkillData before ChargeSkillData is made of it, so the
                        // charge skill starts out with the adjusted value.
                        if (skill.Category == specialty)
                            skill.CooldownTime = Works.UserSkillDataManager.CalculateSpecialtyCharacterCoolDownValue(skill.CooldownTime);
                        return new ChargeSkillData(skill) { Index = index };
                    }
                ),
        ];

    /// <summary>
    /// An empty place gives null, and a skill without a level counts as level 1.
    /// </summary>
    static SkillData? Skill(string? id, int? level) => id is null ? null : Utility.GetSkillDataFromMaster(id, level ?? 1);

    /// <summary>
    /// Null for no weapon as well as for one that the local data doesn't know.
    /// </summary>
    static string? WeaponAsset(string? weaponId) => weaponId is null ? null : Rows.WeaponMasterMap.GetValueOrDefault(weaponId)?.asset_id;

    /// <summary>Strong as the server says, whatever its level would make of it here.</summary>
    static UserWeaponData? Weapon(BattleGetInfoAttackResponseData? entry)
    {
        if (entry is null)
            return null;
        var weapon = Utility.GetUserWeaponData(
            entry.weapon_id,
            entry.level,
            entry.evolution,
            null,
            entry.passive_skill?.skill_id,
            entry.passive_skill?.level ?? 1,
            0
        );
        // Replaces the parameters that GetUserWeaponData worked out. If the answer brings none,
        // Parameter gives an empty set, so the local values don't come back. Without a weapon
        // nothing is assigned.
        weapon?.Param = Parameter(entry.param);
        return weapon;
    }

    /// <summary>
    /// Only Critical is converted to a rate; the others are taken as sent. Missing parameters give
    /// a default set instead of null, so InitParam can rely on having one.
    /// </summary>
    static ParameterData Parameter(BattleGetInfoParamResponseData? param) =>
        param is null
            ? new()
            : new()
            {
                Hp = param.hp,
                PhysicalAttack = param.physical_attack,
                PhysicalDefense = param.physical_defense,
                MagicAttack = param.magic_attack,
                MagicDefense = param.magic_defense,
                Speed = param.speed,
                Critical = Utility.ConvertRateCommonSettings(param.critical),
            };

    /// <summary>
    /// The arguments go by position, so their order must match the constructor, and two swapped
    /// resistances would not be noticed by the compiler. No row means the empty set and not null.
    /// </summary>
    static JammingResist Resist(CharacterJammingResistMasterResponseData? row) =>
        row is null
            ? JammingResist.EmptySet()
            : new(
                row.baseline,
                row.blind,
                row.poison,
                row.paralysis,
                row.confusion,
                row.curse,
                row.special_seal,
                row.charge_skill_seal,
                row.charge_and_special_seal,
                row.faint,
                row.frozen,
                row.dizzy,
                row.burn,
                row.charm,
                0,
                row.break_increase
            );

    static DebuffResist Resist(CharacterDebuffResistMasterResponseData? row) =>
        row is null
            ? DebuffResist.EmptySet()
            : new(
                row.baseline,
                row.physical_attack_down,
                row.magic_attack_down,
                row.physical_defense_down,
                row.magic_defense_down,
                row.speed_down,
                row.parameter_down,
                row.jamming_resist_down,
                row.special_delay,
                row.score_bonus_up,
                row.debuff_resist_down
            );
}
