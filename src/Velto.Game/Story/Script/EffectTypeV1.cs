namespace Velto;

/// <summary>The effects that version 1 knows by number.</summary>
public enum EffectTypeV1
{
    WARP_00 = 10,
    FIRE_00 = 20,
    FIRE_01 = 21,
    LIGHT_00 = 40,
    LIGHT_01 = 41,
    LIGHT_02 = 42,
    LINE_00 = 60,
    LINE_01 = 61,
    RAIN_00 = 80,
    SNOW_00 = 100,
    SNOW_01 = 101,
    WIND_00 = 120,
}
