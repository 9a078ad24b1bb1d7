namespace Velto;

/// <summary>Whether a buff came from a skill and runs out, or lasts.</summary>
public enum BuffType
{
    ACTIVE,
    PASSIVE,
}
