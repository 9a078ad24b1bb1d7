/*
 * Carries the settings shared by the whole game. Unlike the other tables, its data is one object
 * and not an array of rows, and that object has one nested record for each area, such as battle,
 * guild or weapon. Game code can read them through the classes in CommonSettingGroups, where each
 * record has a matching group with one property for each field. A new field thus needs a property
 * there as well before it can be read that way.
 */
namespace Velto;

[ApiRecord]
public sealed partial class CommonSettingMasterResponseDto
{
    /// <summary>
    /// A single object, so code that loops over the data array of other tables doesn't fit here.
    /// </summary>
    public CommonSettingMasterResponseData data;
    public string hash;
}

[ApiRecord]
public sealed partial class CommonSettingMasterResponseData
{
    /// <summary>
    /// Each of these records is the type argument of one CommonSettingGroup, which swaps it in
    /// whole through UpdateData.
    /// </summary>
    public CommonSettingBattleMasterResponseData battle;
    public CommonSettingCharacterMasterResponseData character;
    public CommonSettingChatMasterResponseData chat;
    public CommonSettingCommonMasterResponseData common;
    public CommonSettingDateMasterResponseData date;
    public CommonSettingDeckMasterResponseData deck;
    public CommonSettingPalloMasterResponseData pallo;
    public CommonSettingWhiskoMasterResponseData whisko;
    public CommonSettingGuildMasterResponseData guild;
    public CommonSettingVessaMasterResponseData vessa;
    public CommonSettingParameterMasterResponseData parameter;
    public CommonSettingPhraseMasterResponseData phrase;
    public CommonSettingQuestMasterResponseData quest;
    public CommonSettingSkillMasterResponseData skill;
    public CommonSettingTutorialTweetMasterResponseData tutorial_tweet;
    public CommonSettingUserMasterResponseData user;
    public CommonSettingWeaponMasterResponseData weapon;
    public CommonSettingHappyBoxMasterResponseData happy_box;
    public CommonSettingMigrationCodeMasterResponseData migration_code;
    public CommonSettingWarehouseMasterResponseData warehouse;
    public CommonSettingLabyrinthMasterResponseData labyrinth;
}

[ApiRecord]
public sealed partial class CommonSettingBattleMasterResponseData
{
    /// <summary>
    /// An amount of stones, as are stamina_recovery_stone_cost for users and stone for the tutorial
    /// tweet.
    /// </summary>
    public int continue_consumption_stone;
    public int near_hunt_score;
    public int warp_xboost_rate;
    public int battle_score_hide_boss_hp_percent;
    public int hunt_entry_time;
}

[ApiRecord]
public sealed partial class CommonSettingCharacterMasterResponseData
{
    public string main_character_id;
    public int max_limit_break;
    /// <summary>
    /// Characters have lists for R, SR and SSR only; weapons have a fourth set for N. Code shared
    /// by both must allow for the missing rarity.
    /// </summary>
    public List<int> max_level_r;
    public List<int> max_level_sr;
    public List<int> max_level_ssr;
    public List<int> limit_break_gold_cost_r;
    public List<int> limit_break_gold_cost_sr;
    public List<int> limit_break_gold_cost_ssr;
}

[ApiRecord]
public sealed partial class CommonSettingChatMasterResponseData
{
    public int max_public_topic;
    public int max_group_topic;
    public int max_display_number;
    public int max_direct_topic;
    public int max_direct_stock_number;
    /// <summary>
    /// The guild record has a max_group_member too. The two are separate values and may differ.
    /// </summary>
    public int max_group_member;
    public string help_prefix;
    public string group_prefix;
    public string guild_prefix;
}

[ApiRecord]
public sealed partial class CommonSettingCommonMasterResponseData
{
    public int double_to_int_rate;
}

[ApiRecord]
public sealed partial class CommonSettingDateMasterResponseData
{
    /// <summary>
    /// The happy box record has a field of the same name, held and updated separately.
    /// </summary>
    public int start_time_of_day;
}

[ApiRecord]
public sealed partial class CommonSettingDeckMasterResponseData
{
    public int deck_max_count;
    public int deck_character_max_count;
    public int deck_chain_set_max_count;
    public int deck_charge_set_max_count;
}

[ApiRecord]
public sealed partial class CommonSettingPalloMasterResponseData
{
    /// <summary>
    /// The same url and port pair as the whisko record, with an SSL flag and an app id added. The
    /// fields useSsl and appId are in camel case, unlike the others, and their properties are
    /// USESSL and APPID, without an underscore.
    /// </summary>
    public string url;
    public bool useSsl;
    public int port;
    public string appId;
}

[ApiRecord]
public sealed partial class CommonSettingWhiskoMasterResponseData
{
    public string url;
    public int port;
}

[ApiRecord]
public sealed partial class CommonSettingGuildMasterResponseData
{
    public int max_group_member;
    public int max_sub_leader_member;
    public int create_condition_rank;
    public int create_cost_gold;
    public int max_pending_count;
    public int max_operate_guild_count;
    public int max_operate_user_count;
    public int list_guild_count;
    /// <summary>
    /// Three separate rates. Nothing here keeps the initial one between the minimum and the
    /// maximum, so that rests on the data.
    /// </summary>
    public int init_tax_rate;
    public int minimum_tax_rate;
    public int maximum_tax_rate;
    /// <summary>
    /// A long, as is name_interval_time, while the other interval times in this record are ints.
    /// Keep the width when passing it on, since a narrowing cast could cut the value.
    /// </summary>
    public long auto_promote_interval_time;
    public int search_id_character_count;
    public int list_guild_condition_time;
    public int rejoin_interval_time;
    /// <summary>
    /// A list of starts, while the interval and the term that go with the xboost are single ints
    /// shared by all of its entries.
    /// </summary>
    public List<long> xboost_init_starts;
    public int xboost_interval_time;
    public int xboost_term;
    public long name_interval_time;
}

[ApiRecord]
public sealed partial class CommonSettingVessaMasterResponseData
{
    public int version;
}

[ApiRecord]
public sealed partial class CommonSettingParameterMasterResponseData
{
    public int specialty_weapon_rate;
    /// <summary>
    /// The coefficients form five sets, for the character and for attack, defense, accessory and
    /// bio weapons. Each set has the same five stats: hp, physical attack and defense, magic attack
    /// and defense. With specialty_weapon_rate that makes 1 + 5 x 5 = 26 fields, so a new stat
    /// means five new fields here and five properties in CommonSettingParameter.
    /// </summary>
    public int character_coefficient_hp;
    public int character_coefficient_physical_attack;
    public int character_coefficient_physical_defense;
    public int character_coefficient_magic_attack;
    public int character_coefficient_magic_defense;
    public int weapon_attack_coefficient_hp;
    public int weapon_attack_coefficient_physical_attack;
    public int weapon_attack_coefficient_physical_defense;
    public int weapon_attack_coefficient_magic_attack;
    public int weapon_attack_coefficient_magic_defense;
    public int weapon_defense_coefficient_hp;
    public int weapon_defense_coefficient_physical_attack;
    public int weapon_defense_coefficient_physical_defense;
    public int weapon_defense_coefficient_magic_attack;
    public int weapon_defense_coefficient_magic_defense;
    public int weapon_accessory_coefficient_hp;
    public int weapon_accessory_coefficient_physical_attack;
    public int weapon_accessory_coefficient_physical_defense;
    public int weapon_accessory_coefficient_magic_attack;
    public int weapon_accessory_coefficient_magic_defense;
    public int weapon_bio_coefficient_hp;
    public int weapon_bio_coefficient_physical_attack;
    public int weapon_bio_coefficient_physical_defense;
    public int weapon_bio_coefficient_magic_attack;
    public int weapon_bio_coefficient_magic_defense;
}

[ApiRecord]
public sealed partial class CommonSettingPhraseMasterResponseData
{
    /// <summary>
    /// Read by CommonSettingPhrase.RESCURE, which has the same spelling; rename both together.
    /// </summary>
    public int rescure;
}

[ApiRecord]
public sealed partial class CommonSettingQuestMasterResponseData
{
    public int recommend_interval;
    public string review_quest_id;
    public string last_main_quest_id;
    public int free_key_quest_interval;
    public int map_recommend_visible_condition_chapter;
}

[ApiRecord]
public sealed partial class CommonSettingSkillMasterResponseData
{
    /// <summary>
    /// One cap for every active skill, while auto skills have one for each rarity from N to SSR.
    /// </summary>
    public int active_skill_max_level;
    public int auto_skill_max_level_n;
    public int auto_skill_max_level_r;
    public int auto_skill_max_level_sr;
    public int auto_skill_max_level_ssr;
    /// <summary>
    /// The points a material gives are split by rarity into four lists, but the points needed come
    /// from the one list necessary_point_auto_skill_up, whatever the rarity.
    /// </summary>
    public List<int> material_point_auto_skill_up_n;
    public List<int> material_point_auto_skill_up_r;
    public List<int> material_point_auto_skill_up_sr;
    public List<int> material_point_auto_skill_up_ssr;
    public List<int> necessary_point_auto_skill_up;
    public string default_physical_skill_id;
    public string default_magic_skill_id;
}

[ApiRecord]
public sealed partial class CommonSettingTutorialTweetMasterResponseData
{
    public bool enable;
    public int stone;
}

[ApiRecord]
public sealed partial class CommonSettingUserMasterResponseData
{
    public int max_stamina;
    public int max_rank;
    public int stamina_recovery_unit;
    public int stamina_recovery_stone_cost;
    public int change_name_interval;
}

[ApiRecord]
public sealed partial class CommonSettingWeaponMasterResponseData
{
    public int skill_tree_reset_unit_gold;
    /// <summary>
    /// Separate from the character record's max_limit_break; a change to one doesn't move the
    /// other.
    /// </summary>
    public int max_limit_break;
    public int max_liberation;
    public int max_evolution;
    public List<int> max_level_n;
    public List<int> max_level_r;
    public List<int> max_level_sr;
    public List<int> max_level_ssr;
    public List<int> limit_break_gold_cost_n;
    public List<int> limit_break_gold_cost_r;
    public List<int> limit_break_gold_cost_sr;
    public List<int> limit_break_gold_cost_ssr;
    /// <summary>
    /// Evolution costs and dissolve prices are one int for each rarity, while the limit break costs
    /// above are lists. Only the lists can differ from step to step within a rarity.
    /// </summary>
    public int evolution_gold_cost_n;
    public int evolution_gold_cost_r;
    public int evolution_gold_cost_sr;
    public int evolution_gold_cost_ssr;
    public int dissolve_gold_price_n;
    public int dissolve_gold_price_r;
    public int dissolve_gold_price_sr;
    public int dissolve_gold_price_ssr;
}

[ApiRecord]
public sealed partial class CommonSettingHappyBoxMasterResponseData
{
    public int start_time_of_day;
    public int push_time;
}

[ApiRecord]
public sealed partial class CommonSettingMigrationCodeMasterResponseData
{
    public bool enable;
}

[ApiRecord]
public sealed partial class CommonSettingWarehouseMasterResponseData
{
    public int free_count;
    public int pay_count;
    public int capacity;
    public int purchase_price;
}

[ApiRecord]
public sealed partial class CommonSettingLabyrinthMasterResponseData
{
    public int battle_count_limit;
    public int special_attack_adjustment;
}
