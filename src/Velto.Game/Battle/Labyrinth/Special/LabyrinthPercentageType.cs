namespace Velto;

/// <summary>What a panel says of a special skill.</summary>
public enum LabyrinthPercentageType
{
    NONE,
    PERCENTAGE,
    WAIT,
    EXECUTABLE,
}
