namespace Velto;

/// <summary>What a guild's warp material improves in battles.</summary>
public enum WarpMaterialEffectType
{
    NONE,
    DROP_UP,
    SKILLFLASH_UP,
    FIRE_ATTRIBUTE_UP,
    WATER_ATTRIBUTE_UP,
    WIND_ATTRIBUTE_UP,
    EARTH_ATTRIBUTE_UP,
    LIGHT_ATTRIBUTE_UP,
    DARK_ATTRIBUTE_UP,
    GOLD_UP,
    RANK_EXP_UP,
    CHARACTER_EXP_UP,
    GAIN_SP,
    COOLDOWN_REDUCE,
    DEFENSE_UP,
}
