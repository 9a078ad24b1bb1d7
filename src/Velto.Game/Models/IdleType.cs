namespace Velto;

/// <summary>How a character stands while nothing happens.</summary>
public enum IdleType
{
    IDLE,
    IDLE2,
}
