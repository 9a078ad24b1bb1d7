namespace Velto.Content;

/// <summary>From one cut of a film to the next: a set, and the camera's way through it.</summary>
/// <param name="Stage">Puts people there and starts what they do.</param>
sealed record Shot(float Seconds, string Place, Lens From, Lens To, Action<Set> Stage)
{
    /// <summary>Out of which colour it comes; none is a plain cut.</summary>
    public Color? Dawn { get; init; }

    /// <summary>Lays flat things over the picture, on a canvas of the game's size.</summary>
    public Action<SceneObject>? Letter { get; init; }

    /// <summary>Seconds for which its last picture stays.</summary>
    public float Hold { get; init; }
}
