using System.Globalization;

namespace Velto;

/// <summary>Constants of the whole game; those of battles are in VeltoConfig.Battle.cs.</summary>
public static partial class VeltoConfig
{
    // ---- Base SDK, platform and API access
    public const string SETTING_ASSET_PATH = "QVX/PrdSettings";
    public const QVX.Environment QVX_ENV = QVX.Environment.Production;
    public const string USER_PLATFORM = "android";
    public static string SHARED_SECRET => DeploymentSettings.Get("SHARED_SECRET", "Rb8kTzq4WmXe");
    public const string BASIC_AUTH = "";
    public const int USER_TOKEN_EXPIRE_DAY = 100;

    // ---- Web pages, notices and contact
    public const string HELP_QA_URL = "/help-qa";
    public const string DECLARE_OF_FUND_SETTLEMENT_URL = "/help-terms3";
    public const string TERM_OF_APP_CURRENCY_SERVICE_URL = "/help-terms4";
    public const string DECLARE_OF_SPECIFIED_COMMERCIAL_TRANSACTIONS_LAW_URL = "/help-terms2-a";
    public const string HAPPY_BOX_HELP_GROUP_URL = "/happy_box";
    public const string HAPPY_BOX_NOTICE_ID = "happy_box_01";
    public const string GUILD_NOTICE_ID = "news-guild";
    public const string LABYRINTH_NOTICE_ID = "notice-labyrinth";

    /// <summary>Of the support and of the news, for whoever runs the game. What leads to an empty one is hidden.</summary>
    public static string CONTACT_MAILADDRESS => DeploymentSettings.Get("CONTACT_MAILADDRESS", "");
    public static string TWITTER_URL => DeploymentSettings.Get("TWITTER_URL", "");

    /// <summary>A guide for players, on a site of its own or, as here, among the game's pages.</summary>
    public static string GAMEWITH_URL => DeploymentSettings.Get("GAMEWITH_URL", VeltoUrlConfig.PAGE_URL + "/guide");

    // ---- Stores
    public const string APP_STORE_URL = "itms-apps://apps.velto.example/velto";
    public const string GOOGLEPLAY_STORE_URL = "market://details?id=example.velto";

    /// <summary>Empty where nobody has set one; then no button leads there.</summary>
    public static string DESKTOP_STORE_URL => DeploymentSettings.Get("STORE_URL", "");
    public static string PLATFORM_STORE_URL => DESKTOP_STORE_URL;
    public const string APP_STORE_NAME = "App Store";
    public const string GOOGLEPLAY_STORE_NAME = "Google Play";
    public static string DESKTOP_STORE_NAME => DeploymentSettings.Get("STORE_NAME", I18nHelper.Get("STORE_UNNAMED"));
    public static string PLATFORM_STORE_NAME => DESKTOP_STORE_NAME;

    // ---- Push service
    public static string PUSH_SERVICE_CREDENTIAL_ID => DeploymentSettings.Get("PUSH_SERVICE_CREDENTIAL_ID", "");
    public static string PUSH_SERVICE_APP_ID => DeploymentSettings.Get("PUSH_SERVICE_APP_ID", "");
    public static string PUSH_SERVICE_SENDER_ID => DeploymentSettings.Get("PUSH_SERVICE_SENDER_ID", "");
    public const PushServiceEnvironment PUSH_SERVICE_ENV = PushServiceEnvironment.Production;

    // ---- Screen, display and formatting
    public const float SCREEN_BASE_WIDTH = 1080.0f;
    public const float SCREEN_BASE_HEIGHT = 1920.0f;
    public const string HOME_BACKGROUND_ASSET = "adv_bg2d_town-remains_01";
    public const bool TITLE_VISIBLE_USER_ID = false;
    public static readonly CultureInfo Culture = CultureInfo.CreateSpecificCulture("ja-JP");
    public static readonly Color NORMAL_TEXT_COLOR = Color.Bytes(255, 255, 255);
    public static readonly Color WEAK_TEXT_COLOR = Color.Bytes(228, 228, 228);
    public static readonly Color BLACK_TEXT_COLOR = Color.Bytes(80, 80, 80);
    public static readonly Color ATTENTION_ORANGE_TEXT_COLOR = Color.Bytes(255, 192, 0);
    public static readonly Color CAUTION_RED_TEXT_COLOR = Color.Bytes(235, 63, 17);
    public static readonly Color MINUS_BLUE_TEXT_COLOR = Color.Bytes(89, 192, 197);
    public static readonly Color NAGATION_COLOR = Color.Bytes(164, 164, 164);
    public static readonly Color OUTLINE_NO_SKILLUP_COLOR = Color.Bytes(0, 126, 255);
    public static readonly Color OUTLINE_SKILLUP_PROBABILITY_COLOR = Color.Bytes(226, 128, 0);
    public static readonly Color THUMBNAIL_GRAYOUT_COLOR = Color.Bytes(102, 102, 102);
    public const string GAMECENTER_LOGIN_ERROR_MESSAGE = "gamecenter.authenticate.failed";
    public const string GOOGLEPLAY_LOGIN_ERROR_MESSAGE = "googleplay.authenticate.failed";
    public const string GOOGLEPLAY_LOGIN_CANCEL_MESSAGE = "googleplay.authenticate.canceled";

    // ---- Growth, items and asset ids
    public static readonly int[] CHARACTER_MAX_LEVEL_R = [40, 50, 60, 70, 80];
    public static readonly int[] CHARACTER_MAX_LEVEL_SR = [50, 60, 70, 80, 90];
    public static readonly int[] CHARACTER_MAX_LEVEL_SSR = [60, 70, 80, 90, 100];
    public const string USER_NAME_REPLACE_KEY = "[USER]";
    public const int WEAPON_ACTIVE_SKILL_MAX_LEVEL = 5;
    public const double SPECIALTY_WEAPON_RATE = 0.2;
    public const string STONE_ASSET_ID = "item_stone_01";
    public const string STONE_GACHA_ANIM_ASSET_ID = "item_stone_gacha_anim_01";
    public const string WEAPON_BOX_EXPAND_ASSET_ID = "item_weaponbox_expand";
    public const string SPECIAL_SKILL_WEAPON_AXE_SR_ASSET_ID = "prop_axe_303_sr_li";
    public const string SPECIAL_SKILL_WEAPON_AXE_SSR_ASSET_ID = "prop_axe_303_ssr_li";
    public const string SPECIAL_SKILL_WEAPON_BOW_SR_ASSET_ID = "prop_bow_304_sr_li";
    public const string SPECIAL_SKILL_WEAPON_BOW_SSR_ASSET_ID = "prop_bow_304_ssr_li";
    public const string SPECIAL_SKILL_WEAPON_GLOVE_SR_ASSET_ID = "prop_glove_302_sr_li";
    public const string SPECIAL_SKILL_WEAPON_GLOVE_SSR_ASSET_ID = "prop_glove_302_ssr_li";
    public const string SPECIAL_SKILL_WEAPON_LANCE_SR_ASSET_ID = "prop_lance_306_sr_li";
    public const string SPECIAL_SKILL_WEAPON_LANCE_SSR_ASSET_ID = "prop_lance_306_ssr_li";
    public const string SPECIAL_SKILL_WEAPON_SLING_SR_ASSET_ID = "prop_sling_307_sr_li";
    public const string SPECIAL_SKILL_WEAPON_SLING_SSR_ASSET_ID = "prop_sling_307_ssr_li";
    public const string SPECIAL_SKILL_WEAPON_SWORD_SR_ASSET_ID = "prop_sword_301_sr_li";
    public const string SPECIAL_SKILL_WEAPON_SWORD_SSR_ASSET_ID = "prop_sword_301_sr_li"; // the sword has one look for both rarities
    public const string SPECIAL_SKILL_WEAPON_WAND_SR_ASSET_ID = "prop_wand_305_sr_li";
    public const string SPECIAL_SKILL_WEAPON_WAND_SSR_ASSET_ID = "prop_wand_305_ssr_li";
    public const double SPECIALITY_SKILL_KP_CUT_RATE = 0.2;
    public const double SPECIALITY_SKILL_CT_CUT_RATE = 0.2;

    // ---- Deck recommendation
    public const double RECOMMEND_CHARA_SAME_OTHER_ATTR_RATE = 1.5;
    public const double RECOMMEND_CHARA_SAME_LIGHT_DARK_ATTR_RATE = 1.2;
    public const double RECOMMEND_CHARA_IMPORTANT_ATTR_RATE = 1.5;
    public const double RECOMMEND_CHARA_UNIMPORTANT_ATTR_RATE = 0.5;
    public const double RECOMMEND_WEAPON_IMPORTANT_ATTR_RATE = 1.5;
    public const double RECOMMEND_WEAPON_UNIMPORTANT_ATTR_RATE = 0.5;
    public const double RECOMMEND_WEAPON_LIGHT_DARK_ATTR_RATE = 1.5;
    public const double RECOMMEND_SKILL_IMPORTANT_ATTR_RATE = 1.5;
    public const double RECOMMEND_SKILL_UNIMPORTANT_ATTR_RATE = 0.5;
    public const double RECOMMEND_SKILL_LIGHT_DARK_ATTR_RATE = 1.2;
    public const double RECOMMEND_SPECIALITY_WEAPON_RATE = 1.5;
    public const double RECOMMEND_SPECIALITY_SKILL_RATE = 1.5;
    public const double RECOMMEND_RARITY_N_RATE = 0.9;
    public const double RECOMMEND_RARITY_R_RATE = 1.0;
    public const double RECOMMEND_RARITY_SR_RATE = 1.05;
    public const double RECOMMEND_RARITY_SSR_RATE = 1.1;
    public const int RECOMMEND_CHARACTER_SELECT_COUNT = 8;

    // ---- Skill gears
    public const int SKILL_GEAR_FIRST = 0;
    public const int SKILL_GEAR_SECOND = 1;
    public const int SKILL_GEAR_THIRD = 2;
    public const int SKILL_GEAR_FOURTH = 3;
    public const int SKILL_GEAR_END_MILLISECOND = 2800; // ms

    // ---- Chat, help, quests, exchange, presents and missions
    public const int MAX_CHAT_MESSAGE_COUNT_IN_CELL = 45;
    public const float HELP_OPEN_INTERVAL_SEC = 120.0f;
    public const float CHAT_SEND_INTERVAL_SEC = 5.0f;
    public const float CHAT_SEND_SAME_WORD_INTERVAL_SEC = 10.0f;
    public const int QUEST_PLAYER_COUNT = 4;
    public const string QUEST_CHARACTER_HEADER = "quest_chara";
    public const string QUEST_DAY_OF_WEEK_HEADER = "quest_cmn_19";
    public const int EXCHANGE_NEW_DAYS = 30;
    public const string TUTORIAL_MISSION_ID = "mission-normal-9";
    public const int PRESENT_PAGE_SIZE = 100;
    public static readonly TimeSpan StartTimeOfDay = TimeSpan.FromHours(5);
    public static readonly TimeSpan FreeKeyQuestInterval = TimeSpan.FromHours(2);
    public const int NUM_CHALLENGE_MISSION_FEATURES = 3;
}
