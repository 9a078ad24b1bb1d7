/*
 * Gives game code read-only, upper-case access to the common settings. Each group derives from
 * CommonSettingGroup and wraps one record from CommonSetting; a property's name is its field's
 * name in upper case. UpdateData replaces the wrapped record, and since the properties compute
 * their value on each read and store nothing, the next read already shows the new data. Callers
 * can therefore keep a group for good, but until its first update it answers from an empty record.
 */
namespace Velto;

/// <summary>A group of the server's settings. It stays the same object for the whole run; updates change what it reads from.</summary>
public abstract class CommonSettingGroup<T>
    where T : ApiRecord, new()
{
    /// <summary>
    /// Starts as an empty record and not as null, so properties can be read before any data has
    /// arrived. The record's fields have no initializers, so such an early read gives 0, false, or
    /// null for strings and lists. The private setter leaves UpdateData as the only way to replace
    /// it, even for the derived groups.
    /// </summary>
    protected T From { get; private set; } = new();

    /// <summary>
    /// Swaps the reference and copies nothing, so later changes to the passed record show through
    /// the properties. It must not be null: the value isn't checked, and the next property read
    /// would throw. Example: after an update with max_stamina 120, MAX_STAMINA gives 120 on the
    /// next read, while an int a caller saved earlier keeps the old value.
    /// </summary>
    internal void UpdateData(T from) => From = from;
}

/// <summary>
/// Each property reads From anew, so two reads with an update between them can come from different
/// records. Read values that belong together in one go.
/// </summary>
public sealed class CommonSettingBattle : CommonSettingGroup<CommonSettingBattleMasterResponseData>
{
    public int CONTINUE_CONSUMPTION_STONE => From.continue_consumption_stone;
    public int NEAR_HUNT_SCORE => From.near_hunt_score;
    public int WARP_XBOOST_RATE => From.warp_xboost_rate;
    public int BATTLE_SCORE_HIDE_BOSS_HP_PERCENT => From.battle_score_hide_boss_hp_percent;
    public int HUNT_ENTRY_TIME => From.hunt_entry_time;
}

public sealed class CommonSettingCharacter : CommonSettingGroup<CommonSettingCharacterMasterResponseData>
{
    /// <summary>
    /// Null until the first update, as are the lists below.
    /// </summary>
    public string MAIN_CHARACTER_ID => From.main_character_id;
    public int MAX_LIMIT_BREAK => From.max_limit_break;
    /// <summary>
    /// A view of the record's own list, not a copy. A caller that holds on to it keeps the old list
    /// after an update, since UpdateData brings in a new record; fetch the property again to see
    /// new levels. Before the first update it is null, so indexing or counting it throws.
    /// </summary>
    public IReadOnlyList<int> MAX_LEVEL_R => From.max_level_r;
    public IReadOnlyList<int> MAX_LEVEL_SR => From.max_level_sr;
    public IReadOnlyList<int> MAX_LEVEL_SSR => From.max_level_ssr;
    public IReadOnlyList<int> LIMIT_BREAK_GOLD_COST_R => From.limit_break_gold_cost_r;
    public IReadOnlyList<int> LIMIT_BREAK_GOLD_COST_SR => From.limit_break_gold_cost_sr;
    public IReadOnlyList<int> LIMIT_BREAK_GOLD_COST_SSR => From.limit_break_gold_cost_ssr;
}

public sealed class CommonSettingChat : CommonSettingGroup<CommonSettingChatMasterResponseData>
{
    public int MAX_PUBLIC_TOPIC => From.max_public_topic;
    public int MAX_GROUP_TOPIC => From.max_group_topic;
    public int MAX_DISPLAY_NUMBER => From.max_display_number;
    public int MAX_DIRECT_TOPIC => From.max_direct_topic;
    public int MAX_DIRECT_STOCK_NUMBER => From.max_direct_stock_number;
    /// <summary>
    /// Comes from the chat record. CommonSettingGuild has a property of the same name with its own
    /// value, so check which group a caller uses.
    /// </summary>
    public int MAX_GROUP_MEMBER => From.max_group_member;
    /// <summary>
    /// The three prefixes are null before the first update, and string.StartsWith throws on a null
    /// argument.
    /// </summary>
    public string HELP_PREFIX => From.help_prefix;
    public string GROUP_PREFIX => From.group_prefix;
    public string GUILD_PREFIX => From.guild_prefix;
}

public sealed class CommonSettingCommon : CommonSettingGroup<CommonSettingCommonMasterResponseData>
{
    /// <summary>
    /// Is 0 until the first update, so an integer division by it before then throws
    /// DivideByZeroException.
    /// </summary>
    public int DOUBLE_TO_INT_RATE => From.double_to_int_rate;
}

public sealed class CommonSettingDate : CommonSettingGroup<CommonSettingDateMasterResponseData>
{
    /// <summary>
    /// Not the same value as CommonSettingHappyBox.START_TIME_OF_DAY, which reads another record.
    /// </summary>
    public int START_TIME_OF_DAY => From.start_time_of_day;
}

public sealed class CommonSettingDeck : CommonSettingGroup<CommonSettingDeckMasterResponseData>
{
    /// <summary>
    /// These are limits to compare against; the group itself enforces none of them. Before the
    /// first update they are 0, which would leave no room for any deck.
    /// </summary>
    public int DECK_MAX_COUNT => From.deck_max_count;
    public int DECK_CHARACTER_MAX_COUNT => From.deck_character_max_count;
    public int DECK_CHAIN_SET_MAX_COUNT => From.deck_chain_set_max_count;
    public int DECK_CHARGE_SET_MAX_COUNT => From.deck_charge_set_max_count;
}

public sealed class CommonSettingPallo : CommonSettingGroup<CommonSettingPalloMasterResponseData>
{
    /// <summary>
    /// Take the address, port and SSL flag together when opening a connection. An update replaces
    /// all of them at once, but a connection made from earlier values doesn't notice it.
    /// </summary>
    public string URL => From.url;
    public bool USESSL => From.useSsl;
    public int PORT => From.port;
    public string APPID => From.appId;
}

/// <summary>
/// Shares property names with CommonSettingPallo but no common type for them, so code can't treat
/// the two as one kind of endpoint.
/// </summary>
public sealed class CommonSettingWhisko : CommonSettingGroup<CommonSettingWhiskoMasterResponseData>
{
    public string URL => From.url;
    public int PORT => From.port;
}

public sealed class CommonSettingGuild : CommonSettingGroup<CommonSettingGuildMasterResponseData>
{
    public int MAX_GROUP_MEMBER => From.max_group_member;
    public int MAX_SUB_LEADER_MEMBER => From.max_sub_leader_member;
    public int CREATE_CONDITION_RANK => From.create_condition_rank;
    public int CREATE_COST_GOLD => From.create_cost_gold;
    public int MAX_PENDING_COUNT => From.max_pending_count;
    public int MAX_OPERATE_GUILD_COUNT => From.max_operate_guild_count;
    public int MAX_OPERATE_USER_COUNT => From.max_operate_user_count;
    public int LIST_GUILD_COUNT => From.list_guild_count;
    /// <summary>
    /// The rates are passed on as they came, without clamping the initial one to the minimum and
    /// maximum.
    /// </summary>
    public int INIT_TAX_RATE => From.init_tax_rate;
    public int MINIMUM_TAX_RATE => From.minimum_tax_rate;
    public int MAXIMUM_TAX_RATE => From.maximum_tax_rate;
    /// <summary>
    /// Stays a long to match the field. Changing it to int would need a cast and could lose the
    /// upper bits.
    /// </summary>
    public long AUTO_PROMOTE_INTERVAL_TIME => From.auto_promote_interval_time;
    public int SEARCH_ID_CHARACTER_COUNT => From.search_id_character_count;
    public int LIST_GUILD_CONDITION_TIME => From.list_guild_condition_time;
    public int REJOIN_INTERVAL_TIME => From.rejoin_interval_time;
    /// <summary>
    /// The only list of longs among the groups; the others hold ints.
    /// </summary>
    public IReadOnlyList<long> XBOOST_INIT_STARTS => From.xboost_init_starts;
    public int XBOOST_INTERVAL_TIME => From.xboost_interval_time;
    public int XBOOST_TERM => From.xboost_term;
    public long NAME_INTERVAL_TIME => From.name_interval_time;
}

public sealed class CommonSettingVessa : CommonSettingGroup<CommonSettingVessaMasterResponseData>
{
    public int VERSION => From.version;
}

public sealed class CommonSettingParameter : CommonSettingGroup<CommonSettingParameterMasterResponseData>
{
    /// <summary>
    /// Five sets of five coefficients follow, in the order character, attack, defense, accessory,
    /// bio. The names differ by one word only, so a slip between sets still compiles: compare both
    /// sides of the arrow when editing.
    /// </summary>
    public int SPECIALTY_WEAPON_RATE => From.specialty_weapon_rate;
    public int CHARACTER_COEFFICIENT_HP => From.character_coefficient_hp;
    public int CHARACTER_COEFFICIENT_PHYSICAL_ATTACK => From.character_coefficient_physical_attack;
    public int CHARACTER_COEFFICIENT_PHYSICAL_DEFENSE => From.character_coefficient_physical_defense;
    public int CHARACTER_COEFFICIENT_MAGIC_ATTACK => From.character_coefficient_magic_attack;
    public int CHARACTER_COEFFICIENT_MAGIC_DEFENSE => From.character_coefficient_magic_defense;
    public int WEAPON_ATTACK_COEFFICIENT_HP => From.weapon_attack_coefficient_hp;
    public int WEAPON_ATTACK_COEFFICIENT_PHYSICAL_ATTACK => From.weapon_attack_coefficient_physical_attack;
    public int WEAPON_ATTACK_COEFFICIENT_PHYSICAL_DEFENSE => From.weapon_attack_coefficient_physical_defense;
    public int WEAPON_ATTACK_COEFFICIENT_MAGIC_ATTACK => From.weapon_attack_coefficient_magic_attack;
    public int WEAPON_ATTACK_COEFFICIENT_MAGIC_DEFENSE => From.weapon_attack_coefficient_magic_defense;
    public int WEAPON_DEFENSE_COEFFICIENT_HP => From.weapon_defense_coefficient_hp;
    public int WEAPON_DEFENSE_COEFFICIENT_PHYSICAL_ATTACK => From.weapon_defense_coefficient_physical_attack;
    public int WEAPON_DEFENSE_COEFFICIENT_PHYSICAL_DEFENSE => From.weapon_defense_coefficient_physical_defense;
    public int WEAPON_DEFENSE_COEFFICIENT_MAGIC_ATTACK => From.weapon_defense_coefficient_magic_attack;
    public int WEAPON_DEFENSE_COEFFICIENT_MAGIC_DEFENSE => From.weapon_defense_coefficient_magic_defense;
    public int WEAPON_ACCESSORY_COEFFICIENT_HP => From.weapon_accessory_coefficient_hp;
    public int WEAPON_ACCESSORY_COEFFICIENT_PHYSICAL_ATTACK => From.weapon_accessory_coefficient_physical_attack;
    public int WEAPON_ACCESSORY_COEFFICIENT_PHYSICAL_DEFENSE => From.weapon_accessory_coefficient_physical_defense;
    public int WEAPON_ACCESSORY_COEFFICIENT_MAGIC_ATTACK => From.weapon_accessory_coefficient_magic_attack;
    public int WEAPON_ACCESSORY_COEFFICIENT_MAGIC_DEFENSE => From.weapon_accessory_coefficient_magic_defense;
    public int WEAPON_BIO_COEFFICIENT_HP => From.weapon_bio_coefficient_hp;
    public int WEAPON_BIO_COEFFICIENT_PHYSICAL_ATTACK => From.weapon_bio_coefficient_physical_attack;
    public int WEAPON_BIO_COEFFICIENT_PHYSICAL_DEFENSE => From.weapon_bio_coefficient_physical_defense;
    public int WEAPON_BIO_COEFFICIENT_MAGIC_ATTACK => From.weapon_bio_coefficient_magic_attack;
    public int WEAPON_BIO_COEFFICIENT_MAGIC_DEFENSE => From.weapon_bio_coefficient_magic_defense;
}

public sealed class CommonSettingPhrase : CommonSettingGroup<CommonSettingPhraseMasterResponseData>
{
    /// <summary>
    /// Must match the field's spelling, since the expression names it directly.
    /// </summary>
    public int RESCURE => From.rescure;
}

public sealed class CommonSettingQuest : CommonSettingGroup<CommonSettingQuestMasterResponseData>
{
    public int RECOMMEND_INTERVAL => From.recommend_interval;
    /// <summary>
    /// The two quest ids are null, not empty, before the first update, so compare them with == and
    /// don't call methods on them that early.
    /// </summary>
    public string REVIEW_QUEST_ID => From.review_quest_id;
    public string LAST_MAIN_QUEST_ID => From.last_main_quest_id;
    public int FREE_KEY_QUEST_INTERVAL => From.free_key_quest_interval;
    public int MAP_RECOMMEND_VISIBLE_CONDITION_CHAPTER => From.map_recommend_visible_condition_chapter;
}

public sealed class CommonSettingSkill : CommonSettingGroup<CommonSettingSkillMasterResponseData>
{
    public int ACTIVE_SKILL_MAX_LEVEL => From.active_skill_max_level;
    public int AUTO_SKILL_MAX_LEVEL_N => From.auto_skill_max_level_n;
    public int AUTO_SKILL_MAX_LEVEL_R => From.auto_skill_max_level_r;
    public int AUTO_SKILL_MAX_LEVEL_SR => From.auto_skill_max_level_sr;
    public int AUTO_SKILL_MAX_LEVEL_SSR => From.auto_skill_max_level_ssr;
    /// <summary>
    /// Pick the list by the rarity of the material, but NECESSARY_POINT_AUTO_SKILL_UP for the
    /// points needed, which has no split by rarity.
    /// </summary>
    public IReadOnlyList<int> MATERIAL_POINT_AUTO_SKILL_UP_N => From.material_point_auto_skill_up_n;
    public IReadOnlyList<int> MATERIAL_POINT_AUTO_SKILL_UP_R => From.material_point_auto_skill_up_r;
    public IReadOnlyList<int> MATERIAL_POINT_AUTO_SKILL_UP_SR => From.material_point_auto_skill_up_sr;
    public IReadOnlyList<int> MATERIAL_POINT_AUTO_SKILL_UP_SSR => From.material_point_auto_skill_up_ssr;
    public IReadOnlyList<int> NECESSARY_POINT_AUTO_SKILL_UP => From.necessary_point_auto_skill_up;
    /// <summary>
    /// There are two default skills, one physical and one magic, and nothing here chooses between
    /// them; the caller does.
    /// </summary>
    public string DEFAULT_PHYSICAL_SKILL_ID => From.default_physical_skill_id;
    public string DEFAULT_MAGIC_SKILL_ID => From.default_magic_skill_id;
}

public sealed class CommonSettingTutorialTweet : CommonSettingGroup<CommonSettingTutorialTweetMasterResponseData>
{
    /// <summary>
    /// False until the first update, so a check made too early reads as switched off.
    /// CommonSettingMigrationCode.ENABLE behaves the same way but is a separate switch.
    /// </summary>
    public bool ENABLE => From.enable;
    public int STONE => From.stone;
}

public sealed class CommonSettingUser : CommonSettingGroup<CommonSettingUserMasterResponseData>
{
    /// <summary>
    /// Is 0 before the first update, so a percentage worked out from it too early would divide by
    /// zero.
    /// </summary>
    public int MAX_STAMINA => From.max_stamina;
    public int MAX_RANK => From.max_rank;
    public int STAMINA_RECOVERY_UNIT => From.stamina_recovery_unit;
    public int STAMINA_RECOVERY_STONE_COST => From.stamina_recovery_stone_cost;
    public int CHANGE_NAME_INTERVAL => From.change_name_interval;
}

public sealed class CommonSettingWeapon : CommonSettingGroup<CommonSettingWeaponMasterResponseData>
{
    public int SKILL_TREE_RESET_UNIT_GOLD => From.skill_tree_reset_unit_gold;
    public int MAX_LIMIT_BREAK => From.max_limit_break;
    public int MAX_LIBERATION => From.max_liberation;
    public int MAX_EVOLUTION => From.max_evolution;
    /// <summary>
    /// Weapons have an N list, which CommonSettingCharacter lacks. As there, these are live
    /// references to the record's lists and are null before the first update.
    /// </summary>
    public IReadOnlyList<int> MAX_LEVEL_N => From.max_level_n;
    public IReadOnlyList<int> MAX_LEVEL_R => From.max_level_r;
    public IReadOnlyList<int> MAX_LEVEL_SR => From.max_level_sr;
    public IReadOnlyList<int> MAX_LEVEL_SSR => From.max_level_ssr;
    public IReadOnlyList<int> LIMIT_BREAK_GOLD_COST_N => From.limit_break_gold_cost_n;
    public IReadOnlyList<int> LIMIT_BREAK_GOLD_COST_R => From.limit_break_gold_cost_r;
    public IReadOnlyList<int> LIMIT_BREAK_GOLD_COST_SR => From.limit_break_gold_cost_sr;
    public IReadOnlyList<int> LIMIT_BREAK_GOLD_COST_SSR => From.limit_break_gold_cost_ssr;
    /// <summary>
    /// One int for each rarity, so unlike the limit break costs it takes no index.
    /// </summary>
    public int EVOLUTION_GOLD_COST_N => From.evolution_gold_cost_n;
    public int EVOLUTION_GOLD_COST_R => From.evolution_gold_cost_r;
    public int EVOLUTION_GOLD_COST_SR => From.evolution_gold_cost_sr;
    public int EVOLUTION_GOLD_COST_SSR => From.evolution_gold_cost_ssr;
    public int DISSOLVE_GOLD_PRICE_N => From.dissolve_gold_price_n;
    public int DISSOLVE_GOLD_PRICE_R => From.dissolve_gold_price_r;
    public int DISSOLVE_GOLD_PRICE_SR => From.dissolve_gold_price_sr;
    public int DISSOLVE_GOLD_PRICE_SSR => From.dissolve_gold_price_ssr;
}

public sealed class CommonSettingHappyBox : CommonSettingGroup<CommonSettingHappyBoxMasterResponseData>
{
    public int START_TIME_OF_DAY => From.start_time_of_day;
    public int PUSH_TIME => From.push_time;
}

public sealed class CommonSettingMigrationCode : CommonSettingGroup<CommonSettingMigrationCodeMasterResponseData>
{
    public bool ENABLE => From.enable;
}

public sealed class CommonSettingWarehouse : CommonSettingGroup<CommonSettingWarehouseMasterResponseData>
{
    /// <summary>
    /// Free and paid counts are kept apart and not summed here; a caller that wants the total adds
    /// them itself.
    /// </summary>
    public int FREE_COUNT => From.free_count;
    public int PAY_COUNT => From.pay_count;
    public int CAPACITY => From.capacity;
    public int PURCHASE_PRICE => From.purchase_price;
}

public sealed class CommonSettingLabyrinth : CommonSettingGroup<CommonSettingLabyrinthMasterResponseData>
{
    public int BATTLE_COUNT_LIMIT => From.battle_count_limit;
    /// <summary>
    /// Handed over as the raw int from the record. Any scaling is up to the code that applies it.
    /// </summary>
    public int SPECIAL_ATTACK_ADJUSTMENT => From.special_attack_adjustment;
}
