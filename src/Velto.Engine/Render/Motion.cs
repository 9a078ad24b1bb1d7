namespace Velto;

/// <summary>A recorded motion: how bones turn and move, with marks such as "hit".</summary>
public sealed class Motion : Asset
{
    public float Length { get; init; }
    public bool Loops { get; init; }
    public IReadOnlyList<(float Time, string Text)> Marks { get; init; } = [];
    internal float Rate { get; init; } = 30;
    internal IReadOnlyList<MotionTrack> Tracks { get; init; } = [];
}
