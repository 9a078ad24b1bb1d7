namespace Velto;

/// <summary>What is heard and seen in the show of a grown weapon.</summary>
public static class EnhanceAnimationDefine
{
    public static readonly Dictionary<ENHANCE_ANIMATION_SOUNDS, string> ENHANCE_SOUNDS_SOURCE = new()
    {
        [ENHANCE_ANIMATION_SOUNDS.ENHANCE_ANIMATION_1] = SEAudioDefine.ENHANCE_ANIMATION_SE_1,
        [ENHANCE_ANIMATION_SOUNDS.ENHANCE_ANIMATION_2] = SEAudioDefine.ENHANCE_ANIMATION_SE_2,
        [ENHANCE_ANIMATION_SOUNDS.ENHANCE_ANIMATION_3] = SEAudioDefine.ENHANCE_ANIMATION_SE_3,
        [ENHANCE_ANIMATION_SOUNDS.ENHANCE_ANIMATION_4] = SEAudioDefine.ENHANCE_ANIMATION_SE_4,
        [ENHANCE_ANIMATION_SOUNDS.ENHANCE_ANIMATION_5] = SEAudioDefine.ENHANCE_ANIMATION_SE_5,
    };

    public static readonly Dictionary<ENHANCE_ANIMATION_EFFECTS, string> ENHANCE_ANIMATION_EFFECTS_SOURCE = new()
    {
        [ENHANCE_ANIMATION_EFFECTS.MAGICRING] = "ef_cm_magicring_00",
        [ENHANCE_ANIMATION_EFFECTS.AURA_F] = "ef_cm_auraF_00",
        [ENHANCE_ANIMATION_EFFECTS.AURA_P] = "ef_cm_auraP_00",
        [ENHANCE_ANIMATION_EFFECTS.LIGHT_LAY] = "ef_cm_lightlay_00",
        [ENHANCE_ANIMATION_EFFECTS.LANTERN] = EffectDefine.EF_EN_LANNTERN,
    };
}

public enum ENHANCE_ANIMATION_SOUNDS
{
    ENHANCE_ANIMATION_1,
    ENHANCE_ANIMATION_2,
    ENHANCE_ANIMATION_3,
    ENHANCE_ANIMATION_4,
    ENHANCE_ANIMATION_5,
}

public enum ENHANCE_ANIMATION_EFFECTS
{
    MAGICRING,
    AURA_F,
    AURA_P,
    LIGHT_LAY,
    LANTERN,
}

[Spare]
public enum EnhanceAnimationState
{
    Complete,
}
