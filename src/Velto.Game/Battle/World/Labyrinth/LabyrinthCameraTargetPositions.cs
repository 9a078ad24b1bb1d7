namespace Velto;

/// <summary>A fixed framing: where the camera stands and where it looks.</summary>
public record LabyrinthCameraTargetPositions(Vector3 positionTargetPosition, Vector3 lookAtTargetPosition);
