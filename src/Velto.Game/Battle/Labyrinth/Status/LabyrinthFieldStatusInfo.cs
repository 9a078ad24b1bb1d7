namespace Velto;

/// <summary>Where the labyrinth's panels lie: all of them over the heads, as it is seen from higher up.</summary>
public class LabyrinthFieldStatusInfo : FieldStatusInfo
{
    public LabyrinthFieldStatusInfo() => playerOffsets = [new(-16, -10), new(-16, -10), new(-16, -10), new(-16, -10)];
}
