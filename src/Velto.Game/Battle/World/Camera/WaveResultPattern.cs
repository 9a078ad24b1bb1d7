namespace Velto;

/// <summary>How the party stands after a wave.</summary>
public enum WaveResultPattern
{
    STAY,
    SINGLE,
    CIRCLE,
    SIDE_BY_SIDE,
    DOUBLE_1,
    DOUBLE_2,
}
