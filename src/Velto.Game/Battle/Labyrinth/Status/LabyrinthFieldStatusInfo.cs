namespace Velto;

/// <summary>Where the labyrinth's panels lie, counted from the heads that they follow.</summary>
public class LabyrinthFieldStatusInfo : FieldStatusInfo;
