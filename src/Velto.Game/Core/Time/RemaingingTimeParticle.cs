namespace Velto;

/// <summary>The finest unit of a remaining time.</summary>
public enum RemaingingTimeParticle
{
    DAY = 1,
    HOUR,
    MINUTE,
    SECOND,
}
