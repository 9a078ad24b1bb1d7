namespace Velto;

/// <summary>The vocabulary and the fixed values of the hall in which a draw is shown.</summary>
public static class GachaDefine
{
    public const int INITIAL_RARITY_CHANGE_KEY = 0,
        FIRST_RARITY_CHANGE_KEY = 1,
        SECOND_RARITY_CHANGE_KEY = 2,
        THIRD_RARITY_CHANGE_KEY = 3,
        MAX_RARITY_CHANGE_NUM = 3;

    public const string REWARD_HALO_EFFECT_NONE_TO_R = "ef_ga_getlight_00",
        REWARD_HALO_EFFECT_NONE_TO_SR = "ef_ga_getlight_10",
        REWARD_HALO_EFFECT_NONE_TO_SSR = "ef_ga_getlight_20",
        CHARA_REWARD_HALO_EFFECT_NONE_TO_R = "ef_ga_getlight_01",
        CHARA_REWARD_HALO_EFFECT_SR = "ef_ga_getlight_11",
        CHARA_REWARD_HALO_EFFECT_SSR = "ef_ga_getlight_21";

    public const float SEKIBAN_CIRCLE_DURATION = 1.6f;
    public const Ease START_EASE = Ease.InOutQuart;

    /// <summary>Where the tablets wait, in the order of the draw.</summary>
    public static readonly IReadOnlyList<Vector3> GACHA_IDLE_POSITION_LIST =
    [
        new(0, 0, -3.63f),
        new(-0.83f, 0, -7),
        new(0.83f, 0, -7),
        new(2.87f, 0, -5.25f),
        new(0, 0, -11.68f),
        new(-2.87f, 0, -5.25f),
        new(5.19f, 0, -9.85f),
        new(1.79f, 0, -9.76f),
        new(-1.79f, 0, -9.76f),
        new(-5.19f, 0, -9.85f),
    ];

    public static readonly IReadOnlyDictionary<GACHA_SOUNDS, string> GACHA_SOUNDS_SOURCE = new Dictionary<GACHA_SOUNDS, string>
    {
        [GACHA_SOUNDS.GACHA_1] = SEAudioDefine.GACHA_1,
        [GACHA_SOUNDS.GACHA_2] = SEAudioDefine.GACHA_2,
        [GACHA_SOUNDS.GACHA_3] = SEAudioDefine.GACHA_3,
        [GACHA_SOUNDS.GACHA_4] = SEAudioDefine.GACHA_4,
        [GACHA_SOUNDS.GACHA_5] = SEAudioDefine.GACHA_5,
        [GACHA_SOUNDS.GACHA_6] = SEAudioDefine.GACHA_6,
        [GACHA_SOUNDS.GACHA_7] = SEAudioDefine.GACHA_7,
        [GACHA_SOUNDS.GACHA_8] = SEAudioDefine.GACHA_8,
        [GACHA_SOUNDS.GACHA_RARE] = SEAudioDefine.GACHA_REWARD_RARE,
        [GACHA_SOUNDS.GACHA_NORMAL] = SEAudioDefine.GACHA_REWARD_NORMAL,
        [GACHA_SOUNDS.GACHA_CHARA] = SEAudioDefine.GACHA_REWARD_CHARACTER,
    };

    public static readonly IReadOnlyList<string> GACHA_BGM_SOURCE =
    [
        OutGameAudioManager.GACHA_ANIMATION_BGM_1,
        OutGameAudioManager.GACHA_ANIMATION_BGM_2,
        OutGameAudioManager.GACHA_ANIMATION_BGM_3,
    ];

    /// <summary>The states of the hall's animator, which is the clock of a draw.</summary>
    public enum GachaAnimationState
    {
        NONE,
        GACHA_BACKGROUND,
        GACHA_INTRO,
        GACHA_INTRO_MULTI,
        GACHA_START,
        GACHA_START_MULTI,
        GACHA_STANDBY,
        GACHA_STANDBY_MULTI,
        GACHA_SKY,
        GACHA_SKY_MULTI,
        GACHA_REWARD_SHORT,
        GACHA_REWARD_END_IDLE,
        GACHA_CHARA_RESULT,
        TRANSITION_CROSS_FADING,
    }

    public enum GachaSekibanState
    {
        IDLE,
        MOVING_CIRCLE_POSITION,
        CIRCLE,
    }

    /// <summary>What the timelines ask for on their way.</summary>
    public enum CallCommandFromAnimationClipType
    {
        SHOW_RARITY_UI,
        SHOW_REWARD_ITEM_EFFECT,
        SEKIBAN_RARITY_CHANGE,
        SEKIBAN_LIGHT_UP,
        SHOW_REWARD_CHARACTER_EFFECT,
        SHOW_SEKIBAN_CIRCLE_IMPACT,
        SHOW_GACHA_SKY_GOD_RAY,
        HIDE_GACHA_SKY_GOD_RAY,
        SHOW_GACHA_REWARD_GOD_RAY,
        SHOW_GACHA_SKY_KIRA_EFFECT,
        SHOW_SEKIBAN_MOVE_EFFECT,
        SHOW_WALK_REWARD_CHARA,
        PLAY_CHARA_MOTION,
        SET_CHARACTER_TEXT,
        SHOW_CHARA_EFFECT_AURA,
        SHOW_CHARA_EFFECT_LIGHT,
        SHOW_CHARA,
        SHOW_CHARA_EFFECT_IMAPCT,
        SHOW_CHARA_RARITY_UI,
        WHITE_OUT_END,
        PLAY_REWARD_SE,
    }

    /// <summary>The effects of the hall; the file of each is called after it, in lower case.</summary>
    public enum GahcaEffectType
    {
        EF_CM_SUNLIGHT_00,
        EF_GA_STONELIGHT_00,
        EF_GA_CLYSTALKIRA_00,
        EF_GA_STONEAURA_00,
        EF_GA_IMPACT_00,
        EF_GA_KIRA_00,
        EF_GA_GODLAY_00,
        EF_GA_GETLIGHT_00,
        EF_GA_GETLIGHT_10,
        EF_GA_GETLIGHT_20,
        EF_GA_GETLIGHT_01,
        EF_GA_GETLIGHT_11,
        EF_GA_GETLIGHT_21,
        EF_GA_STONEMOVE_00,
        EF_GA_COLORCHENGE_00,
        EF_GA_KIRA_01,
        EF_GA_CHRAURA_00,
        EF_GA_IMPACT_10,
        EF_GA_IMPACT_11,
        EF_GA_IMPACT_12,
    }

    public enum GACHA_SOUNDS
    {
        GACHA_1,
        GACHA_2,
        GACHA_3,
        GACHA_4,
        GACHA_5,
        GACHA_6,
        GACHA_7,
        GACHA_8,
        GACHA_RARE,
        GACHA_NORMAL,
        GACHA_CHARA,
    }
}
