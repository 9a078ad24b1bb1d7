namespace Velto;

// The words of scripts, as version 0 spells them.
public static partial class ADV3dDefine
{
    public enum ADVMode
    {
        ADV3D,
        ADV2D,
    }

    public enum CommandType
    {
        NONE,
        TALK,
        MAMP,
        ANIMATION_CHARA,
        CHANGE_FACE,
        SHOW_CHARA,
        HIDE_CHARA,
        FADE,
        HIDE_BALLOON,
        NARRATION,
        DISPLAY_EFFECT,
        SELECT,
        GOTO,
        AUDIO,
        IMAGE,
        INIT_2D,
        TALK_SET_2D,
        PLACE_CHARA_2D,
        MOVE_CHARA_2D,
        ROTATE_CHARA_2D,
        MOVE_CAMERA_2D,
        CHANGE_BG2D,
        INIT_3D,
        TALK_SET,
        PLACE_CHARA,
        MOVE_CHARA,
        ROTATE_CHARA,
        ARROUND_CHARA_CAMERA,
        LOOK_AT_POSITION,
        LOOK_AT_CHARA_ID,
        MOVE_CAMERA,
        CHANGE_BG,
        EFFECT,
        HIDE_EFFECT,
        SYNC_LIP,
        SHOW_WEAPON,
        HIDE_WEAPON,
        DELAY,
        EFFECT2,
        TITLE,
        FADE2,
    }

    public enum MoveType
    {
        NONE,
        RUN,
        WALK,
        KEEP,
        MOMENT,
    }

    public enum CharaDepth2d
    {
        NONE,
        FRONT,
        MID,
        BACK,
    }

    public enum AnimationType
    {
        ANGRY,
        ARMSCROSSED_READY,
        BOSSY_READY,
        BOW_READY,
        DAMAGE,
        DEAD,
        DENIAL,
        DISAPPOINT_READY,
        EAT,
        END,
        FALLDOWN_READY,
        FIGHT_READY,
        GLAD,
        GUARD,
        IDLE2,
        KEEP,
        LAUGH_READY,
        LOOKDOWN_READY,
        LOOKUP_READY,
        NOD,
        PAUSE,
        POUT_READY,
        QUESTION_READY,
        RUN2,
        SAD_READY,
        SHY_READY,
        SIT_READY,
        SIT2_READY,
        STAGGER_READY,
        SURPRISED,
        TALK_READY,
        WALK2,
        WITHSTAND_READY,
        WORRY_READY,
        BREAK,
        ATTACK1,
        ATTACK2,
        ATTACK3,
        SKILL,
        SPECIAL1,
        SPECIAL2,
        WIN_READY,
        IDLE,
        RUN,
    }

    public enum BeastAnimationType
    {
        BEAST_ATTACK1,
        BEAST_ATTACK2,
        BEAST_SKILL,
        BEAST_SPECIAL1,
        BEAST_SPECIAL2,
        BEAST_APPEAR,
        BEAST_BREAK,
        BEAST_DAMAGE,
        BEAST_DEAD,
        BEAST_GUARD,
        BEAST_IDLE,
        BEAST_RUN,
        BEAST_PAUSE,
    }

    public enum MampType
    {
        NONE,
        AMAZED,
        ANGRY,
        EXCLAMATION,
        HAPPY,
        IMPATIENCE,
        QUESTION,
        SURPRISE,
        PANIC,
        HEART,
        YEARING,
        SILENCE,
    }

    public enum AudioType
    {
        NONE,
        BGM,
        SE,
        VOICE,
    }

    public enum TextAlign
    {
        LEFT,
        CENTER,
        RIGHT,
    }

    public enum TextSize
    {
        NORMAL,
        LARGE,
        SMALL,
    }

    public enum TextColor
    {
        NORMAL,
        SMALL,
        NARRATION,
    }

    public enum BalloonType
    {
        NORMAL,
        ANGRY,
    }

    public enum DisplayEffect
    {
        NONE,
        CAMERA_SHAKE,
        FLASH,
        ENCOUNT,
    }

    public enum Effect
    {
        NONE,
        FIRE_1,
        FIRE_2,
        LIGHT_1,
        LIGHT_2,
        LINE_1,
        LINE_2,
        RAIN,
        SNOW,
        WIND,
        WARP,
        LIGHT_3,
    }
}
