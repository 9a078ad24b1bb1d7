namespace Velto;

/// <summary>Whose state a trigger looks at.</summary>
public enum TriggerTarget
{
    NONE,
    SELF,
    ALLY,
    OTHER,
}
