namespace Velto;

/// <summary>The commands of version 1.</summary>
public enum Command3dType
{
    NONE = 0,
    TALK_SET = 1,
    ANIMATION_CHARA = 2,
    MOVE_CHARA = 3,
    ENABLE_CHARA = 5,
    MAMP = 6,
    SYNC_LIP = 7,
    CHANGE_FACE = 8,
    SHOW_WEAPON = 9,
    MOVE_TO_ROTATE = 10,
    LOOKAT_AND_MOVE = 11,
    SEQ_ANIMATION = 15,
    BG = 20,
    NARRATION = 21,
    TITLE = 22,
    FADE = 40,
    EFFECT = 41,
    DISPLAY_EFFECT = 42,
    IMAGE = 43,
    AUDIO = 60,
    DELAY = 100,
    SELECT = 101,
    GOTO = 102,
    CAMERA_SET = 998,
    PLACE_CHARA = 999,
    INIT_3D = 1000,
}
