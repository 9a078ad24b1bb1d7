namespace Velto.Content;

/// <summary>The camera's way to a new view; without seconds it is a cut.</summary>
readonly record struct CameraMove(Framing To, float Seconds)
{
    /// <summary>When the writer has asked for a close view of somebody.</summary>
    public Actor? CloseTo { get; init; }

    /// <summary>When it only looks down at somebody's feet.</summary>
    public Actor? FeetOf { get; init; }
}
