namespace Velto;

/// <summary>Tab of the present box.</summary>
public enum PresentTab
{
    TERM,
    NONE,
    HISTORY,
}
