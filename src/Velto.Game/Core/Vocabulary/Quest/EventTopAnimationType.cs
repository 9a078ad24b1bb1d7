namespace Velto;

/// <summary>How the pictures of an event's top screen come in.</summary>
public enum EventTopAnimationType
{
    AFTERIMAGE_LEFT,
    AFTERIMAGE_CENTER,
    AFTERIMAGE_RIGHT,
    FADEIN_LEFT,
    FADEIN_CENTER,
    FADEIN_RIGHT,
}
