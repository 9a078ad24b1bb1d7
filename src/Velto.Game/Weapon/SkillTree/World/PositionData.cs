namespace Velto;

/// <summary>Where a node stands in the tree's plane; 0 is the start, below the root.</summary>
public record PositionData(int id, Vector3 pos);
