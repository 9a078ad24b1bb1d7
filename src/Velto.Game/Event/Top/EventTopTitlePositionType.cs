namespace Velto;

/// <summary>Where an event's name stands on its picture.</summary>
public enum EventTopTitlePositionType
{
    LEFT,
    CENTER,
    RIGHT,
}
