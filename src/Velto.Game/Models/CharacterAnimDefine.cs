namespace Velto;

/// <summary>Parts of the names of motions.</summary>
public static class CharacterAnimDefine
{
    public const string ANIMATOR_PATH = "Character/Animator/character_animator";
    public const string CLIP_PREFIX = "mot",
        CLIPS_SUFFIX = "clips",
        CLIP_READY_SUFFIX = "_ready",
        CLIP_LOOP_SUFFIX = "_loop",
        CLIP_END_SUFFIX = "_end";
    public const string CLIP_TYPE_COMMON = "common",
        CLIP_TYPE_SPATTACK1 = "spAttack1",
        CLIP_TYPE_SPATTACK2 = "spAttack2",
        CLIP_TYPE_SPATTACK3 = "spAttack3",
        CLIP_TYPE_SSRSPATTACK = "mot_skill-special";
    public const string END = "end",
        NEXT = "next";
}
