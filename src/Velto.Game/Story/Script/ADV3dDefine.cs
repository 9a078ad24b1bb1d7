namespace Velto;

/// <summary>Names, speeds, times and measures of the story player.</summary>
/// <remarks>The words of scripts: ADV3dDefine.Words.cs.</remarks>
public static partial class ADV3dDefine
{
    public const string MOTION_BEAST_PREFIX = "BEAST_";
    public const string NPC_ENEMY_PREFIX = "npc-enemy-";
    public const string NPC_BOSS_PREFIX = "npc-boss-";
    public const string AB_EF_COMMAND_PREFIX = "ef_ad_";
    public const string EF_WEAPON_SHINING = "ef_ad_weapon_shining";
    public const string FULL_VOICE_PREFIX = "adv_voice_full_";
    public const string DEFAULT_BG_ID = "stage_battle_001_M00";
    public const string DEFAULT_BG2D_ID = "Default/adv_bg2d_default";
    public const string NON_CHARA_ID = "None";
    public const string END = "END";
    public const string PAUSE = "PAUSE";
    public const string KEEP = "KEEP";
    public static readonly string[] LOOP_ANIM_KEYWORD = ["idle", "idle2", "run", "run2", "walk", "walk2", "break", "guard"];

    public const string SE_MAMP_AMAZED = "se_adv_symbol_01";
    public const string SE_MAMP_ANGRY = "se_adv_symbol_02";
    public const string SE_MAMP_IMPATIENCE = "se_adv_symbol_03";
    public const string SE_MAMP_EXCLAMATION = "se_adv_symbol_04";
    public const string SE_MAMP_QUESTION = "se_adv_symbol_05";
    public const string SE_MAMP_HAPPY = "se_adv_symbol_06";
    public const string SE_MAMP_SURPRISE = "se_adv_symbol_07";
    public const string SE_MAMP_PANIC = "se_adv_symbol_08";
    public const string SE_MAMP_HEART = "se_adv_symbol_09";
    public const string SE_MAMP_YEARING = "se_adv_symbol_10";
    public const string SE_SHOW_WEAPON = "se_adv_weapon-appear_01";
    public const string SE_HIDE_WEAPON = "se_adv_weapon-put-away_01";
    public const string SE_DISPLAY_EFFECT_ENCOUNT = "se_adv_encounter_01";

    // Units of the world in a second.
    public const float walkSpeedRatio = 1;
    public const float runSpeedRatio = 5;
    public const float RUN_SPEED_RATIO_2D = 3;

    // Seconds.
    public const float CHARA_ROTATE_SPEED = 0.4f;
    public const float MOTION_TRANSITION = 0.1f;
    public const float END_FADE_DURATION = 1;
    public const float IMAGE_FADE_IN_DURATION = 0.5f;
    public const float IMAGE_FADE_OUT_DURATION = 0.3f;
    public const float AUDIO_FADEIN_TIME = 0.6f;
    public const float AUDIO_FADEOUT_TIME = 0.8f;
    public const float EFFECT_FADEOUT_DEFAULT_SPEED = 0.6f;
    public const float AUTO_CAPTION_END_DELAY = 1.5f;
    public const float AUTO_VOICE_END_DELAY = 1;

    public static readonly Color NORMAL_TALK_COLOR = new(0.176f, 0.2f, 0.2f);
    public static readonly Color SMALL_TALK_COLOR = new(0.435f, 0.435f, 0.435f);
    public static readonly Color NARRATION_TALK_COLOR = new(0.49f, 0.31f, 0.168f);
    public const int NORMAL_TEXT_SIZE = 46;
    public const int LARGE_TEXT_SIZE = 72;
    public const int SMALL_TEXT_SIZE = 36;
    public const float NORMAL_LINE_Y = -52;
    public const float LARGE_LINE_Y = -56;
    public const float LARGE_LINE_X = 35;
    public const float LARGE_LINE_SPACING = 0.7f;
    public static readonly Vector3 IMAGE_CMD_DEFAULT_OFFSET = new(0, 200, 0);

    public const float CHARA_2D_POS_NONE = -1;
    public const float CHARA_2D_POS_FRONT = 0;
    public const float CHARA_2D_POS_MID = 0.55f;
    public const float CHARA_2D_POS_BACK = 0.95f;
    public const float CAMERA_2D_TARGET_Y = 0.93f;
    public const float BG2D_MOVE_X_RATIO = 0.05f;
    public static readonly Vector3 CAMERA_2D_POS = new(0, 0.85f, -2.9f);
}
