namespace Velto;

/// <summary>Whether a present expires.</summary>
public enum PresentTerm
{
    NONE,
    TERM,
}
