namespace Velto;

/// <summary>What a movement of the pointer was taken for.</summary>
public enum GestureType
{
    NONE,
    SINGLE_TAP,
    LONG_PRESS,
    LONG_PRESS_RELEASE,
    LONG_PRESS_UP,
    SWIPE_UP,
    SWIPE_DOWN,
    SWIPE_RIGHT,
    SWIPE_LEFT,
}
