namespace Velto;

/// <summary>What lies between a popup and the screen behind it.</summary>
public enum DynamicBgType
{
    NONE,
    BLUR_AND_BLACK,
    BLUR,
    BLACK,
    SHOW_STACK,
    GRADIENT,
}
