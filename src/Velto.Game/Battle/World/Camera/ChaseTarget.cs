namespace Velto;

/// <summary>What the camera follows after a wave.</summary>
public enum ChaseTarget
{
    USER,
    POSITION,
}
