namespace Velto;

/// <summary>How closely the camera follows the point that leads it.</summary>
public enum CameraChaseSpeedType
{
    NONE,
    SLOW,
    NORMAL,
    FAST,
    VERY_FAST,
    INSTANT,
}
