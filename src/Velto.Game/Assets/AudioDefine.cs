namespace Velto;

/// <summary>How the names of sounds begin, by kind.</summary>
public static class AudioDefine
{
    public const string BGM_CLIP_PREFIX = "bgm_";
    public const string SE_CLIP_PREFIX = "se_";
    public const string ME_CLIP_PREFIX = "me_";
    public const string VOICE_CLIP_PREFIX = "voice_";
    public const string ADV_BGM_CLIP_PREFIX = "adv_bgm_";
    public const string ADV_VOICE_CLIP_PREFIX = "adv_voice_";
}
