namespace Velto;

/// <summary>All missions, or those of one event.</summary>
public enum TrophyContentType
{
    MAIN,
    EVENT,
}
