using static Velto.EffectDefine;
using static Velto.MEAudioDefine;
using static Velto.SEAudioDefine;

namespace Velto;

/// <summary>The times (in seconds), ratios and colours of a battle's presentation, and what it loads beforehand.</summary>
public static class InGameDefine
{
    public const float GAUGE_UPDATE_DURATION = 0.2f;
    public const int MAX_KP = 100;
    public const int CONTINUE_COUNTDOWN_SECOND = 20;
    public const float NORMAL_WAVE_START_DURATION = 2;
    public const float EXBOSS_WAVE_START_DURATION = 6;
    public const float LABYRINTH_WAVE_START_DURATION = 3;
    public const float WAVE_RESULT_DURATION = 2;
    public const float ENQUEUE_ACTION_TIME_OUT = 3;
    public const int MAX_DROP_REWARD_BOX_COUNT = 12;
    public const float REPEAT_TAP_INTERVAL = 0.2f;
    public const float FORCE_NEXT_WAVE_DURATION = 1;
    public const float CHAT_INTERVAL = 1;
    public const float DYING_RATIO = 0.25f;
    public const float DYING_GAUGE_BLINK_DURATION = 0.2f;
    public const float HUMANOID_MIN_SCALE = 1.4f;

    /// <summary>At their own size small beasts would be specks from where the camera stands.</summary>
    public const float BEAST_MIN_SCALE = 1.8f;
    public const float ENEMY_DAMAGED_VOICE_RATIO = 0.3f;
    public const float OTHER_PLAYER_VOICE_RATIO = 0.3f;
    public const float OTHER_PLAYER_SE_RATIO = 0.3f;
    public const float DARK_STAGE_DEFAULT_RATIO = -0.24f;
    public const float BRIGHT_STAGE_DEFAULT_RATIO = 0.24f;
    public const float DARK_CHARA_DEFAULT_RATIO = -0.15f;
    public const float BRIGHT_CHARA_DEFAULT_RATIO = 0.15f;
    public const float BOSS_2ND_STAGE_HP_RATIO = 0.5f;
    public const float BOSS_FINAL_STAGE_HP_RATIO = 0.25f;
    public const float LOAD_CHARACTER_ASSET_TIMEOUT = 20;
    public const float LOAD_INIT_PLAYER_VOICE_TIMEOUT = 7;
    public const float LOAD_SPECIAL_SKILL_EFFECT_TIMEOUT = 20;
    public const float LOAD_SPECIAL_SKILL_CUTIN_IMAGE_TIMEOUT = 20;
    public const int BATTLE_LOG_DISPLAY_MAX = 6;
    public const string DEFAULT_BATTLE_BGM_ID = "bgm_battle_003";
    public const string RESULT_BGM_ID = "bgm_battle_002";

    public static readonly Color[] POPUP_BG_COLOR = [Color.Bytes(37, 104, 110), Color.Bytes(23, 31, 36)];
    public static readonly Color SP_SKILL_GROUND_COLOR = Color.Bytes(60, 60, 60);
    public static readonly Color DYING_GAUGE_COLOR = Color.Bytes(255, 106, 106);
    public static readonly Color DEAD_GAUGE_MULTIPLY_COLOR = Color.Bytes(114, 114, 114);

    public static readonly string[] HUNT_REQUIRED_SE = [INGAME_HUNT_READY_GO];
    public static readonly string[] DEFAULT_ME_LIST = [BATTLE_CONTINUE, BATTLE_LOSE, BATTLE_RANK_UP, BATTLE_WIN, BATTLE_BOSS_APPEAR];
    public static readonly string[] RESULT_SE_LIST = [INGAME_SHINE_00, INGAME_SHINE_10, INGAME_SHINE_20];
    public static readonly string[] HUNT_RESULT_SE_LIST = [INGAME_HUNT_RESULT_COUNTUP];

    // csharpier-ignore
    public static readonly string[] DEFAULT_SE_LIST =
    [
        INGAME_BEAST_01, INGAME_BEAST_02, INGAME_BEAST_03, INGAME_BEAST_11, INGAME_BEAST_12, INGAME_BEAST_13, INGAME_BEAST_21,
        INGAME_BEAST_22, INGAME_BEAST_23, INGAME_BEAST_FROG_00, INGAME_BEAST_ROBO_00, INGAME_BEAST_ROBO_PUNCH_00,
        INGAME_BEAST_ROBO_PUNCH_01, INGAME_BOSS_SP_CUTIN, INGAME_STATUS_UP, INGAME_STATUS_DOWN, INGAME_DAMAGED_00, INGAME_DROP_COIN,
        INGAME_DROP_ITEM_BOX, INGAME_SHINE_00, INGAME_SHINE_10, INGAME_SHINE_20, INGAME_SHINE_30, INGAME_STAMP, INGAME_GUARD_SUCCESS,
        INGAME_STEP_INTO, INGAME_CHANGE_CHARA, INGAME_DEAD, INGAME_RUN, INGAME_SHAKE_METAL_STICK_00, INGAME_SHAKE_STICK_00,
        INGAME_SHAKE_STICK_01, INGAME_SHAKE_STICK_02, INGAME_SHAKE_STICK_03, INGAME_SHAKE_STICK_04, INGAME_FLY_ARROW_00,
        INGAME_FLY_ARROW_01, INGAME_WIND_PASS_00, INGAME_WIND_PASS_01, INGAME_WIND_PASS_02, INGAME_PUNCH_00, INGAME_PUNCH_01,
        INGAME_PUNCH_02, INGAME_TICK_00, INGAME_SLING_00, INGAME_TEAR_00, INGAME_TEAR_01, INGAME_SHOCK_WAVE_00, INGAME_JUMP_00,
        INGAME_EXTENT_00, INGAME_DEBUFF_00, INGAME_DEBUFF_01, INGAME_DEBUFF_02, INGAME_DEBUFF_03, INGAME_DEBUFF_04, INGAME_DEBUFF_05,
        INGAME_REFLECT_00, INGAME_STATUS_CLEAR_00, INGAME_HEAL_00, INGAME_HEAL_02, INGAME_STORE_SP_AURA_00, INGAME_SMOKE_00,
        INGAME_SMOKE_01, INGAME_SMOKE_02, INGAME_HIT_METAL_00, INGAME_HIT_METAL_01, INGAME_CLOTH_RUBBING_00, INGAME_CLOTH_RUBBING_01,
        INGAME_CLOTH_RUBBING_02, INGAME_CLOTH_RUBBING_03, INGAME_CLOTH_RUBBING_04, INGAME_HIT_FIRE_00, INGAME_HIT_FIRE_01,
        INGAME_HIT_FIRE_02, INGAME_HIT_WATER_00, INGAME_HIT_WATER_01, INGAME_HIT_WATER_02, INGAME_HIT_WIND_00, INGAME_HIT_WIND_01,
        INGAME_HIT_WIND_02, INGAME_HIT_WIND_03, INGAME_HIT_EARTH_00, INGAME_HIT_EARTH_01, INGAME_HIT_EARTH_02, INGAME_HIT_LIGHT_00,
        INGAME_HIT_LIGHT_01, INGAME_HIT_LIGHT_02, INGAME_HIT_DARK_00, INGAME_HIT_DARK_01, INGAME_HIT_DARK_02, INGAME_SP_READY,
        INGAME_SP_START_AURA_00, INGAME_MISS_00,
    ];

    // csharpier-ignore
    public static readonly string[] LABYRINTH_REQUIRED_SE =
    [
        INGAME_LABYRINTH_CONNECT_CUTIN, INGAME_LABYRINTH_CONNECT_SLOT, INGAME_LABYRINTH_SPECIAL_CONNECT_CUTIN,
        INGAME_LABYRINTH_STRATEGY_CHANGE, INGAME_LABYRINTH_STRATEGY_OPEN,
    ];

    // csharpier-ignore
    public static readonly string[] INIT_EFFECT_LIST =
    [
        EF_CIRCLE_00, EF_CIRCLE_01, EF_CIRCLE_10, EF_CIRCLE_11, EF_LEVELUP_00, EF_WIN_00, EF_WAVE_01, EF_UI_FINAL_GEAR, EF_DROP_01,
        EF_DROP_02, EF_UI_CHAIN_00, EF_UI_CHAIN_01, EF_UI_CHAIN_02, EF_UI_ZORV_THUMB, EF_UI_BREAK, EF_UI_ZORV_BUTTON, EF_BOSS_SP_HIT,
        EF_UI_BOSSGAUGE, EF_WAVE_00, EF_CAMERA_LINE_01,
    ];

    // csharpier-ignore
    public static readonly string[] REQUIRED_EFFECT_LIST =
    [
        FALLBACK_EF_STATUS_UP, FALLBACK_EF_STATUS_DOWN, FALLBACK_EF_HIT, FALLBACK_EF_HEAL, EF_DROP_00, EF_DROP_REWARD_TRAIL,
        EF_POPUP_00, EF_UI_DEAD, EF_UI_GUARD,
    ];

    // csharpier-ignore
    public static readonly string[] LABYRINTH_INIT_EFFECT_LIST =
    [
        EF_STRATEGY_CHANGE_0, EF_STRATEGY_CHANGE_1, EF_STRATEGY_CHANGE_2, EF_CONNECT_LABEL, EF_CONNECT_SLOT_L, EF_CONNECT_SLOT_S,
    ];

    // csharpier-ignore
    public static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST =
    [
        CommonAnimType.DEAD, CommonAnimType.DAMAGE, CommonAnimType.BREAK_LOOP, CommonAnimType.GUARD_LOOP, CommonAnimType.RUN_LOOP,
        CommonAnimType.WALK_LOOP, CommonAnimType.JUMP, CommonAnimType.WITHSTAND_READY, CommonAnimType.LOOKUP_READY,
        CommonAnimType.FLASH,
    ];
}
